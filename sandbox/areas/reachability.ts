/*
 * Stores and reports how a user can be contacted. Apart from the presence query, which needs no
 * caller and answers for any list of users, the routes work on the calling user's own record and
 * change it in place. A heartbeat only stores a time; whether somebody is online is worked out
 * from that time when presence is asked for. Notification settings have a part for merchants, and
 * the caller's roles decide whether it is shown and whether it must be sent.
 */
import { Hono } from 'hono';
import type { Role, User } from '../data/types/accounts.ts';
import type { Area } from '../http/Area.ts';
import { answerNothing } from '../http/answers.ts';
import { requireCaller } from '../http/callers.ts';
import { errorCodes, Refusal } from '../http/Refusal.ts';
import { readBody } from '../http/readBody.ts';
import { flag, oneOf, optional, record, text } from '../http/readers.ts';
import { currentInstant, secondsFromNow } from '../state/currentTime.ts';
import { takeId } from '../state/takeId.ts';

const self = '/api/v1/users/self';

/** How the user can be reached: push messages, presence, WhatsApp and notification settings. */
export const reachability: Area = new Hono();

reachability.get(`${self}/devices`, (call) => call.json(requireCaller(call).user.devices));

reachability.post(`${self}/devices`, async (call) => {
  const { user } = requireCaller(call);
  const device = await readBody(call, record({ vendorId: text, applicationId: text }));
  // A device is identified by both ids together: the same vendorId with another applicationId is a
  // new device.
  const isKnown = user.devices.some(
    ({ vendorId, applicationId }) => vendorId === device.vendorId && applicationId === device.applicationId,
  );
  // Registering twice changes nothing and still succeeds, so the app can repeat the call.
  if (!isKnown) user.devices = [...user.devices, { id: takeId(call.var.state), ...device }];
  return answerNothing(call);
});

reachability.delete(`${self}/devices/:deviceId`, (call) => {
  const { user } = requireCaller(call);
  // The id is compared as text because the path parameter is a string.
  const others = user.devices.filter(({ id }) => String(id) !== call.req.param('deviceId'));
  // An equal length means that the filter removed nothing, hence the device wasn't there.
  if (others.length === user.devices.length) throw new Refusal(404, 'The device is not registered');
  user.devices = others;
  return answerNothing(call);
});

reachability.post('/api/v1/presence/heartbeat', (call) => {
  requireCaller(call).user.lastHeartbeatAt = currentInstant(call.var.state);
  return answerNothing(call);
});

/** The app reports every five minutes. */
const heartbeatLastsSeconds = 6 * 60;

reachability.get('/api/v1/presence', (call) => {
  const { state } = call.var;
  // The oldest heartbeat that still counts, 360 seconds back. That leaves a minute of slack over
  // the five between reports: at 12:00 the limit is 11:54, so a report from 11:55 counts.
  const since = secondsFromNow(state, -heartbeatLastsSeconds);
  // Without the query parameter the answer is an empty list, not an error.
  const uuids = call.req.query('userUuids')?.split(',') ?? [];
  return call.json(
    uuids.map((userUuid) => {
      const user = state.users.find(({ uuid }) => uuid === userUuid);
      // Compares the instants as strings, which works only while both have the same format and
      // order by time as text. A user without a heartbeat gets the empty string, which is never
      // greater. A report exactly at the limit no longer counts.
      const hasReported = (user?.lastHeartbeatAt ?? '') > since;
      // Only users whose presence is 'heartbeat' depend on their reports; for others 'online' is a
      // fixed value. An unknown uuid isn't dropped but reported as offline, so the answer has one
      // entry for each uuid asked, in the same order.
      const isOnline = user?.presence === 'heartbeat' ? hasReported : user?.presence === 'online';
      return { userUuid, status: isOnline ? 'online' : 'offline' };
    }),
  );
});

reachability.patch('/api/v1/users/:userUuid/whatsapp-consent', async (call) => {
  const { user } = requireCaller(call);
  // The path names a user, but only the caller's own uuid is accepted.
  if (user.uuid !== call.req.param('userUuid')) throw new Refusal(403, 'The consent is somebody else’s');
  const { consent } = await readBody(call, record({ consent: flag }));
  user.whatsappConsent = consent;
  return answerNothing(call);
});

/**
 * One set of options applied to email, push and sms alike. The type parameter keeps the literal
 * options, so the settings are typed by them and not as plain strings.
 */
const channels = <Option extends string>(...options: Option[]) => {
  const option = oneOf(...options);
  return record({ email: option, push: option, sms: option });
};

const readSettings = record({
  global: record({ marketing: flag, whatsapp: optional(flag) }),
  merchant: optional(
    record({
      messages: channels('ANY', 'NEVER'),
      others: channels('ANY', 'NEVER'),
      requests: channels('ANY', 'DAILY', 'MONTHLY', 'NEVER', 'WEEKLY'),
    }),
  ),
});

const isMerchant = ({ roles }: { roles: readonly Role[] }) => roles.includes('MERCHANT');

/** The app refuses the merchant's part for a customer, and misses it for a merchant. */
const notificationSettings = ({ notifications, ...user }: User) => ({
  global: notifications.global,
  ...(isMerchant(user) && { merchant: notifications.merchant }),
});

reachability.get(`${self}/settings/notifications`, (call) => call.json(notificationSettings(requireCaller(call).user)));

reachability.patch(`${self}/settings/notifications`, async (call) => {
  const { user } = requireCaller(call);
  const { global, merchant } = await readBody(call, readSettings);
  // The merchant's part has to be there exactly when the caller is a merchant. A customer who
  // sends it and a merchant who leaves it out are both refused; the other two combinations pass.
  if ((merchant !== undefined) !== isMerchant(user)) {
    throw new Refusal(400, 'The settings are those of another role', errorCodes.invalidEntity);
  }
  // Merges instead of replacing. whatsapp is optional in the body, so it is set again after the
  // spread: left out, the stored flag remains, while an explicit false is kept because ?? replaces
  // only null and undefined. For a customer the stored merchant part survives unseen.
  user.notifications = {
    global: {
      ...user.notifications.global,
      ...global,
      whatsapp: global.whatsapp ?? user.notifications.global.whatsapp,
    },
    merchant: merchant ?? user.notifications.merchant,
  };
  return call.json(notificationSettings(user));
});
