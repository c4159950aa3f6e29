import type { TokaraLedgerEntry } from '@/contract/records/coins';
import { DisplayAmount } from '@/ui/components/DisplayAmount';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { isDebit } from '@/wallet/rules/coinEntry';

interface CoinAmountProps {
  entry: Partial<TokaraLedgerEntry>;
  /** Shows all amounts in the same colour. Spent coins have a minus sign, but received coins have no plus sign. */
  isPlain?: boolean;
  testID?: string;
}

/** How many coins came in or went out. */
export const CoinAmount = ({ entry, isPlain = false, testID }: CoinAmountProps) => {
  const { amount } = useStyles();
  const color = isPlain ? String(amount.color) : '';
  const signs = {
    debit: { display: true, color, value: '-' },
    credit: { display: !isPlain, color, value: '+' },
  };
  const isOut = isDebit(entry);
  return (
    <DisplayAmount
      amount={(isOut ? entry.debit : entry.credit) ?? 0}
      type={isOut ? 'debit' : 'credit'}
      displaySign={signs}
      intStyle={amount}
      centStyle={amount}
      testID={testID}
    />
  );
};

const useStyles = createStyles((theme) => ({
  amount: { ...Typography.boldText, fontSize: 14, lineHeight: 20, color: theme.textHigh },
}));
