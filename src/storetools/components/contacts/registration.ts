import { CustomerSource } from '@/contract/customers';
import { screenNames } from '@/contract/names/screenNames';
import type { SukiRecord } from '@/contract/records/customer';
import { appEventChannels, emitAppEvent } from '@/core/events';
import { navigate } from '@/core/navigation';
import { dispatch } from '@/core/state/store';
import { refusalOf } from '@/services/requests/requestFailure';
import { SignInLost } from '@/services/requests/runSignedIn';
import { handleSukiRegistration } from '@/storetools/requests/customers/sukiList';
import { setShowSukiAddedToast } from '@/storetools/state/sukiToastSlice';
import { Toast } from '@/ui/overlays/Toast';

/** A customer who isn't in the book yet. */
export interface PendingCustomer {
  /** The number as the owner typed it, because the service expects it in this form. */
  phone_number: string;
  first_name: string;
  last_name: string;
  /** The list where the owner started to add the customer: one of `CustomerSource`. */
  source?: string;
}

export interface Registered {
  response: Partial<SukiRecord>;
}

/** Adds a new customer to the book, and goes back to the list where the owner started to add the customer. */
export const finishRegistration = (
  suki: Partial<SukiRecord>,
  source: string | undefined,
  tellInFront: (tell: () => void) => void,
  sukiCount = 0,
) => {
  handleSukiRegistration(suki, sukiCount);
  tellInFront(() => {
    dispatch(setShowSukiAddedToast(true));
    navigate(source === CustomerSource.CREDIT ? 'SukiCredit' : 'SukiCustomers', {
      fromScreen: screenNames.AddSukiCustomerActivity,
    });
  });
};

/**
 * Tells the owner why a registration has failed: the service's reason, or `noAnswer`. The customer may have been added
 * anyway, so this loads the list of customers again.
 */
export const tellRegistrationFailure = (error: unknown, noAnswer: string, refuse: (reason: string) => void) => {
  if (error instanceof SignInLost) return;
  emitAppEvent(appEventChannels.ON_REFRESH_GET_SUKI_LIST);
  const reason = refusalOf(error);
  if (reason === undefined) Toast({ message: noAnswer, isShort: false });
  else refuse(reason);
};
