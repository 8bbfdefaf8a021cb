/*
 * Keeps a merchant's reusable quotes in state.quoteTemplates and offers listing, reading, saving,
 * changing and deleting them. Each route identifies the merchant first, and templates are matched
 * on that merchant's id, so another merchant's uuid ends in a 404. POST and PATCH read the same
 * full body through readTemplate, which ties the template to one of the merchant's own quotes.
 * Replies with a template are built by templateRecord, which follows that quote to its request and
 * on to the tag.
 */
import { Hono } from 'hono';
import type { QuoteTemplate } from '../../data/types/requests.ts';
import type { State } from '../../data/types/state.ts';
import type { Area, Call } from '../../http/Area.ts';
import { answerNothing, answerWithoutNulls, pageOf } from '../../http/answers.ts';
import { requireMerchant } from '../../http/callers.ts';
import { errorCodes, Refusal } from '../../http/Refusal.ts';
import { readBody } from '../../http/readBody.ts';
import { instant, integer, listOf, record, text } from '../../http/readers.ts';
import { requireFiles } from '../../http/requireFiles.ts';
import { currentInstant } from '../../state/currentTime.ts';
import { related } from '../../state/find.ts';
import { priceRecord } from '../../views/priceRecord.ts';
import { tagReference } from '../../views/tagRecord.ts';
import { readPrice } from './readPrice.ts';

/** Quotes that a merchant keeps for the next customer. */
export const quoteTemplates: Area = new Hono();

const path = '/api/v1/merchants/self/quote-templates';

/**
 * Builds the answer by leaving out merchantId, replacing the price with its view and adding the
 * tag of the last quote made from the template.
 */
function templateRecord(state: State, { merchantId: _, price, ...template }: QuoteTemplate) {
  const quote = template.lastCreatedQuoteId === null ? null : related(state.quotes, template.lastCreatedQuoteId);
  // Walks from quote to request to tag. A null quote makes both && expressions yield null, so a
  // template that was never used has a null tag instead of failing in the lookup.
  const tag = quote && related(state.tags, related(state.requests, quote.requestId).tagId);
  return { ...template, price: priceRecord(price), tagUsedInLastCreatedQuote: tag && tagReference(tag) };
}

function requireTemplate(call: Call): QuoteTemplate {
  const { merchant } = requireMerchant(call);
  // Matches owner and uuid together, so a template of somebody else gets the same 404 as one that
  // doesn't exist.
  const template = call.var.state.quoteTemplates.find(
    ({ merchantId, uuid }) => merchantId === merchant.id && uuid === call.req.param('uuid'),
  );
  if (template === undefined) throw new Refusal(404, 'The merchant has no such template');
  return template;
}

/** The app saves a template together with a quote that was just made from it. */
async function readTemplate(call: Call) {
  const { merchant } = requireMerchant(call);
  const template = await readBody(
    call,
    record({
      attachments: listOf(text),
      body: text,
      createdAt: instant,
      lastCreatedQuoteId: integer,
      lastUsedAt: instant,
      price: readPrice,
      title: text,
    }),
  );
  const quote = call.var.state.quotes.find(({ id }) => id === template.lastCreatedQuoteId);
  // One comparison covers two cases: a quote that doesn't exist gives undefined, which differs
  // from any merchant id, and a quote of another merchant has a different id. Both get the same
  // answer.
  if (quote?.merchantId !== merchant.id) throw new Refusal(422, 'The quote is unknown', errorCodes.invalidEntity);
  // The merchantId comes from the caller and not from the body, so a template can't be saved under
  // another merchant. The attachments are replaced by what requireFiles returns.
  return { ...template, attachments: requireFiles(call, template.attachments), merchantId: merchant.id };
}

quoteTemplates.get(path, (call) => {
  const { merchant } = requireMerchant(call);
  const { state } = call.var;
  // The later of last use and last change, in milliseconds. Used at 10:00 and changed at 12:00
  // counts as 12:00. A template that was never used falls back to updatedAt on both sides, which
  // avoids parsing null.
  const lastTouched = ({ lastUsedAt, updatedAt }: QuoteTemplate) =>
    Math.max(Date.parse(lastUsedAt ?? updatedAt), Date.parse(updatedAt));
  // Newest first. filter returns a new array, so sort doesn't reorder the shared state.
  const found = state.quoteTemplates
    .filter(({ merchantId, deletedAt }) => merchantId === merchant.id && deletedAt === null)
    .sort((one, other) => lastTouched(other) - lastTouched(one));
  return answerWithoutNulls(
    call,
    pageOf(call, found).map((template) => templateRecord(state, template)),
  );
});

quoteTemplates.get(`${path}/:uuid`, (call) =>
  answerWithoutNulls(call, templateRecord(call.var.state, requireTemplate(call))),
);

quoteTemplates.post(path, async (call) => {
  const { state } = call.var;
  // The uuid, the time of the change and the empty deletedAt are set here, while createdAt and
  // lastUsedAt are taken from the body.
  const template: QuoteTemplate = {
    ...(await readTemplate(call)),
    uuid: crypto.randomUUID(),
    updatedAt: currentInstant(state),
    deletedAt: null,
  };
  state.quoteTemplates.push(template);
  return answerWithoutNulls(call, templateRecord(state, template));
});

quoteTemplates.patch(`${path}/:uuid`, async (call) => {
  const { state } = call.var;
  const template = requireTemplate(call);
  // The app sends the time of the change as that of the creation.
  const { createdAt: _, ...changes } = await readTemplate(call);
  // Changes the stored object in place, so the state needs no further write. updatedAt comes last
  // and is the server's time. uuid and deletedAt aren't among the changes and stay as they were.
  Object.assign(template, changes, { updatedAt: currentInstant(state) });
  return answerWithoutNulls(call, templateRecord(state, template));
});

quoteTemplates.delete(`${path}/:uuid`, (call) => {
  // The template stays in the array with a time of deletion, and the list leaves it out because it
  // keeps only those whose deletedAt is null.
  requireTemplate(call).deletedAt = currentInstant(call.var.state);
  return answerNothing(call);
});
