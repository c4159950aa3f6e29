import { refusalOf } from '@/services/requests/requestFailure';

/** For questions that some services refuse if there is nothing to tell. Other failures are thrown. */
export const noneIfRefused = (failure: unknown) => {
  if (refusalOf(failure) === undefined) throw failure;
  return undefined;
};
