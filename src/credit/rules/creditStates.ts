import { LedraServiceTypeIds } from '@/contract/credit';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { CreditService } from '@/contract/records/credit';
import { appStrings } from '@/core/appStrings';
import { keyValueStore } from '@/core/keyValueStore';
import { isBrivo } from '@/core/settings/editions';
import { getFormattedAmount } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { toBoolean } from '@/core/values/typeTests';
import { lineTexts as texts } from '@/credit/lineTexts';
import { texts as creditTexts } from '@/credit/texts';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import type { Palette } from '@/ui/theme/palette';
import { getStoreCreditDetails, isBlockedForNow } from './creditStanding';

const { SERVICE_TYPE_VUDARUR, SERVICE_TYPE_DURIDU, SERVICE_TYPE_CASHLOAN, SERVICE_TYPE_BUSINESS_LOAN } =
  LedraServiceTypeIds;

export const REVOLVING_LINES_STATE = {
  NOT_AVAILABLE: 'NOT_AVAILABLE',
  DEACTIVATED: 'DEACTIVATED',
  NOT_ENABLED: 'NOT_ENABLED',
  TEMPORARILY_LOCKED: 'TEMPORARILY_LOCKED',
  ENABLED_NOT_ACTIVATED: 'ENABLED_NOT_ACTIVATED',
  ENABLED_ACTIVATED: 'ENABLED_ACTIVATED',
} as const;
export type CreditLineState = keyof typeof REVOLVING_LINES_STATE;

const { NOT_AVAILABLE, DEACTIVATED, NOT_ENABLED, TEMPORARILY_LOCKED, ENABLED_NOT_ACTIVATED, ENABLED_ACTIVATED } =
  REVOLVING_LINES_STATE;

const is = (state: CreditLineState) => (status?: string) => status === state;
export const isCreditNotAvailable = is(NOT_AVAILABLE);
export const isCreditDeactivated = is(DEACTIVATED);
export const isCreditNotEnabled = is(NOT_ENABLED);
export const isCreditLocked = is(TEMPORARILY_LOCKED);
export const isCreditNotActivated = is(ENABLED_NOT_ACTIVATED);

/** True if the store has lost its credit for good. */
export const isPermanentlyBlocked = (kyc: unknown) => kyc === -1;

const excludedCreditLineForBrivo: readonly string[] = [SERVICE_TYPE_CASHLOAN];

export const getCreditStatus = (isEnabled: boolean, serviceTypeId: string, maxLimit: number): CreditLineState => {
  const details = getStoreCreditDetails();
  const { is_kyc_done = 0 } = details;
  const isExcluded = isBrivo() && excludedCreditLineForBrivo.includes(serviceTypeId);
  if (isExcluded || serviceTypeId === SERVICE_TYPE_BUSINESS_LOAN) return NOT_AVAILABLE;
  if (is_kyc_done <= 0) return isPermanentlyBlocked(is_kyc_done) ? DEACTIVATED : NOT_ENABLED;
  if (isBlockedForNow(details)) return TEMPORARILY_LOCKED;
  if (!isEnabled || maxLimit <= 0) return NOT_ENABLED;
  return keyValueStore.getBoolean(storageKeys.LEDRA_ON_BOARDING) ? ENABLED_ACTIVATED : ENABLED_NOT_ACTIVATED;
};

export interface CreditState {
  /** One of `LedraServiceTypeIds`. */
  serviceTypeId: string;
  availableLimit: number;
  maxLimit: number;
  status: CreditLineState;
}

export const getCreditState = ({
  service_group_id,
  available_limit,
  max_limit,
  is_enabled = 0,
}: Partial<CreditService>): CreditState => {
  const serviceTypeId = String(service_group_id);
  const maxLimit = getFormattedAmount(toNumber(max_limit));
  return {
    serviceTypeId,
    availableLimit: getFormattedAmount(toNumber(available_limit)),
    maxLimit,
    status: getCreditStatus(toBoolean(is_enabled), serviceTypeId, maxLimit),
  };
};

/** The state of each credit line for a store without credit. */
export const getInitialCreditState = () =>
  Object.values(LedraServiceTypeIds).map((id) => getCreditState({ service_group_id: Number(id) }));

/** The credit lines in two sections: the lines that the store has, and the lines that it could get. */
export const getCreditSectionList = (lines: readonly CreditState[]) => {
  const others = lines.filter(({ status }) => isCreditNotEnabled(status));
  const own = lines.filter(({ status }) => !isCreditNotEnabled(status) && !isCreditNotAvailable(status));
  const titleOfOthers = others.length ? texts.WHAT_ELSE_DO_YOU_NEED_CREDIT_FOR : '';
  return [
    { title: '', data: own },
    { title: own.length ? titleOfOthers : texts.WHAT_DO_YOU_NEED_CREDIT_FOR, data: others },
  ];
};

