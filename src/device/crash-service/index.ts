import { createCrashService } from './createCrashService';

/** Reading the kit's code takes a noticeable part of a cold start, so it waits until the first screen stands. */
const firstScreen = () => new Promise<unknown>((resolve) => requestIdleCallback(resolve, { timeout: 5000 }));

/** Addresses carry login codes in their queries. */
const withoutQuery = (value: unknown) => (typeof value === 'string' ? value.replace(/[?#].*$/s, '') : value);

export const crashService = createCrashService(async ({ beforeSend, denyUrls, ignoreErrors, ...options }) => {
  await firstScreen();
  const Sentry = await import('@sentry/react-native');
  Sentry.init({
    ...options,
    denyUrls: [...(denyUrls ?? [])],
    ignoreErrors: [...ignoreErrors],
    beforeSend: (event, hint) => beforeSend({ ...event }, hint.originalException) as typeof event | null,
    beforeBreadcrumb: (breadcrumb) => {
      // The console may have printed anything.
      if (breadcrumb.category === 'console') return null;
      const data = { ...breadcrumb.data };
      for (const name of ['url', 'from', 'to']) if (name in data) data[name] = withoutQuery(data[name]);
      return { ...breadcrumb, data };
    },
    // Only what the app reports goes out.
    enableAppHangTracking: false,
    enableAutoPerformanceTracing: false,
    enableAutoSessionTracking: false,
    enableNativeCrashHandling: false,
    enableWatchdogTerminationTracking: false,
    // Deep enough for a state snapshot.
    normalizeDepth: 8,
  });
  return {
    capture: ({ error, extra, fingerprint, level, tags }) => {
      Sentry.captureException(error, {
        ...(extra && { extra }),
        ...(fingerprint && { fingerprint: [...fingerprint] }),
        ...(level && { level }),
        ...(tags && { tags }),
      });
    },
    setTag: Sentry.setTag,
    setUser: Sentry.setUser,
  };
});
