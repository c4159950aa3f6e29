import { ttiComponentNames } from '@/analytics/timingNames';
import { appStrings } from '@/core/appStrings';
import { bankTexts as texts } from '@/wallet/banks/texts';
import { BANK_STATES } from '@/wallet/rules/bankStates';
import { walletTestIds } from '@/wallet/testIds';

/** The result screen after linking a bank account, or after a top-up through the bank's page. */
interface BankResult {
  screenName: string;
  header: string;
  content: string;
  primaryText: string;
  secondaryText?: string;
  showArrow?: boolean;
  category: string;
  primaryButtonId?: string;
  componentName?: string;
}

interface Ended {
  type?: string;
  bankName?: string;
  isPayment?: boolean;
  reason?: string;
}

export const getBankResult = ({ type = '', bankName = '', isPayment = false, reason }: Ended): BankResult => {
  switch (type) {
    case BANK_STATES.LINKING_SUCCESS:
      return {
        screenName: 'BankLinkingSuccess',
        header: texts.LINKED(bankName),
        content: isPayment ? texts.LINKED_FOR_PAYMENT : texts.LINKED_FOR_TOP_UP,
        primaryText: isPayment ? texts.PAY_BILL : texts.TOP_UP_NOW,
        showArrow: !isPayment,
        category: 'successful',
        primaryButtonId: walletTestIds.BUTTONS.XENDIT_LINKED_BANK_SUCCESS,
        componentName: ttiComponentNames.LINK_BANK_ACCOUNT.ACCOUNT_LINKING_SUCCESS,
      };
    case BANK_STATES.LINKING_FAILURE:
      return {
        screenName: 'BankLinkingFailure',
        header: texts.NOT_LINKED,
        content: texts.NOT_LINKED_CONTENT,
        primaryText: appStrings.TRY_AGAIN,
        category: 'failed',
      };
    case BANK_STATES.LINKING_UNAVAILABLE:
      return {
        screenName: 'BankLinkingUnavailable',
        header: texts.CANT_LINK,
        content: isPayment ? texts.CANT_LINK_CONTENT : texts.BANK_LINKING_UNAVAILABLE_CONTENT,
        primaryText: appStrings.OK,
        category: 'unavailable',
      };
    case BANK_STATES.TOPUP_FALIURE:
      return {
        screenName: 'BankTopUpFailure',
        header: texts.TOP_UP_FAILED,
        content: texts.TOP_UP_FAILED_CONTENT,
        primaryText: appStrings.TRY_AGAIN,
        secondaryText: texts.OTHER_WAYS,
        category: 'failed',
      };
    case BANK_STATES.CANCELLED:
      return {
        screenName: 'BankTopUpCancelled',
        header: texts.TOP_UP_CANCELLED,
        content: texts.TOP_UP_CANCELLED_CONTENT,
        primaryText: appStrings.TRY_AGAIN,
        category: 'cancelled',
      };
    case BANK_STATES.UNLINK_FAILURE:
      return {
        screenName: 'BankAccountUnlinkFailure',
        header: texts.NOT_UNLINKED,
        content: reason || texts.NOT_UNLINKED_CONTENT,
        primaryText: appStrings.OK,
        category: 'failed',
      };
    default:
      return {
        screenName: 'BankServiceUnavailable',
        header: texts.FAILED_TO_CONNECT(bankName),
        content: texts.BANK_SERVICE_UNAVAILABLE_CONTENT,
        primaryText: appStrings.OK,
        category: 'service-unavailable',
        componentName: ttiComponentNames.LINK_BANK_ACCOUNT.BANK_SERVICE_UNAVAILABLE,
      };
  }
};

interface Opener {
  type?: string;
  isPayment?: boolean;
  isOneTimeOption?: boolean;
  fromTopUpOptions?: boolean;
}

type WayOn = 'back' | 'topUpMethods' | 'topUpMethodsInstead' | 'payment' | 'bankList';

const { LINKING_SUCCESS, LINKING_FAILURE, LINKING_UNAVAILABLE, SERVICE_UNAVAILABLE, TOPUP_FALIURE, CANCELLED } =
  BANK_STATES;
const linkingEnds: readonly string[] = [LINKING_SUCCESS, LINKING_FAILURE, LINKING_UNAVAILABLE, SERVICE_UNAVAILABLE];

/** True if the owner was linking the account to make a payment. */
const isForPayment = ({ type = '', isPayment }: Opener) => isPayment === true && linkingEnds.includes(type);

/**
 * The screen that a button of the result screen opens. It depends on the result, and on the screen where the owner
 * started.
 */
export const screenAfterBank = (opener: Opener, isPrimary: boolean): WayOn => {
  const { type, isOneTimeOption, fromTopUpOptions } = opener;
  if (type === TOPUP_FALIURE) return isPrimary ? 'back' : 'topUpMethods';
  if (isPrimary && isForPayment(opener)) return 'payment';
  if (isPrimary && isOneTimeOption && type === CANCELLED) return 'back';
  return fromTopUpOptions && type === LINKING_SUCCESS ? 'topUpMethodsInstead' : 'bankList';
};
