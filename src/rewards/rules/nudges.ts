import type { ColorValue } from 'react-native';
import { MissionRewardTypes } from '@/contract/missions';
import type { Numeric } from '@/contract/records/values';
import { eServiceTypes } from '@/contract/settings';
import { TRANSACTION_STATUS } from '@/contract/transactions';
import { minWalletBalance } from '@/core/eServices/eServiceEnums';
import { dateFormats } from '@/core/values/dateFormats';
import { addTangoZulu, formatDate } from '@/core/values/dates';
import { isEmpty } from '@/core/values/isEmpty';
import { getFormattedPesos } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { nudgeTexts as texts } from '@/rewards/nudgeTexts';
import type { Palette } from '@/ui/theme/palette';
import { getRewardRebate } from './checklistMissions';
import type { Mission } from './missions';
import { isRebateMission } from './missionTests';

/** The part of a payment's result that proposes what the owner can do next. */
interface NudgeData {
  header: string;
  subHeader: string;
  showInsufficientWallet: boolean;
  showProgressBar: boolean;
  buttonText: string;
}

interface Ended {
  status?: string;
  isFromRiskAuth?: boolean;
}

interface AfterPayment extends Ended {
  /** Whole coins. */
  tokara: number;
  mission?: Partial<Mission>;
  recentlyCompletedMission?: Partial<Mission>;
  header: string;
}

const { SUCCESSFUL, PROCESSING } = TRANSACTION_STATUS;

/** The reward of a completed mission, in words. */
const rewardOf = ({ rewardType, rewardData, rewardName, targetPoints }: Partial<Mission>) => {
  const coins = isRebateMission(rewardType) && getRewardRebate({ ...rewardData, targetPoints });
  if (coins) return `${texts.YOU_GOT_AN_ADDITIONAL} ${getFormattedPesos(coins)} ${texts.CASH_BACK_MISSION}`;
  return rewardType === MissionRewardTypes.FMCG_PROMO || !rewardName
    ? texts.YOU_GOT_A_VOUCHER
    : texts.YOU_GOT(rewardName);
};

/**
 * Proposes the owner's next step after a payment. The warning about few coins comes first, because an owner without
 * coins can't sell anything.
 */
export const getEservNudgeData = (payment: AfterPayment): NudgeData => {
  const { tokara, mission = {}, recentlyCompletedMission: completed = {}, header, status, isFromRiskAuth } = payment;
  const nothing = { header, subHeader: '', showInsufficientWallet: false, showProgressBar: false, buttonText: '' };
  if (tokara <= minWalletBalance) {
    const words = { subHeader: texts.LOW_BALANCE_WARNING, buttonText: texts.TOP_UP_TO_KEEP_EARNING };
    return { ...nothing, ...words, showInsufficientWallet: true };
  }
  if (!isEmpty(completed)) {
    return { ...nothing, subHeader: rewardOf(completed), showProgressBar: true, buttonText: texts.SEE_OTHER_REWARDS };
  }
  if (!isEmpty(mission)) {
    const end = mission.dueDate
      ? `${texts.MORE_BY} ${formatDate(addTangoZulu(mission.dueDate), dateFormats.MMMDYYYY)}`
      : '';
    const subHeader = [mission.name, end].filter(Boolean).join(' ');
    return { ...nothing, subHeader, showProgressBar: true, buttonText: mission.buttonLabel ?? '' };
  }
  if (status !== PROCESSING || !isFromRiskAuth) return nothing;
  const words = { subHeader: texts.WAIT_FOR_TRANSACTION_STATUS, buttonText: texts.VIEW_KALYO_HISTORY };
  return { ...nothing, ...words, header: '' };
};

/** The earnings of the payment, in words. Empty if there are none. Each amount begins with "+". */
export const getEservNudgesHeader = ({
  discount,
  rebate,
  status,
  isFromRiskAuth,
}: Ended & { discount?: Numeric; rebate?: Numeric }): string => {
  const parts = [
    toNumber(rebate) > 0 && `+${getFormattedPesos(rebate)} ${texts.FROM_CASH_BACK}`,
    toNumber(discount) > 0 && `+${getFormattedPesos(discount)} ${texts.FROM_DISCOUNT}`,
  ].filter(Boolean);
  if (isFromRiskAuth || !parts.length) return '';
  return `${status === SUCCESSFUL ? texts.YOU_EARNED : texts.YOU_WILL_EARN} ${parts.join(` ${texts.AND} `)}!`;
};

