/*
 * Runs `bootstrapExperiments` against a fake server file, a fake storage and an opening address,
 * then reads the groups it has assigned. Outside development the groups come from the file; the
 * last test covers the fixed ones of development.
 */
import { Map as ImmutableMap } from 'immutable';
import { crashService } from '@/device/crash-service/fake';
import { documentStoreFake } from '@/device/document-store/fake';
import { httpFake } from '@/device/http/fake';
import { environment } from '@/services/configuration/configuration';
import { getAssignedExperimentGroup, getAssignedExperiments, setAssignedExperiments } from './assignment';
import { bootstrapExperiments } from './bootstrapExperiments';
import { developmentDefinitions } from './knownExperiments';

/**
 * Writes the claims where the storage keeps them, so it has to run before the bootstrap.
 */
const logIn = (uuid: string) => {
  documentStoreFake.items['local-storage-db'] = JSON.stringify({
    generic: { 'authentication-claims': { user: { uuid } } },
  });
};

const startWith = async (file: unknown, initialURL = '') => {
  // With development on, the fixed groups would take the place of the file's.
  jest.replaceProperty(environment, 'development', false);
  httpFake.answer = () => ({ body: file });
  await bootstrapExperiments({ initialURL });
  return getAssignedExperiments().toObject();
};

// The assignment lives in a module variable and would otherwise carry over into the next test.
beforeEach(() => setAssignedExperiments(ImmutableMap()));
// Also puts back the replaced `development` value, on which the last test relies.
afterEach(() => jest.restoreAllMocks());

it('gives the groups that the newer packages give', async () => {
  logIn('u1');
  // Equal shares favour neither group, so `variant` pins one particular assignment for `u1`.
  const groups = { control: 50, variant: 50 };
  expect(await startWith([{ groups, name: 'consumer-request-maker-mario' }])).toEqual({
    'consumer-request-maker-mario': 'variant',
  });
  expect(getAssignedExperimentGroup('merchant-onboarding')).toBe('404');
});

it('keeps to the groups that the screens know, unless an experiment has others altogether', async () => {
  // `other` is dropped despite its huge share because the screens don't know it, and with
  // `control` at 0 only `variant` is left. An unknown name and an entry without groups are left
  // out.
  const assigned = await startWith([
    { groups: { control: 0, other: 1e6, variant: 1 }, name: 'maintenance-screen-it' },
    { groups: { control: 1, variant: 0 }, name: 'merchant-onboarding' },
    { groups: { variant: 1 }, name: 'someone-elses' },
    { name: 'maintenance-screen-de' },
  ]);
  expect(assigned).toEqual({ 'maintenance-screen-it': 'variant', 'merchant-onboarding': 'control' });
});

it('lets the opening address force the group of an assigned experiment', async () => {
  jest.spyOn(console, 'warn').mockReturnValue();
  const file = [{ groups: { control: 1, variant: 0 }, name: 'maintenance-screen-it' }];
  // The brackets may be encoded or plain. `variant` wins although its share is 0, but an
  // experiment missing from the file isn't added by the address.
  const url = '/?experiment%5Bmaintenance-screen-it%5D=variant&experiment[merchant-onboarding]=VARIANT';
  expect(await startWith(file, url)).toEqual({ 'maintenance-screen-it': 'variant' });
});

it('assigns nothing without a readable file, and reports one that is unreadable', async () => {
  const complain = jest.spyOn(console, 'error').mockReturnValue();
  expect(await startWith('<html>')).toEqual({});
  expect(crashService.capture).toHaveBeenCalledWith(
    expect.objectContaining({ fingerprint: ['experiments'], level: 'warning', tags: { scope: 'experiments' } }),
  );
  expect(complain).toHaveBeenCalledTimes(1);

  // Set directly, since `startWith` would replace this answer with one that has a body.
  httpFake.answer = () => ({ status: 503 });
  await bootstrapExperiments({ initialURL: '' });
  expect(getAssignedExperiments().size).toBe(0);
  // Still the one report from the unreadable file: a failed request adds none.
  expect(crashService.capture).toHaveBeenCalledTimes(1);
});

it('has fixed groups in development', async () => {
  await bootstrapExperiments({ initialURL: '' });
  // Every known definition gets a group, without any file.
  expect(getAssignedExperiments().size).toBe(developmentDefinitions.length);
  expect(getAssignedExperimentGroup('marketplace-consumer-quick-replies')).toBe('control');
});
