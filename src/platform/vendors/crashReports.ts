import { analyticsServices } from './analyticsServices';

const { crashes } = analyticsServices;

/** A report must never throw, because error handlers call it. */
const withoutThrowing = (report: () => void) => {
  try {
    report();
  } catch {}
};

interface Failure {
  name?: string;
  message?: string;
  networkError?: { statusCode?: number };
}

/** Keeps only what identifies a failure. The headers and variables of a failed request may hold secrets. */
const describe = (error: unknown) => {
  const { name, message, networkError } = Object(error) as Failure;
  const details = [message ?? String(error), networkError?.statusCode].filter(Boolean).join(' · ');
  const report = new Error(details);
  report.name = name ?? 'Error';
  if (error instanceof Error) report.stack = error.stack;
  return report;
};

/** Reports a failure without telling the user. */
export const recordError = (error: unknown) =>
  withoutThrowing(() => {
    if (process.env.NODE_ENV === 'development') console.warn(error);
    crashes.recordError(describe(error));
  });

/** Tells the service for crash reports what has just happened in the app. */
export const log = (line: unknown) =>
  withoutThrowing(() => crashes.log(typeof line === 'string' ? line : describe(line).message));

/** All later crash reports contain the name of this screen. */
export const nameScreenInReports = (screenName: string) =>
  withoutThrowing(() => crashes.setAttribute('screen', screenName));
