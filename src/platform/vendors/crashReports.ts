import { analyticsServices } from './analyticsServices';

const { crashes } = analyticsServices;

/** Reports must not become failures of their own: handlers of failures call them. */
const quietly = (report: () => void) => {
  try {
    report();
  } catch {}
};

interface Failure {
  name?: string;
  message?: string;
  networkError?: { statusCode?: number };
}

/** What tells a failure apart. The rest of a failed request, headers and variables, may hold secrets. */
const describe = (error: unknown) => {
  const { name, message, networkError } = Object(error) as Failure;
  const details = [message ?? String(error), networkError?.statusCode].filter(Boolean).join(' · ');
  const report = new Error(details);
  report.name = name ?? 'Error';
  if (error instanceof Error) report.stack = error.stack;
  return report;
};

/** Reports a failure that the user isn't shown. */
export const recordError = (error: unknown) =>
  quietly(() => {
    if (process.env.NODE_ENV === 'development') console.warn(error);
    crashes.recordError(describe(error));
  });

/** Notes a step; the latest ones go with a report. */
export const log = (line: unknown) =>
  quietly(() => crashes.log(typeof line === 'string' ? line : describe(line).message));

/** Reports from now on tell the screen that they come from. */
export const tellScreen = (screenName: string) => quietly(() => crashes.setAttribute('screen', screenName));
