import { envConfig } from '@/core/settings/envConfig';
import { toFailure } from '@/services/requests/requestFailure';
import { initiateAPI } from './initiateAPI';
import type { RestBody } from './sendRest';

interface SignUpRequest<Data> {
  path: string;
  params?: object;
  successCallback?: (answer: RestBody<Data>) => void;
  failCallback?: (failure: { error: string }) => void;
}

/** A GET on the sign-up service, which needs no sign-in. */
export const getRequestSignUp = async <Data = unknown>(request: SignUpRequest<Data>) => {
  const { path, params, successCallback, failCallback } = request;
  if (!path) return;
  try {
    const baseURL = envConfig.SIGNUP_TESTING_ZT;
    const { data } = await initiateAPI<Data>({ baseURL, path, params, isSignedIn: false });
    successCallback?.(data);
  } catch (error) {
    failCallback?.({ error: toFailure(error).message });
  }
};
