import { envConfig } from '@/core/settings/envConfig';
import { isEmpty } from '@/core/values/isEmpty';
import { recordError } from '@/platform/vendors/crashReports';
import { type RequestFailure, refusalOf } from '@/services/requests/requestFailure';
import { type APIRequest, initiateAPI } from './initiateAPI';
import type { RestBody } from './sendRest';

interface NoAuthPostRequest<Data> {
  baseURL: APIRequest['baseURL'];
  path: string;
  data?: object | string;
  isUrlEncoded?: boolean;
  contentType?: string;
  successCallback?: (answer: RestBody<Data>, status: number) => void;
  /** `refusal` is the answer's body, if the service has refused the request by its HTTP status. */
  failCallback?: (failure: { error: string; refusal?: RestBody<Data> }) => void;
}

/** A POST that carries no sign-in. Any answer with a success status counts as a success. */
export const noAuthPostRequest = async <Data = unknown>(request: NoAuthPostRequest<Data>) => {
  const { successCallback, failCallback, data: params, ...post } = request;
  if (!post.path) return;
  const answer = await initiateAPI<Data>({ ...post, params, requestType: 'POST', isSignedIn: false }).catch(
    (failure: RequestFailure) => {
      const error = failure.message || envConfig.DEFAULT_ERROR_MESSAGE;
      const body = refusalOf(failure) !== undefined && failure.networkError?.result;
      const refusal = isEmpty(body)
        ? undefined
        : ({ ...body, ok: true, success: false, message: error } as RestBody<Data>);
      failCallback?.({ error, refusal });
    },
  );
  if (!answer) return;
  try {
    successCallback?.(answer.data, answer.status);
  } catch (error) {
    // The callback has failed, but the service has done its work. So don't call `failCallback`.
    recordError(error);
  }
};
