/*
 * Describes how the server's nested records are taken apart: which fields hold other entities,
 * which field serves as the key, and how a record is tidied. The `process` functions fill in
 * missing lists and pass uploads through `makeMorph` with their owner's id and a type for their
 * place. The schemas build on one another, from uploads up to requests, so a constant has to stand
 * after those that it nests.
 */
import { makeMorph } from '../entities/uploads/morphs';
import { morphTypes } from '../entities/uploads/uploadVocabulary';
import { entity } from '../normalize';

/**
 * The server can send null or leave the field out; `?? []` turns both into an empty list.
 */
type List = readonly unknown[] | null;
type ServerMessage = { attachments?: List; id?: unknown };
type ServerTransaction = { id?: unknown; receipt?: unknown };
type ServerMerchant = {
  certifiedTags?: List;
  galleryImages?: List;
  id?: unknown;
  profileImage?: unknown;
  rating?: { stats?: ReadonlyArray<{ rating: number }> } | null;
  verificationDocuments?: List;
};

/**
 * The path serves as the key here, and the number does for phones, because these records aren't
 * identified by an `id`.
 */
const uploads = entity('uploads', { idAttribute: 'path' });
const phones = entity('phones', { idAttribute: 'number' });
const reviews = entity('reviews');

const messages = entity('messages', {
  nested: { attachments: [uploads] },
  process: (message: ServerMessage) => ({
    ...message,
    attachments: (message.attachments ?? []).map(makeMorph(message.id, morphTypes.MESSAGE)),
  }),
});

const transactions = entity('transactions', {
  nested: { receipt: uploads },
  // A receipt is a single upload, so the function from `makeMorph` is called directly and not
  // through `map`. It also runs when the transaction has no receipt.
  process: (transaction: ServerTransaction) => ({
    ...transaction,
    receipt: makeMorph(transaction.id, morphTypes.BANK_RECEIPT)(transaction.receipt),
  }),
});

const merchants = entity('merchants', {
  nested: {
    coverImage: uploads,
    galleryImages: [uploads],
    profileImage: uploads,
    verificationDocuments: [uploads],
  },
  // The stats are copied before sorting, since `sort` works in place and would reorder the
  // server's own array. Ratings run from high to low: 3, 5, 1 becomes 5, 3, 1. A merchant without
  // a rating still gets a `rating` object with empty `stats`.
  process: (merchant: ServerMerchant) => ({
    ...merchant,
    certifiedTags: merchant.certifiedTags ?? [],
    galleryImages: (merchant.galleryImages ?? []).map(makeMorph(merchant.id, morphTypes.MERCHANT_GALLERY_IMAGES)),
    profileImage: makeMorph(merchant.id, morphTypes.MERCHANT_PROFILE_IMAGE)(merchant.profileImage),
    rating: {
      ...merchant.rating,
      stats: [...(merchant.rating?.stats ?? [])].sort((one, other) => other.rating - one.rating),
    },
    verificationDocuments: (merchant.verificationDocuments ?? []).map(
      makeMorph(merchant.id, morphTypes.MERCHANT_ID_DOCUMENT),
    ),
  }),
});

/**
 * The brackets mark a list: a quote has one merchant but many messages.
 */
const customerQuotes = entity('customerQuotes', { nested: { merchant: merchants, messages: [messages] } });
const customerRequests = entity('customerRequests', { nested: { phone: phones, quotes: [customerQuotes] } });

/** How the server's nested records are split into entities; each schema is that of a list. */
export const entitySchemas = {
  customerQuotes: [customerQuotes],
  customerRequests: [customerRequests],
  messages: [messages],
  reviews: [reviews],
  transactions: [transactions],
  uploads: [uploads],
} as const;
