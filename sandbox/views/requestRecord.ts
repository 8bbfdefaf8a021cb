import type { JobRequest } from '../data/types/requests.ts';
import type { State } from '../data/types/state.ts';
import { related } from '../state/find.ts';
import { countQuotes } from '../state/takesQuotes.ts';
import { locationRecord } from './locationRecord.ts';
import { uploadRecord } from './uploadRecord.ts';

/** Chosen merchants who don't want the job. */
const merchantsThatDeclined = (state: State, { id, selectedMerchants }: JobRequest) =>
  state.requestViews
    .filter(({ requestId, declinedAt }) => requestId === id && declinedAt !== null)
    .map(({ merchantId }) => related(state.merchants, merchantId).uuid)
    .filter((uuid) => selectedMerchants.includes(uuid));

/** What the customer, merchants and both clients see alike of a request. */
export const requestRecord = (state: State, request: JobRequest) => ({
  id: request.id,
  uuid: request.uuid,
  _status: request.status,
  statusChangedAt: request.statusChangedAt,
  createdAt: request.createdAt,
  expiresAt: request.expiresAt,
  hired: request.hired,
  quoteCount: countQuotes(state, request.id),
  attachments: {
    description: request.attachments.description,
    files: request.attachments.files.map((key) => uploadRecord(state, key)),
  },
  fields: request.questions.map(({ label, answers }) => ({
    question: label,
    answers: answers.map(({ value }) => value),
  })),
  questions: request.questions,
  location: locationRecord(state, request.location),
  phoneNumberShared: request.phoneNumberShared,
  schedule: {
    date: request.schedule.date,
    description: request.schedule.description,
    timingLabel: request.schedule.label,
    timingValue: request.schedule.timing,
  },
  selectedMerchants: request.selectedMerchants,
  selectedMerchantsThatDeclined: merchantsThatDeclined(state, request),
});
