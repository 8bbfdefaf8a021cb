/** Loads the app's typefaces under their names. Texts show in the system's face until then. */
export type Fonts = { load(): Promise<void> };
