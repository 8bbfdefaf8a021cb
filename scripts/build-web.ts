/*
 * Builds the browser version where needed and says whether it is new.
 */
import { buildWeb } from './lib/buildWeb.ts';

const { isNew } = buildWeb();
console.log(isNew ? 'The browser version is built.' : 'The browser version is up to date.');
