/*
 * Answers "unavailable" to both questions, without asking the user.
 */
import type { PermissionStatus } from './types';

const unavailable = async (): Promise<PermissionStatus> => 'unavailable';

export const writeExternalStorage = { check: unavailable, request: unavailable };
