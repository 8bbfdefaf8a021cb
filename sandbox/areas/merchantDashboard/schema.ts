import { buildSchema } from 'graphql';

/** What the inbox can ask for. */
export const schema = buildSchema(`
  type Query {
    merchantInbox(filter: MerchantInboxFilter!, after: String, first: Int = 10): MerchantInboxConnection!
    merchantInboxSearch(term: String!, after: String, first: Int = 10): MerchantInboxSearchConnection!
    merchantInboxCounters: MerchantInboxCounters!
  }

  type Mutation {
    archiveMerchantQuote(uuid: String!): ArchivedMerchantQuote!
  }

  enum MerchantInboxFilter {
    ACTIVE
    ARCHIVED
    CONVERSATIONS
    GENERIC_REQUESTS
    GENERIC_REQUESTS_WITHOUT_QUOTE
  }

  type MerchantInboxConnection {
    edges: [MerchantRequestEdge!]!
    pageInfo: PageInfo!
  }

  type MerchantInboxSearchConnection {
    edges: [MerchantRequestEdge!]!
    pageInfo: PageInfo!
    searchTerms: [String!]!
  }

  type MerchantRequestEdge {
    cursor: String!
    node: MerchantRequest!
  }

  type PageInfo {
    endCursor: String
    hasNextPage: Boolean!
  }

  type MerchantRequest {
    uuid: String!
    consumer: User!
    contactType: ContactType!
    declinedAt: String
    lastRelevantChangeAt: String!
    location: Location!
    phone: Phone
    quote: Quote
    seenAt: String
    tag: Tag!
    when: When!
  }

  enum ContactType {
    DIRECT
    GENERIC
    INDIRECT
  }

  type User {
    uuid: String!
    firstName: String!
    lastName: String!
  }

  type Location {
    name: String!
  }

  type Phone {
    number: String!
    masked: Boolean!
  }

  type Tag {
    uuid: String!
    name: String!
  }

  type When {
    date: String
    type: String!
  }

  type Quote {
    uuid: String!
    archivedAt: String
    billingReason: String
    consumerHasReplied: Boolean!
    interestStatus: String!
    merchantHasReplied: Boolean!
    messagePreview: Message
    type: String!
  }

  type Message {
    uuid: String!
    author: User!
    seenAt: String
    text: String!
  }

  type MerchantInboxCounters {
    conversations: Int!
    directContacts: Int!
    directRequests: Int!
    genericRequests: Int!
  }

  type ArchivedMerchantQuote {
    quoteUuid: String!
    requestUuid: String!
  }
`);
