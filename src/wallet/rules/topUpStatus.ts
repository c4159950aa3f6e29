import { TOP_UP_STATUS } from '@/contract/topUps';
import { appStrings } from '@/core/appStrings';
import { UNPLANNED_TOPUP } from '@/core/appTexts/topUps';
import { toShortDate } from '@/core/values/dates';
import { getFormattedPesos } from '@/core/values/money';
import type { Palette } from '@/ui/theme/palette';
import { topUpTexts as texts } from '@/wallet/topUpTexts';
import { BANK_ACCOUNT_ICON_NAMES } from './bankStates';

const { SUCCESS, PENDING, ERROR } = BANK_ACCOUNT_ICON_NAMES;

/** The top part of a result screen. */
export interface StatusCard {
  color?: string;
  icon: keyof typeof BANK_ACCOUNT_ICON_NAMES;
  header: string;
  description: string;
}

/** The status that the result's screen shows for each end of an online top-up. A failure has a screen of its own. */
export const statusOfEnd = {
  success: TOP_UP_STATUS.SUCCESS,
  processing: TOP_UP_STATUS.PROCESSING,
  notKnown: TOP_UP_STATUS.NOT_KNOWN,
} as const;

/** The result of an online top-up, for the top of its screen. */
export const getTopUpStatusData = (status: string, theme: Palette): StatusCard | undefined => {
  const cards: Readonly<Record<string, StatusCard>> = {
    [TOP_UP_STATUS.SUCCESS]: {
      color: theme.accentBG,
      icon: SUCCESS,
      header: texts.TOP_UP_SUCCESSFUL,
      description: texts.ANG_BAGONG_TOKARA_BALANCE,
    },
    [TOP_UP_STATUS.PENDING]: {
      icon: PENDING,
      header: texts.TOP_UP_PENDING,
      description: texts.GET_NOTIFICATION_WHEN_PAYMENT_TRANSFERRED,
    },
    [TOP_UP_STATUS.PROCESSING]: {
      icon: PENDING,
      header: texts.TOP_UP_PROCESSING,
      description: texts.GET_NOTIFICATION_WHEN_PAYMENT_HAS_BEEN_TRANSFERRED,
    },
    [TOP_UP_STATUS.NOT_KNOWN]: {
      icon: PENDING,
      header: appStrings.NOT_SURE_YET,
      description: texts.GET_NOTIFICATION_WHEN_PAYMENT_HAS_BEEN_TRANSFERRED,
    },
  };
  return cards[status];
};

interface RiderRequest {
  status: string;
  /** True if the owner has changed an earlier request. */
  isUpdate?: boolean;
  amount?: number | string;
  date?: string;
  appTheme: Palette;
  isNewFlow?: boolean;
}

const { REQUESTED, FAILED_UPDATE, CANCEL_SUCCESS, CANCEL_ERROR } = UNPLANNED_TOPUP.UNPLANNED_TOPUP_STATUS;

/** The top part of the screen that shows the result of a request for a rider. */
export const getUnplannedTopUpStatusData = ({
  status,
  isUpdate = false,
  amount = 0,
  date,
  appTheme,
  isNewFlow = false,
}: RiderRequest): StatusCard => {
  if (!isNewFlow)
    return {
      color: appTheme.warningBG,
      icon: PENDING,
      header: texts.TOKARA_TOP_UP_PENDING,
      description: texts.GIVE_CASH_AGENT_TO_TOP_UP_TOKARA,
    };
  const cards: Readonly<Record<string, StatusCard>> = {
    [REQUESTED]: {
      icon: SUCCESS,
      header: isUpdate ? texts.TOP_UP_REQUEST_UPDATED : texts.TOP_UP_REQUEST_PLACED,
      description: texts.GIVE_CASH_TO_AGENT_TO_TOP_UP,
    },
    [FAILED_UPDATE]: {
      icon: ERROR,
      header: texts.TOP_UP_CANNOT_BE_CHANGED_WITHIN_APP,
      description: texts.TELL_SHIPPER_IF_WANT_TO_CHANGE_REQUEST,
    },
    [CANCEL_SUCCESS]: {
      icon: SUCCESS,
      header: texts.TOP_UP_REQUEST_CANCELLED,
      description: texts.REQUEST_HAS_BEEN_CANCELLED(getFormattedPesos(amount), toShortDate(date)),
    },
    [CANCEL_ERROR]: {
      icon: ERROR,
      header: texts.NOT_POSSIBLE_TO_CANCEL_REQUEST_WITHIN_APP,
      description: texts.TELL_SHIPPER_WHEN_WANT_TO_CANCEL_REQUEST,
    },
  };
  const failed = {
    icon: ERROR,
    header: texts.TOP_UP_REQUEST_FAILED,
    description: texts.YOUR_TOP_UP_REQUEST_WAS_UNSUCCESSFUL,
  };
  return { ...(cards[status] ?? failed), color: appTheme.surface };
};
