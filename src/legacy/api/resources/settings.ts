/*
 * Describes the routes that read and change notification settings, and chooses the decoder for
 * their answers by the roles in the store. Both routes share that choice, so the answer to a
 * change must have the same shape as the answer to a read.
 */
import { strict } from '@/services/codecs/collections';
import { t } from '@/services/codecs/t';
import { optional } from '@/services/codecs/unions';
import type { MapOf } from '@/services/collections/immutable';
import type { StoreApi } from '../../model/Dispatch';
import { meSelector } from '../../model/meSelector';
import { roles } from '../../model/roles';
import { option, optionBase } from '../../routes/queryValues';
import { defineRoute } from '../defineRoute';

const global = strict({ marketing: t.boolean, whatsapp: optional(t.boolean) });

/**
 * Holds email, push and sms to the same set of values, whichever codec is passed in.
 */
const channels = <Option extends t.Mixed>(setting: Option) => strict({ email: setting, push: setting, sms: setting });

/**
 * Only requests take the wider option; "WEEKLY" is accepted there and refused for messages and
 * others.
 */
const merchant = strict({
  messages: channels(optionBase),
  others: channels(optionBase),
  requests: channels(option),
});

export const settingsNotificationsCustomerAndMerchantDecoder = strict({ global, merchant });

/** Refuses the settings of a merchant. */
export const settingsNotificationsCustomerDecoder = strict({ global, merchant: t.undefined });

export type SettingsNotifications = MapOf<{ global: t.TypeOf<typeof global>; merchant?: t.TypeOf<typeof merchant> }>;

/** Who is both customer and merchant has the settings of a merchant. */
export const makeGetSettingsNotificationsDecoder = ({ getState }: StoreApi) => {
  // Undefined while the store has no user, which leads to the decoder for customers.
  const isMerchant = meSelector()(getState())?.get('roles').includes(roles.MERCHANT);
  const decoder = isMerchant ? settingsNotificationsCustomerAndMerchantDecoder : settingsNotificationsCustomerDecoder;
  // The two decoders have different types; the cast joins them in one where merchant may be
  // missing.
  return decoder as t.Decoder<unknown, SettingsNotifications>;
};

const notifications = { makeDecoder: makeGetSettingsNotificationsDecoder };

export const settings = {
  GET_SETTINGS_NOTIFICATIONS: defineRoute('GET', 'users/self/settings/notifications', notifications),
  /** Answers all settings as they are now. */
  UPDATE_SETTINGS_NOTIFICATIONS: defineRoute('PATCH', 'users/self/settings/notifications', notifications),
};