const missionIcons: Readonly<Record<string, string>> = {
  TELCO_GMV: 'load_icon_v2',
  TELCO_COUNT: 'load_icon_v2',
  BILLS_GMV: 'billing_icon_v2',
  BILLS_COUNT: 'billing_icon_v2',
  WALLETS_GMV: 'e_wallet_v2',
  WALLETS_COUNT: 'e_wallet_v2',
  OA_ORDER_COUNT: 'shopping_icon_v2',
};
/** The icon of the service that a mission is about. */
export const getEservProgressBarIcon = (metric = ''): string | undefined => missionIcons[metric];

interface LedraEntry {
  hasOverDueAmount?: boolean;
  isEnabled?: boolean;
  showNotAvailable?: boolean;
  appTheme: Palette;
}
/** The text on the "pay later" card, and its colour. If the text is empty, the card shows the store's limit instead. */
export const getLedraHeaders = ({ hasOverDueAmount, isEnabled, showNotAvailable, appTheme }: LedraEntry) => {
  const header = (summartText: string, kalyoColor: ColorValue | '', isKalyoTextDisabled = false) => ({
    isKalyoTextDisabled,
    summartText,
    kalyoColor,
  });
  if (showNotAvailable) return header(texts.NOT_AVAILABLE_SMALL, appTheme.textMid, true);
  if (hasOverDueAmount) return header(texts.PAY_UNPAID_BILLS, appTheme.negativeText, true);
  return isEnabled ? header('', '') : header(texts.LOAD_NOW_PAY_LATER, appTheme.primaryBase);
};

const places: Readonly<Record<string, string>> = {
  [eServiceTypes.DB_TELCO]: 'TelcoGamingTxn',
  [eServiceTypes.DB_WALLETS]: 'EwalletTxn',
  [eServiceTypes.DB_BILLERS]: 'BillsPayTxn',
};

/** The back end uses this name for the banner on the e-services' first screen. */
export const ESERVICE_HOME_SCREEN = 'EservHomePageBanner';

/**
 * The name that the back end uses for this result of a payment, such as "BillsPayTxnSuccess". With this name, the app
 * finds a proposal for the owner's next step.
 */
export const getNextActionNudgeLocation = (
  eServiceType: string | undefined,
  status: string,
  isProcessed?: boolean,
): string | undefined => {
  const place = places[eServiceType ?? ''];
  if (!place) return;
  if (status === SUCCESSFUL) return `${place}Success`;
  if (status === PROCESSING) return `${place}${isProcessed ? 'Processed' : 'Processing'}`;
};

export const getTransactionStatusScreenColors = (status: string | undefined, theme: Palette) => {
  const isDone = status === SUCCESSFUL;
  const isWaiting = status === PROCESSING;
  return {
    textColor: isDone ? theme.positiveText : isWaiting ? theme.warningText : '',
    backgroundColor: isDone ? theme.positiveBG : isWaiting ? theme.warningBG : '',
    // White text is readable on these colours.
    gradientStartColor: isDone ? theme.accentDark : theme.darkWarning,
    gradientEndColor: isDone ? theme.accentBase : theme.darkWarning,
  };
};

interface ShownNudge extends Pick<NudgeData, 'showInsufficientWallet' | 'showProgressBar'> {
  useCase?: string;
  currentScreen?: string;
  missionCompleted?: boolean;
}

/** The event parameters for a nudge (a proposed next step), or nothing if there is no nudge. */
export const getEserviceNudgeEventParams = (nudge: ShownNudge) => {
  const { showInsufficientWallet, showProgressBar, useCase, currentScreen, missionCompleted } = nudge;
  const ofMission = missionCompleted ? 'COMPLETED_MISSION_NEXT_ACTION' : 'ONGOING_MISSION_NEXT_ACTION';
  const banner_name = showInsufficientWallet ? 'TOP_UP_NEXT_ACTION' : showProgressBar && ofMission;
  if (banner_name) return { banner_name, current_screen_name: currentScreen, use_case: useCase };
};
