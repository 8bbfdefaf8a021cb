/*
 * Holds the first value of the merchant inbox's state and a reducer that returns the state it is
 * given. Without a state, as when the store starts, the default parameter supplies that first
 * value; actions have no effect.
 */
import { Map as ImmutableMap, List } from 'immutable';

/**
 * The casts on null keep the type open for a later string. Nested parts are Immutable maps too, so
 * read them with `getIn`.
 */
const initialState = ImmutableMap({
  actions: List<string>(),
  inbox: ImmutableMap({ activeFilter: 'ACTIVE', afterCursor: null as string | null }),
  quoteCreatorForm: ImmutableMap({
    attachments: List<unknown>(),
    hours: '',
    maximum: '',
    message: '',
    minimum: '',
    saveAsMode: 'no-save',
    saveTemplate: false,
    templateName: '',
  }),
  quoteTemplates: List<unknown>(),
  quoteTemplatesDetail: ImmutableMap<string, unknown>(),
  requests: List<unknown>(),
  requestsConsumerInfo: ImmutableMap<string, unknown>(),
  requestsMakeAQuoteInfo: ImmutableMap<string, unknown>(),
  requestsMerchantInfo: ImmutableMap<string, unknown>(),
  tags: List<unknown>(),
  ui: ImmutableMap({ creditsUnavailabilityActionSheetToggled: false }),
});

/** The package's part of the store. Keeps its first value until the package is built. */
export const domainAppReducer = (state = initialState) => state;
