import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { LimitRequest } from '@/contract/records/credit';
import { STATUS_TYPES } from '@/contract/transactions';
import { appStrings } from '@/core/appStrings';
import { keyValueStore } from '@/core/keyValueStore';
import { serviceNow } from '@/core/serviceClock';
import { formatDate, getTimeFromDate } from '@/core/values/dates';
import { parseJSONArrayString, toJSONStringify } from '@/core/values/json';
import { limitTexts as texts } from '@/credit/limitTexts';
import { ledraScreenTestIds } from '@/credit/testIds';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';

export const requestCreditLimitConstants = { MAX_CREDIT_LIMIT_REQUEST: 999_999, STEP_AMOUNT: 500 } as const;

const key = storageKeys.REQUEST_CREDIT_LIMIT_COOLING_PERIOD_DATE;
type Line = Pick<LimitRequest, 'type' | 'type_id'>;

const requests = () => parseJSONArrayString<LimitRequest>(keyValueStore.get(key));
const save = (list: readonly LimitRequest[]) => keyValueStore.set(key, toJSONStringify(list));
const isOf = (line: Line) => (request: LimitRequest) =>
  request.type === line.type && String(request.type_id) === String(line.type_id);

/** Saves the date from which the store may ask again for a higher limit of this credit line. */
export const updateCoolingPeriodDate = (request: LimitRequest) => save([...requests(), request]);

/**
 * The date from which the store may ask again for a higher limit of this credit line. If the store may ask now, this
 * returns an empty text and removes the saved date.
 */
export const coolingPeriodEnd = (line: Line) => {
  const date = requests().find(isOf(line))?.next_allowed_date;
  if (!date) return '';
  if (getTimeFromDate(date) > serviceNow()) return date;
  save(requests().filter((request) => !isOf(line)(request)));
  return '';
};

const { REQUEST_CREDIT_LIMIT, PROCESSING_STATE, COOLING_PERIOD_STATE, FAILED_STATE } =
  ledraScreenTestIds.REQUEST_CREDIT_LIMIT;
const testID = (state: string) => `${REQUEST_CREDIT_LIMIT}-${state}`;

const { ProcessingRequest, FailedRequest, AlreadySubmitted } = screenNames.RequestCreditLine;

interface StateTexts {
  testID: string;
  screenName: string;
  /** True if the header has a close icon instead of a back arrow. */
  isClosed: boolean;
  icon: string;
  title: string;
  subTitle: string;
  boldSubTitle?: string;
  additionalDescription?: string;
  primaryBtn: string;
  tips?: { header: string; details: readonly string[] };
}

export const getRequestLimitStatusScreenTexts = (status: string, date = ''): StateTexts => {
  if (status === STATUS_TYPES.PROCESSING) {
    return {
      testID: testID(PROCESSING_STATE),
      screenName: ProcessingRequest,
      isClosed: true,
      icon: illustrationNames.PENDING,
      title: texts.PROCESSING_LEDRA_INCREASE_REQUEST,
      subTitle: texts.PROCESSING_LEDRA_INCREASE_REQUEST_SUBTITLE,
      boldSubTitle: texts.TWENTY_FOUR_HOURS,
      additionalDescription: texts.PROCESSING_LEDRA_INCREASE_REQUEST_DESCRIPTION,
      primaryBtn: appStrings.GO_BACK_SMALL,
    };
  }
  if (status === STATUS_TYPES.COOLING_PERIOD) {
    return {
      testID: testID(COOLING_PERIOD_STATE),
      screenName: AlreadySubmitted,
      isClosed: false,
      icon: illustrationNames.INFO,
      title: texts.COOLING_PERIOD_TITLE,
      subTitle: date && texts.COOLING_PERIOD_SUBTITLE,
      boldSubTitle: date && `\n${formatDate(date, 'MMMM DD, YYYY')}`,
      primaryBtn: appStrings.GO_BACK_SMALL,
      tips: {
        header: texts.TIPS_TO_APPROVE,
        details: [texts.USE_LEDRA_TIP, texts.USE_QRPH_TIP, texts.PAY_BILLS_ON_TIME],
      },
    };
  }
  return {
    testID: testID(FAILED_STATE),
    screenName: FailedRequest,
    isClosed: true,
    icon: illustrationNames.FAILED,
    title: texts.REQUEST_FAILED,
    subTitle: texts.REQUEST_FAILED_DESCRIPTION,
    primaryBtn: appStrings.TRY_AGAIN,
  };
};
