import { FEE_TYPES } from '@/contract/topUps';
import { appStrings } from '@/core/appStrings';
import { getFormattedAmount, getTotalAmount } from '@/wallet/rules/topUpAmounts';
import { walletTestIds } from '@/wallet/testIds';
import { AmountRows } from '@/wallet/topUp/components/AmountRows';
import { topUpTexts as texts } from '@/wallet/topUpTexts';

interface RiderTotalsProps {
  amount: number;
  /** The fee for this amount, in pesos. */
  fee: number;
  isWaived: boolean;
  /** The fee as the service sends it: a percentage or an amount in pesos. `rateType` says which. */
  rate?: number;
  rateType?: string;
  testID: string;
}

const { CONVENIENCE_FEE, TOTAL_AMOUNT } = walletTestIds.INPUT;

/** The rider's fee, and the total that the owner must have ready. */
export const RiderTotals = ({ amount, fee, isWaived, rate, rateType, testID }: RiderTotalsProps) => (
  <AmountRows
    rows={[
      {
        label: texts.CONVENIENCE_FEE + (rate && rateType === FEE_TYPES.PERCENTAGE ? ` (${rate}%)` : ''),
        value: isWaived ? texts.FREE : getFormattedAmount(fee),
        testID: testID + CONVENIENCE_FEE,
      },
      {
        label: appStrings.TOTAL_AMOUNT_DUE_CAPITAL,
        value: getTotalAmount(amount, fee, true),
        testID: testID + TOTAL_AMOUNT,
      },
    ]}
  />
);
