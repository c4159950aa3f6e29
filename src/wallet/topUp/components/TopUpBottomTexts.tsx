import { SERVICE_FEE_TYPES } from '@/contract/topUps';
import { appStrings } from '@/core/appStrings';
import { isEmpty } from '@/core/values/isEmpty';
import { getFormattedAmount, getTotalAmount } from '@/wallet/rules/topUpAmounts';
import { getServiceFee } from '@/wallet/rules/topUpFees';
import { topUpTexts as texts } from '@/wallet/topUpTexts';
import { AmountRows } from './AmountRows';

interface TopUpBottomTextsProps {
  amount: number;
  /** The fee for this amount, in pesos. */
  serviceFeeCalculated?: number;
  /** The fee as the service sends it: a percentage or an amount in pesos. `serviceFeeType` says which. */
  serviceFee?: number;
  serviceFeeType?: number;
  testIdFee?: string;
  testIdTotal?: string;
  /** Rounds the fee down to a whole centavo. */
  roundDown?: boolean;
}

/** The fee and the total of an online top-up. */
export const TopUpBottomTexts = ({
  amount = 0,
  serviceFeeCalculated = 0,
  serviceFee = 0,
  serviceFeeType = 0,
  testIdFee,
  testIdTotal,
  roundDown = false,
}: TopUpBottomTextsProps) => {
  const isShare = !isEmpty(serviceFee) && serviceFeeType === SERVICE_FEE_TYPES.PERCENTAGE;
  const rate = isShare ? ` (${getServiceFee(serviceFee, serviceFeeType)})` : '';
  return (
    <AmountRows
      rows={[
        {
          label: texts.SERVICE_FEE + rate,
          value: getFormattedAmount(serviceFeeCalculated, roundDown),
          testID: testIdFee,
        },
        {
          label: appStrings.TOTAL_AMOUNT_DUE_CAPITAL,
          value: getTotalAmount(amount, serviceFeeCalculated, roundDown),
          testID: testIdTotal,
        },
      ]}
    />
  );
};
