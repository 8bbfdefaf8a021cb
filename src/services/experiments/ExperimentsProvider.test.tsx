/*
 * Renders the provider with a real fetcher over a fake HTTP answer and reads what the three hooks
 * return. Each test waits for onEnd, which tells whether groups were assigned. The cases cover the
 * user's own group, groups forced by the address, failures that leave the control side, and the
 * fixed groups of development.
 */
import { render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { crashService } from '@/device/crash-service/fake';
import { documentStoreFake } from '@/device/document-store/fake';
import { httpFake } from '@/device/http/fake';
import { isRight } from '@/services/codecs/either';
import { environment } from '@/services/configuration/configuration';
import { createExperimentsFetcher } from './createExperimentsFetcher';
import { ExperimentsProvider, useExperiment, useExperiments, useFeatureFlag } from './ExperimentsProvider';

const mario = 'consumer-request-maker-mario';
/**
 * The weights 0 and 100 count in development only; elsewhere the file's weights decide.
 */
const fetchExperiments = createExperimentsFetcher({ [mario]: { control: 0, variant: 100 } });

const Groups = () => (
  <Text>{[useExperiment(mario), useFeatureFlag(mario), JSON.stringify(useExperiments())].join(' ')}</Text>
);

/** What a package shows once its experiments are settled, beside what its providers were told. */
const settle = async ({ file, url = '' }: { file?: unknown; url?: string }) => {
  // A file is read only outside development, so giving one also turns that flag off.
  if (file) jest.replaceProperty(environment, 'development', false);
  httpFake.answer = () => ({ body: file });
  const onEnd = jest.fn(async (_outcome: unknown) => {});
  await render(
    <ExperimentsProvider fetchExperiments={fetchExperiments} onEnd={onEnd} url={url}>
      <Groups />
    </ExperimentsProvider>,
  );
  await waitFor(() => expect(onEnd).toHaveBeenCalledTimes(1));
  return { succeeded: isRight(onEnd.mock.calls[0]?.[0] as never), text: screen.getByText(/./).props.children };
};

beforeEach(() => {
  // assignGroups keeps the first identity it reads, so this must be stored before the first
  // render. Another one in a later test wouldn't change the groups.
  documentStoreFake.items['local-storage-db'] = '{"generic":{"authentication-claims":{"user":{"uuid":"u3"}}}}';
});
afterEach(() => jest.restoreAllMocks());

const evenly = { groups: { control: 50, variant: 50 }, name: mario };
const unknown = { groups: { control: 0, variant: 1 }, name: 'unknown' };

it('gives the user their group in the experiments that the package knows', async () => {
  // Entries with an unknown name, without weights or of a wrong shape are left out one by one and
  // don't fail the rest.
  const { succeeded, text } = await settle({ file: [unknown, evenly, { ...evenly, groups: {} }, 'nonsense'] });
  expect(succeeded).toBe(true);
  expect(text).toBe(`control false {"${mario}":{"group":"control"}}`);
});

it('lets the address force the group of an assigned experiment, and no other', async () => {
  const warn = jest.spyOn(console, 'warn').mockReturnValue();
  // Only the text between the first and second question mark is read as the query. So "late" never
  // replaces VARIANT, and the empty experiment has no group to force.
  const url = `?experiment[${mario}]=VARIANT&experiment[unknown]=variant&experiment[empty]=?experiment[${mario}]=late`;
  const { text } = await settle({ file: [evenly], url });
  expect(text).toBe(`VARIANT true {"${mario}":{"group":"VARIANT"}}`);
  expect(warn.mock.calls).toEqual([['Ciao! Sorry but the experiment "unknown" is not handled by the client.']]);
});

// Only the first case fails in the fetcher, whose logger reports it. The other two get past it and
// make assignGroups reject, which the provider turns into a failed outcome without a report.
it.each([
  ['a file that is no list', { file: {} }, 1],
  ['a weight that makes no sense', { file: [{ ...evenly, groups: { control: 1.5, variant: 1 } }] }, 0],
  ['a forced group without experiment', { file: [evenly], url: '?experiment[]=variant' }, 0],
])('shows the control side after %s, and says that it has ended', async (_, options, reports) => {
  const { succeeded, text } = await settle(options);
  expect(succeeded).toBe(false);
  expect(text).toBe('404 false {}');
  expect(crashService.capture).toHaveBeenCalledTimes(reports);
});

it('has fixed groups in development', async () => {
  // Without a file the development flag stays on, and a control weight of 0 leaves only the
  // variant.
  const { text } = await settle({});
  expect(text).toBe(`variant true {"${mario}":{"group":"variant"}}`);
});
