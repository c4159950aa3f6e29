import { recordError } from '@/platform/vendors/crashReports';

/** Runs what must never stop its caller, and tells whether it went through. */
export const attempt = (work: () => void) => {
  try {
    work();
    return true;
  } catch (error) {
    recordError(error);
    return false;
  }
};
