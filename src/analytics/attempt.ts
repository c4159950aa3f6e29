import { recordError } from '@/platform/vendors/crashReports';

/** Runs `work`, and reports an error instead of throwing it. Returns false if there was an error. */
export const attempt = (work: () => void) => {
  try {
    work();
    return true;
  } catch (error) {
    recordError(error);
    return false;
  }
};
