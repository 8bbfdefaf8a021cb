/*
 * Plays through the question, the registration and the way to the settings with the real store and
 * a sandbox account, while the push service, app state and device settings are fakes. The three
 * components are mounted together because they act on the same permission. Each test sets the
 * fakes to a situation, opens the app and then looks at the screen, at the account's devices or at
 * the calls the fakes received. Texts are Italian because the store starts with IT.
 */
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { appStateFake } from '@/device/app-state/fake';
import { deviceSettings } from '@/device/device-settings/fake';
import { pushService, pushServiceFake } from '@/device/push-service/fake';
import { IntlProvider } from '@/legacy/i18n/IntlProvider';
import { createStore } from '@/legacy/model/createStore';
import { StoreProvider } from '@/legacy/model/storeBindings';
import { getMe } from '@/legacy/model/thunks/me';
import { ActivatePushNotifications } from '@/legacy/shell/background/ActivatePushNotifications';
import { app } from '@/services/configuration/configuration';
import { logInToSandbox } from '@/testing/logInToSandbox';
import { AskForPushNotifications } from './AskForPushNotifications';
import { RegisterDevice } from './RegisterDevice';

const question = 'Vuoi essere notificato quando un professionista ti scrive?';
const questionForMerchants = 'Vuoi essere notificato quando un cliente ti scrive?';
const yes = 'Si, abilita notifiche';
const no = 'No, grazie';
const activate = 'Attiva le notifiche sul telefono';

/**
 * The registration is recognised by userId, which must turn up as the vendorId of one of the
 * account's devices.
 */
const phone = { permitted: true, subscribed: true, userId: 'phone-1' };

/**
 * Gives the work begun on mount 50 ms of real time. seeNo passes at the first look that finds
 * nothing, so without this pause it could succeed before a dialog had the chance to open.
 */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)));
const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));
const see = (text: string) => screen.findByText(text);
const seeNo = (text: string) => waitFor(() => expect(screen.queryByText(text)).toBeNull());

/** Starts the app for a user. What the device has stored stays from one start to the next. */
const open = async (email = 'carla@demo.example') => {
  const { user } = await logInToSandbox(email);
  // Each start gets a fresh store, so whatever is remembered between two starts can't come from
  // the state in memory.
  const store = createStore({ appName: 'Test', initialState: { config: { i18n: { country: 'IT' } } } });
  await store.dispatch(getMe());
  const view = await render(
    <StoreProvider store={store}>
      <IntlProvider>
        <AskForPushNotifications />
        <RegisterDevice />
        <ActivatePushNotifications />
      </IntlProvider>
    </StoreProvider>,
  );
  await settle();
  const isRegistered = () => user.devices.some(({ vendorId }) => vendorId === phone.userId);
  const seeRegistered = (expected: boolean) => waitFor(() => expect(isRegistered()).toBe(expected));
  return { seeRegistered, view };
};

const comeBack = async () => {
  // An iPhone passes through inactive on its way out and back. RegisterDevice checks again only
  // when the app becomes active after the background, so the whole sequence is played.
  for (const state of ['inactive', 'background', 'inactive', 'active'] as const) {
    await act(() => appStateFake.change(state));
  }
};

describe('on an iPhone', () => {
  beforeEach(() => {
    // The tests run as Android unless told otherwise; restoreAllMocks puts the property back after
    // each one.
    jest.replaceProperty(app, 'android', false);
  });
  afterEach(() => jest.restoreAllMocks());

  it('asks every user once, and registers the device of who says yes', async () => {
    pushServiceFake.device = phone;
    const { seeRegistered, view } = await open();
    await see(question);
    await seeRegistered(false);
    await press(yes);
    await seeRegistered(true);
    await seeNo(question);
    await view.unmount();

    // The permission is set to denied so that it can't be a granted one that keeps the question
    // away from Carla: her earlier answer does. Marco is asked on the same phone, so the answer
    // counts per user.
    pushServiceFake.permission = 'denied';
    const again = await open();
    await seeNo(question);
    await again.view.unmount();
    await open('marco@demo.example');
    await see(questionForMerchants);
  });

  it('takes a no for an answer', async () => {
    const { view } = await open();
    await press(no);
    await seeNo(question);
    await view.unmount();
    await open();
    await seeNo(question);
    // A no in the app's own dialog never reaches the system's question.
    expect(pushService.requestPermission).not.toHaveBeenCalled();
  });

  it('leads to the device’s settings when the system won’t ask again, and follows what changes there', async () => {
    pushServiceFake.permission = 'blocked';
    pushServiceFake.device = phone;
    const { seeRegistered } = await open();
    await seeNo(question);
    await press(activate);
    // The same words confirm here, but with a blocked permission they open the settings instead of
    // asking the system.
    await press(yes);
    expect(deviceSettings.openNotifications).toHaveBeenCalledTimes(1);

    pushServiceFake.permission = 'granted';
    await comeBack();
    await seeRegistered(true);
    await seeNo(activate);
    await seeNo(question);

    // Withdrawing the permission in the settings has to undo the registration on the next return.
    pushServiceFake.permission = 'blocked';
    await comeBack();
    await seeRegistered(false);
    await see(activate);
  });
});

it('asks nobody on Android, and registers the device as soon as the push service knows it', async () => {
  const { seeRegistered } = await open();
  await seeNo(question);
  await seeNo(activate);
  // Only now does the push service know the phone, so the check on mount had nothing to register
  // and the return to the app has to do it.
  pushServiceFake.device = phone;
  await comeBack();
  await seeRegistered(true);
  expect(pushService.permission).not.toHaveBeenCalled();
});
