import type { ReactNativeOptions } from '@sentry/react-native';

export const startCrashReports = async (options: ReactNativeOptions) => {
  const { init } = await import('@sentry/react-native');
  init(options);
};

/** Does nothing until crash reporting has been started. */
export const sendReport = async (error: unknown) => {
  const { captureException } = await import('@sentry/react-native');
  captureException(error);
};
