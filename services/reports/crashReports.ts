import type { Breadcrumb, ErrorEvent } from '@sentry/react-native';
import { sendReport, startCrashReports } from '../platform/crashReports';
import { settings } from '../settings';

/** Not worth a report: refused permissions, lost connections, refused requests, and push servers out of reach. */
const EXPECTED = /permissions|Network|Request|[Ff]etching (the|Expo) token/;

const SECRET_FIELD = /authorization|cookie|password|token|query/i;
const QUERY = /\?\S*=\S*/g;

/** Strips the query from URLs: some carry a password. */
const withoutSecrets = <Part>(part: Part): Part =>
  JSON.parse(
    JSON.stringify(part, (name, value) => {
      if (SECRET_FIELD.test(name)) return undefined;
      return typeof value === 'string' ? value.replace(QUERY, '') : value;
    }),
  );

/** Filters and cleans a report before it is sent; null drops it. */
export const beforeSend = ({ sdkProcessingMetadata, ...event }: ErrorEvent, hint: { originalException?: unknown }) => {
  const { message } = (hint.originalException ?? {}) as { message?: unknown };
  return EXPECTED.test(String(message)) ? null : { ...withoutSecrets(event), sdkProcessingMetadata };
};

/** Native crashes send the breadcrumbs without going through `beforeSend`, so they are cleaned here. */
const beforeBreadcrumb = (breadcrumb: Breadcrumb) =>
  breadcrumb.type === 'http' ? withoutSecrets(breadcrumb) : breadcrumb;

export const initSentry = () =>
  startCrashReports({
    dsn: settings.SENTRY_DSN,
    environment: settings.SENTRY_ENV || (__DEV__ ? 'DEV' : 'PRODUCTION'),
    enabled: !__DEV__,
    beforeSend,
    beforeBreadcrumb,
  });

/** For a failure that the customer doesn't see. */
export const report = (error: unknown) => {
  // Only its text: a request's error also holds the server's answer.
  if (__DEV__) console.warn(String(error));
  void sendReport(error);
};
