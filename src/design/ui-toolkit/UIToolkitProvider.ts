/*
 * Builds the kit's provider from all that its translations module exports.
 */
import { createKitProvider } from '../shared/createKitProvider';
import * as translations from './translations';

export const UIToolkitProvider = createKitProvider(translations);
