/*
 * Keeps the notification settings under one key of a map that starts empty. A fetch and an update
 * share one handler: the payload takes the place of the held value as a whole, after `keepEqual`
 * has seen both.
 */
import { Map as ImmutableMap } from 'immutable';
import { createReducer } from '../../createReducer';
import { keepEqual } from '../records';

export const SETTINGS_NOTIFICATIONS_GOT = 'SETTINGS_NOTIFICATIONS_GOT';
export const SETTINGS_NOTIFICATIONS_UPDATED = 'SETTINGS_NOTIFICATIONS_UPDATED';

type Settings = ImmutableMap<string, unknown>;

const setNotifications = (settings: Settings, notifications: unknown) =>
  settings.set('notifications', keepEqual(settings.get('notifications'), notifications));

/** What the user wants to be told about, under `notifications`. */
export const settingsReducer = createReducer<Settings>(ImmutableMap(), {
  [SETTINGS_NOTIFICATIONS_GOT]: setNotifications,
  [SETTINGS_NOTIFICATIONS_UPDATED]: setNotifications,
});
