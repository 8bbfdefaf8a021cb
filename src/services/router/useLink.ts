import { useMemo } from 'react';
import { links } from '@/device/links';
import { useHistory } from './router';

const openOutside = async (url: string): Promise<void> => {
  try {
    if (await links.canOpen(url)) await links.open(url);
  } catch {
    // Nothing on the device opens it.
  }
};

type Link = { to: string; replace?: boolean; external?: boolean; targetBlank?: boolean };

/** The press of a link: to a path of the app, or to an address outside it. */
export const useLink = ({ to, replace = false, external = false, targetBlank = false }: Link) => {
  const history = useHistory();
  return useMemo(
    () => ({
      onPress: () => {
        if (external || targetBlank) void openOutside(to);
        else if (replace) history.replace(to);
        else history.push(to);
      },
    }),
    [external, history, replace, targetBlank, to],
  );
};
