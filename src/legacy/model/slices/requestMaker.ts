/*
 * Holds one flat record that starts with three fields and gains the others as actions arrive.
 * Where a payload key has the same name as the field, `setField` builds the handler; the other
 * handlers unpack, rename or remove by hand. No handler here brings the whole record back to its
 * start, so a field stays until an action for that field changes it.
 */
import { Map as ImmutableMap, type MapOf } from 'immutable';
import { createReducer } from '../createReducer';
import { mergeFields } from '../mergeFields';

export type Category = MapOf<{ id?: string; initialStep?: string; type?: string }>;

type Fields = {
  category?: Category;
  /** The request maker calls no server while it is true; nothing in the app sets it. */
  dummy: boolean;
  intent: 'AVAILABILITY' | 'QUESTION' | 'QUOTE';
  merchantsSelectionToken?: string;
  oauth2AuthorizationCode?: string;
  requestUuid?: string;
  selectedMerchant?: string;
  socialLoginProvider?: string;
  tagId?: string;
  tagUuid?: string;
  touchpoint: string;
};

/** What the older request maker remembers across its screens. */
export type RequestMaker = MapOf<Fields>;

export const REQUEST_MAKER_CATEGORY_SET = 'REQUEST_MAKER_CATEGORY_SET';
export const REQUEST_MAKER_FORM_RESET = 'REQUEST_MAKER_FORM_RESET';
export const REQUEST_MAKER_FORM_SET = 'REQUEST_MAKER_FORM_SET';
export const REQUEST_MAKER_INTENT_SET = 'REQUEST_MAKER_INTENT_SET';
export const REQUEST_MAKER_MERCHANTS_SELECTION_TOKEN_SET = 'REQUEST_MAKER_MERCHANTS_SELECTION_TOKEN_SET';
export const REQUEST_MAKER_OAUTH2_AUTHORIZATION_CODE = 'REQUEST_MAKER_OAUTH2_AUTHORIZATION_CODE';
export const REQUEST_MAKER_REQUEST_UUID_SET = 'REQUEST_MAKER_REQUEST_UUID_SET';
export const REQUEST_MAKER_RESET_SOCIAL_LOGIN_PROVIDER = 'REQUEST_MAKER_RESET_SOCIAL_LOGIN_PROVIDER';

/**
 * The cast widens the inferred type, which knows just these three fields, to the full record with
 * its optional ones.
 */
const initialRequestMaker = ImmutableMap({ dummy: false, intent: 'QUOTE', touchpoint: 'generic' }) as RequestMaker;

/**
 * Builds a handler that copies one field from the payload: with `setField('intent')`, the payload
 * `{ intent: 'QUESTION' }` sets `intent` to `'QUESTION'`. A payload without that key writes
 * undefined and doesn't delete the field.
 */
const setField =
  <Name extends keyof Fields>(name: Name) =>
  (requestMaker: RequestMaker, payload: Pick<Fields, Name>): RequestMaker =>
    requestMaker.set(name, payload[name]);

export const requestMakerReducer = createReducer(initialRequestMaker, {
  // The payload is the category record itself and replaces the old one whole, so an `initialStep`
  // set earlier is lost unless the new record carries it.
  [REQUEST_MAKER_CATEGORY_SET]: (requestMaker, category: Category) => requestMaker.set('category', category),
  REQUEST_MAKER_CATEGORY_UNSET: (requestMaker) => requestMaker.delete('category'),
  // `setIn` creates a missing category, which then has an `initialStep` but no `id` or `type`. The
  // presence of a category is therefore no proof that one was chosen.
  REQUEST_MAKER_INITIAL_STEP_SET: (requestMaker, { initialStep }: { initialStep: string }) =>
    requestMaker.setIn(['category', 'initialStep'], initialStep),
  [REQUEST_MAKER_FORM_SET]: (requestMaker, { tagId, tagUuid }: { tagId: string; tagUuid: string }) =>
    mergeFields(requestMaker, { tagId, tagUuid }),
  [REQUEST_MAKER_FORM_RESET]: (requestMaker) => mergeFields(requestMaker, { tagId: '', tagUuid: '' }),
  [REQUEST_MAKER_REQUEST_UUID_SET]: setField('requestUuid'),
  [REQUEST_MAKER_INTENT_SET]: setField('intent'),
  REQUEST_MAKER_TOUCHPOINT_SET: setField('touchpoint'),
  // The payload calls the value `merchantUuid` and the record calls it `selectedMerchant`, so
  // `setField` doesn't fit.
  REQUEST_MAKER_SELECTED_MERCHANT_SET: (requestMaker, { merchantUuid }: { merchantUuid: string }) =>
    requestMaker.set('selectedMerchant', merchantUuid),
  [REQUEST_MAKER_MERCHANTS_SELECTION_TOKEN_SET]: setField('merchantsSelectionToken'),
  REQUEST_MAKER_SOCIAL_LOGIN_PROVIDER: (requestMaker, { social }: { social: string }) =>
    requestMaker.set('socialLoginProvider', social),
  [REQUEST_MAKER_RESET_SOCIAL_LOGIN_PROVIDER]: (requestMaker) => requestMaker.delete('socialLoginProvider'),
  // The payload is the bare code; undefined clears the value but leaves the key in the record.
  [REQUEST_MAKER_OAUTH2_AUTHORIZATION_CODE]: (requestMaker, code: string | undefined) =>
    requestMaker.set('oauth2AuthorizationCode', code),
});
