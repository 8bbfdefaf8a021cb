/*
 * Describes the services of a merchant in two trees that hang from one tag: job preferences, whose
 * answers are accepted or not, and price policies, whose answers may carry a price.
 */
import type { List } from 'immutable';
import type { ExtendedWorkingDistance } from '../constants/merchants';
import type { MapShape } from './MapShape';
import type { ReadableRecord } from './ReadableRecord';

export type MerchantTagJobPreferenceAnswerPropTypes = MapShape<{ accepted: boolean; label: string; uuid: string }>;

export type MerchantTagJobPreferenceQuestionPropTypes = MapShape<{
  answers: List<MerchantTagJobPreferenceAnswerPropTypes>;
  label: string;
  uuid: string;
}>;

export type MerchantTagJobPreferencePropTypes = MapShape<{
  questions: List<MerchantTagJobPreferenceQuestionPropTypes>;
}>;

/**
 * `amount` may be missing, which is a different case from an amount of 0.
 */
export type MerchantTagPricePolicyPricePropTypes = MapShape<{ amount?: number; type: string }>;

export type MerchantTagPricePolicyAnswerPropTypes = MapShape<{
  label: string;
  price?: MerchantTagPricePolicyPricePropTypes;
  /**
   * An answer may lead to a further question. Its own answers are plain `ReadableRecord`s, so the
   * alias doesn't refer to itself and the typed nesting ends here.
   */
  question?: MapShape<{ answers: List<ReadableRecord>; label: string; uuid: string }>;
  uuid: string;
}>;

export type MerchantTagPricePolicyQuestionPropTypes = MapShape<{
  answers: List<MerchantTagPricePolicyAnswerPropTypes>;
  label: string;
  uuid: string;
}>;

/**
 * Each entry wraps its question under a key, so a price is reached through policy, question,
 * answer and then `price`.
 */
export type MerchantTagPricePoliciesPropTypes = List<MapShape<{ question: MerchantTagPricePolicyQuestionPropTypes }>>;

/** One of the services that a merchant works on. */
export type MerchantTagPropTypes = MapShape<{
  jobPreference?: MerchantTagJobPreferencePropTypes;
  maximumWorkingDistance: ExtendedWorkingDistance;
  pricePolicies?: MerchantTagPricePoliciesPropTypes;
  tagName: string;
  tagUuid: string;
}>;
