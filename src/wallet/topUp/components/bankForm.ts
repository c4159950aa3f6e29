import { getCurrentTime } from '@/analytics/timing';
import type { TopUpOption } from '@/contract/records/topUp';
import { TOPUP_CATEGORIES } from '@/contract/topUps';
import { appStrings } from '@/core/appStrings';
import type { Screens } from '@/core/routes';
import { topUpTexts as texts } from '@/wallet/topUpTexts';

/** The parameters of the form for a top-up through a bank's own page, without a linked account. */
export const bankForm = (option: TopUpOption): Screens['TopUp'] => {
  const isOneTimeOption = option.category_id === TOPUP_CATEGORIES.ONE_TIME_PAYMENT;
  return {
    headerText: appStrings.TOP_UP,
    provider: option,
    bankInfo: option,
    extraPaymentSummaryData: { showDate: true, showTopUpAmount: false },
    buttonText: texts.TOP_UP_WITH(option.heading),
    buttonCaption: texts.YOU_WILL_BE_DIRECTED_TO(option.heading),
    errorColor: isOneTimeOption ? 'negativeLightText' : undefined,
    showDecimal: true,
    customHeader: isOneTimeOption,
    isOneTimeOption,
    ttiTimeStart: getCurrentTime(),
  };
};
