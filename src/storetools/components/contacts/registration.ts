import { CustomerSource } from '@/contract/customers';
import { screenNames } from '@/contract/names/screenNames';
import type { SukiRecord } from '@/contract/records/customer';
import { appEventChannels, emitAppEvent } from '@/core/events';
import { navigate } from '@/core/navigation';
import { dispatch } from '@/core/state/store';
import { answered, refusalOf } from '@/services/requests/requestFailure';
import { SignInLost } from '@/services/requests/runSignedIn';
import { handleSukiRegistration } from '@/storetools/requests/customers/sukiList';
import { setShowSukiAddedToast } from '@/storetools/state/sukiToastSlice';
import { Toast } from '@/ui/overlays/Toast';

/** A customer who isn't in the book yet. */
export interface PendingCustomer {
  /** As it was typed: the service knows it so. */
  phone_number: string;
  first_name: string;
  last_name: string;
  /** The list that it was begun from. */
  source?: string;
}

export interface Registered {
  response: Partial<SukiRecord>;
}

/** Takes up a new customer, and goes back to the list in which the owner wanted them. */
export const finishRegistration = (
  suki: Partial<SukiRecord>,
  source: string | undefined,
  tellInFront: (tell: () => void) => void,
  sukiCount = 0,
) => {
  // Without an id, the next list from the service would bring them a second time.
  handleSukiRegistration({ ...suki, id: answered(suki.id || null) }, sukiCount);
  tellInFront(() => {
    dispatch(setShowSukiAddedToast(true));
    navigate(source === CustomerSource.CREDIT ? 'SukiCredit' : 'SukiCustomers', {
      fromScreen: screenNames.AddSukiCustomerActivity,
    });
  });
};

/**
 * Sorts what has gone wrong: a refusal has the service's words, anything else may have been done all the same. Either
 * way the customer may stand in the book by now, so it is asked for anew.
 */
export const tellRegistrationFailure = (error: unknown, noAnswer: string, refuse: (reason: string) => void) => {
  if (error instanceof SignInLost) return;
  emitAppEvent(appEventChannels.ON_REFRESH_GET_SUKI_LIST);
  const reason = refusalOf(error);
  if (reason === undefined) Toast({ message: noAnswer, isShort: false });
  else refuse(reason);
};
