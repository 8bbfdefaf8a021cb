/** The picture that covers the app until it can draw. */
export type SplashScreen = { hide(): void };
