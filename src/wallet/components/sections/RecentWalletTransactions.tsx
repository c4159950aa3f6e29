import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { TokaraLedgerEntry } from '@/contract/records/coins';
import type { CreditTransactionRecord } from '@/contract/records/credit';

interface RecentWalletTransactionsProps {
  loading?: boolean;
  screenName?: string;
  transactions?: readonly (TokaraLedgerEntry | CreditTransactionRecord)[];
  /** The store-credit payment option, for transactions of store credit. */
  source?: string;
  containerStyle?: StyleProp<ViewStyle>;
  title?: string;
  showSeparator?: boolean;
  showTransactionAsCard?: boolean;
  titleStyle?: StyleProp<TextStyle>;
}

/** The last movements of coins, or of store credit. */
export const RecentWalletTransactions = (_props: RecentWalletTransactionsProps) => null;
