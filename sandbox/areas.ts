import { authorization } from './areas/authorization/authorization.ts';
import { configuration } from './areas/configuration.ts';
import { assets } from './areas/files/assets.ts';
import { uploads } from './areas/files/uploads.ts';
import { pages } from './areas/pages.ts';
import { passwords } from './areas/passwords.ts';
import { reachability } from './areas/reachability.ts';
import { session } from './areas/session.ts';
import { sinks } from './areas/sinks.ts';
import type { Area } from './http/Area.ts';

/**
 * Everything that the server answers. A new area is a module that exports its routes, an entry here and a row for each
 * endpoint in the test beside this file. The pages come last: they take every path that nobody else serves.
 */
export const areas: readonly Area[] = [
  authorization,
  passwords,
  session,
  reachability,
  configuration,
  uploads,
  assets,
  sinks,
  pages,
];
