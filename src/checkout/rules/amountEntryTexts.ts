import { paymentTexts as texts } from '@/checkout/paymentTexts';
import { appStrings } from '@/core/appStrings';
import { LEDRA_REBRANDING } from '@/core/productNames';
import { isEmpty } from '@/core/values/isEmpty';
import { getLedraSubTitle } from './payment/ledraOptions';
import { getFormattedAmount } from './payment/paymentAmounts';
import { isCashLoanPayment } from './payment/paymentTests';

interface Entry {
  isTokara?: boolean;
  isLedra?: boolean;
  points?: number;
  ledraAmount?: number;
  minAmount?: number | string;
  hasDailyLimit?: boolean;
  serviceType?: string;
  disabled?: boolean;
  /** True if the store's credit is enough for the largest cash loan that the service offers. */
  isRimbo?: boolean;
  maxAmount?: number | string;
}

export interface AmountEntryTexts {
  inputLabel: string;
  btnText: string;
  /** The coins or the store credit that the owner can use. The typed amount can't be higher. */
  pointsArg?: number;
  subHeaderText?: string;
  messageInsufficient?: string;
  minimumAmountText?: string;
  minimumAmountErrorText?: string;
  maximumAmountErrorText?: string;
}

const limitText = (name: string, amount?: number | string) =>
  isEmpty(amount) ? '' : `${name} ${getFormattedAmount(amount)}`;

/** The texts around an amount that the owner is typing. */
export const DEFAULTS_PAYMENT_TEXTS = ({
  isTokara,
  isLedra,
  points,
  ledraAmount,
  minAmount,
  hasDailyLimit = false,
  serviceType = '',
  disabled = false,
  isRimbo = false,
  maxAmount,
}: Entry): AmountEntryTexts => {
  const minimumAmountText = limitText(appStrings.MINIMUM, minAmount);
  if (isTokara) {
    return {
      pointsArg: points,
      inputLabel: texts.ILANG_TOKARA_ANG_NAIS_GAMITIN,
      subHeaderText: `${texts.AVAILABLE_BALANCE}: ${getFormattedAmount(points, false)}`,
      messageInsufficient: texts.NOT_ENOUGH_TOKARA_BALANCE,
      minimumAmountText,
      btnText: `${texts.USE} ${appStrings.BRIVO_WALLET}`,
    };
  }
  if (!isLedra) {
    return {
      inputLabel: texts.MAGKANO_ANG_BABAYARAN_MO,
      btnText: appStrings.CONTINUE,
      maximumAmountErrorText: limitText(appStrings.MAXIMUM, maxAmount),
    };
  }

  const limitMessage = hasDailyLimit ? texts.AMOUNT_EXCEEDS_DAILY_AVAILABLE_LIMIT : texts.NOT_ENOUGH_LIMIT;
  const credit = {
    pointsArg: ledraAmount,
    subHeaderText: getLedraSubTitle(hasDailyLimit, ledraAmount),
    minimumAmountText,
  };
  if (!isCashLoanPayment(serviceType)) {
    return {
      ...credit,
      inputLabel: texts.MAGKANO_ANG_GUSTO_MONG,
      messageInsufficient: limitMessage,
      btnText: `${texts.USE} ${LEDRA_REBRANDING.Ledra}`,
    };
  }
  const loanMessage = isRimbo ? texts.NOT_ENOUGH_BALANCE_VUDARUR : limitMessage;
  return {
    ...credit,
    inputLabel: texts.HOW_MUCH_CASH_DO_YOU_PAY,
    messageInsufficient: disabled ? texts.NOT_ENOUGH_LIMIT : loanMessage,
    minimumAmountErrorText: limitText(texts.MINIMUM_AMOUNT_TEXT_VUDARUR, minAmount),
    btnText: appStrings.CONTINUE,
  };
};
