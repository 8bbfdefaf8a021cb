/** Answers that are part of the app's normal life and not worth a report. */
export const logsBlacklist: readonly number[] = [401, 402, 403, 404, 422];
