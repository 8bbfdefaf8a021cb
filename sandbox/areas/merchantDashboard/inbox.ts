/*
 * Resolves a merchant's inbox for GraphQL: filtered pages, a search, counters and the archiving of
 * a quote. The reading resolvers build their rows afresh from the state, newest change first, then
 * filter them; list and search also cut them into pages through connection. Nothing is cached
 * between calls, so an archived quote counts as such the next time rows are built.
 */
import { GraphQLError } from 'graphql';
import type { Merchant } from '../../data/types/merchants.ts';
import type { State } from '../../data/types/state.ts';
import { countUnread } from '../../state/conversation.ts';
import { currentInstant } from '../../state/currentTime.ts';
import { distanceBetween } from '../../state/distanceBetween.ts';
import { type RequestOfMerchant, requestsOfMerchant } from '../../state/requestOfMerchant.ts';
import { takesQuotes } from '../../state/takesQuotes.ts';
import { type InboxNode, inboxNode } from '../../views/inboxNode.ts';

/**
 * Each row keeps the state's side and the app's side together: filters mostly read the node, while
 * distances and unread counts need the request and quote behind it.
 */
type Row = { shown: RequestOfMerchant; node: InboxNode };
type Page = { after?: string | null; first: number };

const newestFirst = (one: Row, other: Row) =>
  Date.parse(other.node.lastRelevantChangeAt) - Date.parse(one.node.lastRelevantChangeAt);

const rowsOf = (state: State, merchant: Merchant): Row[] =>
  requestsOfMerchant(state, merchant)
    .map((shown) => ({ shown, node: inboxNode(state, shown) }))
    .sort(newestFirst);

/**
 * The loose comparison makes a row without a quote count as not archived.
 */
const isArchived = ({ node }: Row) => node.quote?.archivedAt != null;
/**
 * Both sides must have written; a quote that the customer has not answered is no conversation yet.
 */
const isConversation = ({ node }: Row) => node.quote?.consumerHasReplied === true && node.quote.merchantHasReplied;
const isDirect = ({ node }: Row) => node.contactType === 'DIRECT';

/**
 * The keys are the values that the filter argument may take. A direct request that is no
 * conversation appears under ACTIVE but under neither kind of generic request. The last filter
 * needs no archive test, as a row without a quote cannot be archived.
 */
const filters = {
  ACTIVE: (row: Row) => !isArchived(row),
  ARCHIVED: isArchived,
  CONVERSATIONS: (row: Row) => !isArchived(row) && isConversation(row),
  GENERIC_REQUESTS: (row: Row) => !isArchived(row) && !isConversation(row) && !isDirect(row),
  GENERIC_REQUESTS_WITHOUT_QUOTE: (row: Row) => row.node.quote === null && !isDirect(row),
};

/** A cursor is the place after the last row of a page. */
function connection(rows: readonly Row[], { after, first }: Page) {
  const start = after == null ? 0 : Number(after);
  // A cursor that is not a whole number, such as "abc", becomes NaN and is refused. One past the
  // end is allowed and gives an empty page.
  if (!Number.isInteger(start) || start < 0 || first < 1) throw new GraphQLError('There is no such page');
  // With 5 rows and first 2, the cursors are "1" and "2" and there is a next page. Sending "2"
  // back starts at index 2, the third row.
  const edges = rows
    .slice(start, start + first)
    .map(({ node }, index) => ({ node, cursor: String(start + index + 1) }));
  return {
    edges,
    pageInfo: { endCursor: edges.at(-1)?.cursor ?? null, hasNextPage: start + first < rows.length },
  };
}

/** What a row shows of itself, so that a word is found where the app can mark it. */
const searchedTexts = ({ node }: Row) =>
  [
    node.consumer.firstName,
    node.consumer.lastName,
    node.tag.name,
    node.location.name,
    node.phone?.number,
    node.quote?.messagePreview?.text,
  ]
    .join('\n')
    .toLowerCase();

/** Answers to the inbox of one merchant, by the names that the schema gives them. */
export const createInbox = (state: State, merchant: Merchant) => ({
  merchantInbox({ filter, ...page }: Page & { filter: keyof typeof filters }) {
    const rows = rowsOf(state, merchant).filter(filters[filter]);
    const distance = ({ shown }: Row) => distanceBetween(merchant.locality, shown.request.location);
    // Sorting is stable, so requests at the same distance stay newest first.
    if (filter === 'GENERIC_REQUESTS_WITHOUT_QUOTE') rows.sort((one, other) => distance(one) - distance(other));
    return connection(rows, page);
  },

  merchantInboxSearch({ term, ...page }: Page & { term: string }) {
    if (term === 'fail') throw new GraphQLError('The term asks for a failure');
    const searchTerms = term.split(/\s+/).filter(Boolean);
    // Every word must occur, but each may be in a different text. The words hold no whitespace, so
    // the line breaks between the texts keep one from matching across two of them.
    const rows = rowsOf(state, merchant).filter((row) => {
      const texts = searchedTexts(row);
      return searchTerms.every((word) => texts.includes(word.toLowerCase()));
    });
    // With no words `every` accepts all rows, so a blank term is given an empty list instead.
    return { ...connection(searchTerms.length === 0 ? [] : rows, page), searchTerms };
  },

  /** What is new: the app marks its inbox by these. */
  merchantInboxCounters() {
    const rows = rowsOf(state, merchant).filter((row) => !isArchived(row));
    // A request counts as new only while it is unseen and still takes quotes.
    const unseen = rows.filter(({ shown }) => shown.view.seenAt === null && takesQuotes(state, shown.request));
    const directRequests = unseen.filter(isDirect).length;
    // The two direct counts are the same number. Of 5 unseen requests with 2 direct ones, 3 are
    // generic.
    return {
      conversations: rows.filter(({ shown }) => shown.quote && countUnread(state, shown.quote.id, merchant.userId) > 0)
        .length,
      directContacts: directRequests,
      directRequests,
      genericRequests: unseen.length - directRequests,
    };
  },

  archiveMerchantQuote({ uuid }: { uuid: string }) {
    // The search covers only this merchant's requests, so the uuid of another merchant's quote
    // gives the same error as an unknown one.
    const shown = requestsOfMerchant(state, merchant).find(({ quote }) => quote?.uuid === uuid);
    if (shown?.quote === undefined) throw new GraphQLError('The merchant has no such quote');
    // Archiving a quote again is no error; it moves the time to the current instant.
    shown.quote.archivedAt = currentInstant(state);
    shown.quote.interestStatus = 'NOT_INTERESTED';
    return { quoteUuid: uuid, requestUuid: shown.request.uuid };
  },
});
