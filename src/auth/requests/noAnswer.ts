import { appStrings } from '@/core/appStrings';
import { RequestFailure } from '@/services/requests/requestFailure';

/** For a request that did not leave the device, or came back without content: it can be sent again. */
export const noAnswer = new RequestFailure({
  networkError: { message: appStrings.SOMETHING_WENT_WRONG_PLEASE_TRY_AGAIN_LATER, headers: {} },
});
