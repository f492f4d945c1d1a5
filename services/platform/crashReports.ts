import type { ReactNativeOptions } from '@sentry/react-native';

export const startCrashReports = async (options: ReactNativeOptions) => {
  const { init } = await import('@sentry/react-native');
  // The iPhone's own SDK would note every request again, query included, and send that with native crashes.
  const nativeOptions = { ...options, enableNetworkBreadcrumbs: false };
  init(nativeOptions);
};

/** Does nothing until crash reporting has been started. */
export const sendReport = async (error: unknown) => {
  const { captureException } = await import('@sentry/react-native');
  captureException(error);
};
