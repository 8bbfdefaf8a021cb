import { buildWeb } from './lib/buildWeb.ts';
import { fail } from './lib/fail.ts';

const build = buildWeb();
if ('error' in build) fail(`${build.error}\nThe browser version can't be built: see above.`);
console.log(build.built ? build.output : 'The browser version is up to date.');
