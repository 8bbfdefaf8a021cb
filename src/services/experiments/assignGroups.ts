import type { ExperimentAssignment } from './ExperimentAssignment';
import { getForcedGroups } from './getForcedGroups';
import { type ExperimentDefinition, pickGroup } from './pickGroup';
import { readSeedIdentity } from './readSeedIdentity';

let identity: string | undefined;

/** Kept for the run: a login in between doesn't change the groups of packages opened after it. */
const getSeedIdentity = async (): Promise<string> => {
  identity ??= await readSeedIdentity();
  return identity;
};

/** The parameters as they are written, without decoding. */
const getRawParams = (url: string): Record<string, string | undefined> => {
  const [, query = ''] = url.split('?');
  return Object.fromEntries(query.split('&').map((piece) => piece.split('=').slice(0, 2)));
};

/** Rejects where a definition or a forced group makes no sense. */
export const assignGroups = async (
  definitions: readonly ExperimentDefinition[],
  url: string,
): Promise<ExperimentAssignment> => {
  const seedIdentity = await getSeedIdentity();
  const groups = new Map<string, string>();
  for (const definition of definitions) {
    const group = pickGroup(definition, seedIdentity);
    if (group) groups.set(definition.name, group);
  }
  const forced = getForcedGroups({ isAssigned: (name) => groups.has(name), params: getRawParams(url) });
  for (const [name, group] of Object.entries(forced)) groups.set(name, group);
  return Object.fromEntries([...groups].map(([name, group]) => [name, { group }]));
};
