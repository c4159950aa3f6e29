export interface CrashReport {
  error: unknown;
  /** The last steps before it. */
  lines: readonly string[];
  attributes: Readonly<Record<string, string>>;
}

const keptLines = 50;
const lines: string[] = [];
const attributes: Record<string, string> = {};

/** Until a service is connected, a development build shows its reports. */
let send = ({ error, lines }: CrashReport) => {
  if (process.env.NODE_ENV === 'development') console.warn(error, lines.at(-1) ?? '');
};

export const connectCrashReports = (service: (report: CrashReport) => void) => {
  send = service;
};

export const log = (line: string) => {
  lines.push(line);
  if (lines.length > keptLines) lines.shift();
};

export const setCrashAttribute = (name: string, value: string) => {
  attributes[name] = value;
};

/** Reports a failure that the user isn't shown. Never throws, so that handlers of failures can call it. */
export const recordError = (error: unknown) => {
  try {
    send({ error, lines: [...lines], attributes: { ...attributes } });
  } catch {
    // A report that can't be sent must not become a failure of its own.
  }
};