interface StateWords {
  header?: { label?: string; amount?: string; subLabel?: string };
  footer?: { label?: string };
  button?: { label?: string; eventName?: string };
}

/** The texts and colours for the card of a credit line. */
export interface CreditLineLook extends StateWords, Partial<Pick<CreditState, 'availableLimit' | 'maxLimit'>> {
  color?: string;
  accentColor?: string;
  image?: string;
  icon?: string;
  /** The name of the credit line, such as "Ledra Vudarur". */
  type?: string;
}

/** The highest limit that a store can get for each credit line, in pesos. */
export const UP_TO_AMOUNT: Readonly<Record<string, string>> = {
  [SERVICE_TYPE_VUDARUR]: '100,000',
  [SERVICE_TYPE_DURIDU]: '100,000',
  [SERVICE_TYPE_CASHLOAN]: '20,000',
  [SERVICE_TYPE_BUSINESS_LOAN]: '50,000',
};

type LineWords = Readonly<Record<string, StateWords>>;
const lines = Object.values(LedraServiceTypeIds);
const forEach = (words: StateWords): LineWords => Object.fromEntries(lines.map((id) => [id, words]));

const offer = (id: string, label: string, subLabel: string): StateWords => ({
  header: { label, amount: UP_TO_AMOUNT[id], subLabel },
  button: { label: appStrings.LEARN_MORE, eventName: ButtonNames.LEARN_MORE_LD_VUDARUR },
});

/** The texts on the card of each credit line, in each state. */
export const REVOLVING_LINES_STATE_CONFIG: Readonly<Partial<Record<CreditLineState, LineWords>>> = {
  NOT_ENABLED: {
    [SERVICE_TYPE_VUDARUR]: offer(SERVICE_TYPE_VUDARUR, texts.STOCK_NOW_PAY_LATER, texts.FOR_STOCK_FROM),
    [SERVICE_TYPE_DURIDU]: offer(SERVICE_TYPE_DURIDU, texts.LOAD_NOW_PAY_LATER, texts.FOR_LOAD_AND_BILLS),
    [SERVICE_TYPE_CASHLOAN]: offer(SERVICE_TYPE_CASHLOAN, texts.CASH_FOR_SUPPLIERS, texts.FOR_ANY_SUPPLIER),
    [SERVICE_TYPE_BUSINESS_LOAN]: offer(SERVICE_TYPE_BUSINESS_LOAN, texts.BRIVO_BUSINESS_LOAN, texts.FOR_ANY_SUPPLIER),
  },
  ENABLED_NOT_ACTIVATED: forEach({
    footer: { label: texts.READY_FOR_YOU },
    button: { label: texts.ACTIVATE, eventName: ButtonNames.ACTIVATE_LEDRA },
  }),
  ENABLED_ACTIVATED: forEach({ button: { label: texts.USE } }),
  TEMPORARILY_LOCKED: forEach({
    header: { subLabel: creditTexts.LOCKED_FOR_NOW },
    footer: { label: texts.PAY_YOUR_BILL_TO_UNLOCK },
    button: { label: texts.SEE_BILLS, eventName: ButtonNames.VIEW_CREDIT_BILLS },
  }),
  DEACTIVATED: forEach({ header: { subLabel: texts.DEACTIVATED }, footer: { label: texts.CALL_US } }),
};

/** Despite its name, this is true if the credit line has an illustration instead of an icon. */
export const isUsingGenericIcon = (serviceTypeId: string) =>
  serviceTypeId === SERVICE_TYPE_VUDARUR || serviceTypeId === SERVICE_TYPE_DURIDU;

export const getCreditStyleConfig = (serviceTypeId: string, theme: Palette): CreditLineLook | undefined => {
  const looks: Readonly<Record<string, CreditLineLook>> = {
    [SERVICE_TYPE_VUDARUR]: {
      color: theme.primaryBGColor,
      image: illustrationNames.VUDARUR,
      icon: illustrationNames.LEDRA_ICON,
      type: texts.LEDRA_VUDARUR,
      accentColor: theme.primaryBG2Color,
    },
    [SERVICE_TYPE_DURIDU]: {
      color: theme.toolTipBGColor,
      image: illustrationNames.LOAD_AND_BILLS,
      icon: illustrationNames.LEDRA_ICON,
      type: texts.LEDRA_KALYO_PLUS,
      accentColor: theme.accentBG,
    },
    [SERVICE_TYPE_CASHLOAN]: {
      color: theme.positiveDark,
      image: illustrationNames.CASH,
      icon: iconNames.MONEY_BILL_WAVE,
      type: texts.RIMBO_HEADER,
      accentColor: theme.accentBG,
    },
    [SERVICE_TYPE_BUSINESS_LOAN]: {
      color: theme.azure,
      image: illustrationNames.STORE,
      icon: iconNames.STORE,
      type: texts.BRIVO_BUSINESS_LOAN,
      accentColor: theme.clearBlue,
    },
  };
  return looks[serviceTypeId];
};
