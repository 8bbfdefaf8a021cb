import { environment } from '@/services/configuration/configuration';

type Options = {
  isAssigned: (experimentName: string) => boolean;
  /** The parameters of an address. One named "experiment[NAME]" forces the group of that experiment. */
  params: Readonly<Record<string, string | undefined>>;
};

const getExperimentName = (param: string): string => {
  const name = /experiment\[([a-z\d-]+)\]/i.exec(param)?.[1];
  if (!name) throw new Error(`"${param}" names no experiment.`);
  return name;
};

/** The groups to put in place of assigned ones. Only an experiment that was assigned can be forced. */
export const getForcedGroups = ({ isAssigned, params }: Options): Record<string, string> => {
  const forced: Record<string, string> = {};
  for (const param of Object.keys(params).sort()) {
    const group = params[param];
    if (param.startsWith('experiment[') && group) forced[getExperimentName(param)] = group;
  }
  const entries = Object.entries(forced).sort(([a], [b]) => (a < b ? -1 : 1));
  return Object.fromEntries(
    entries.filter(([name]) => {
      if (isAssigned(name)) return true;
      if (!environment.production) {
        console.warn(`Ciao! Sorry but the experiment "${name}" is not handled by the client.`);
      }
      return false;
    }),
  );
};
