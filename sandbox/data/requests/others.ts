/*
 * Turns one table of jobs into two lists that belong together: the requests, and one unseen view
 * for each merchant named beside a job. The job's id joins them, as it becomes both the request's
 * id and the view's `requestId`.
 */
import type { Timeline } from '../timeline.ts';
import type { JobRequest, RequestView } from '../types/requests.ts';
import { createRequest } from './createRequest.ts';

/** Open jobs for the other merchants, each with something to try in the inbox. */
const jobs: { id: number; customerId: number; tagId: number; merchantIds: number[] }[] = [
  { id: 671, customerId: 24, tagId: 502, merchantIds: [105, 107, 142] },
  { id: 672, customerId: 25, tagId: 502, merchantIds: [105, 107] },
  { id: 673, customerId: 26, tagId: 512, merchantIds: [108] },
  { id: 674, customerId: 27, tagId: 511, merchantIds: [108] },
  { id: 675, customerId: 28, tagId: 509, merchantIds: [109] },
  { id: 676, customerId: 29, tagId: 510, merchantIds: [109] },
  { id: 677, customerId: 30, tagId: 501, merchantIds: [110] },
  { id: 678, customerId: 31, tagId: 508, merchantIds: [111] },
  { id: 679, customerId: 32, tagId: 513, merchantIds: [106] },
  // Bice looks for a trainer herself.
  { id: 680, customerId: 11, tagId: 503, merchantIds: [] },
];

/**
 * The place in the table sets the age: the first job is 0.5 days old, the tenth 0.5 + 9 * 0.4 =
 * 4.1. `merchantIds` is taken out first, so it never reaches `createRequest`.
 */
export const otherRequests = (timeline: Timeline): JobRequest[] =>
  jobs.map(({ merchantIds: _, ...job }, index) =>
    createRequest(timeline, {
      ...job,
      daysOld: 0.5 + index * 0.4,
      phoneNumber: job.customerId === 11 ? '3401122334' : `34955512${job.customerId + 9}`,
    }),
  );

/**
 * A job without merchants yields no view at all, while job 671 yields three.
 */
export const otherViews = (): RequestView[] =>
  jobs.flatMap(({ id, merchantIds }) =>
    merchantIds.map((merchantId) => ({
      requestId: id,
      merchantId,
      contactType: 'GENERIC' as const,
      seenAt: null,
      declinedAt: null,
    })),
  );
