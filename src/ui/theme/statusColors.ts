import type { Palette } from './palette';

/** The colour of each status of an activity. */
export const APP_STATUS_COLOR = (theme: Palette): Readonly<Record<string, string>> => ({
  SUCCESS: theme.positiveBase,
  SUCCESSFUL: theme.positiveBase,
  COMPLETED: theme.positiveBase,
  PROCESSING: theme.darkWarning,
  PENDING: theme.darkWarning,
  PROGRESS: theme.darkWarning,
  FAILED: theme.negativeBase,
  FAILURE: theme.negativeBase,
  CANCELLED: theme.lightBGLow,
});
