import { coinGroups } from '@/contract/coins';
import { appStrings } from '@/core/appStrings';
import { LEDRA_REBRANDING } from '@/core/productNames';
import { coinTexts as texts } from '@/wallet/coinTexts';
import type { CoinFilter } from '@/wallet/routes';
import { sectionTexts } from '@/wallet/sectionTexts';

const days = (label: string, noOfDays: number): CoinFilter => ({
  label,
  isDateFilter: true,
  noOfDays,
  productName: '',
});
const group = (label: string, productName: string): CoinFilter => ({ label, isDateFilter: false, productName });

const all = group(texts.ALL_TRANSACTIONS, '');

export const TokaraTransactionFilters: readonly CoinFilter[] = [
  days(texts.TODAY, 0),
  days(texts.YESTERDAY, -1),
  days(texts.THIS_WEEK, -6),
  group(texts.ORDERING, coinGroups.ordering),
  group(sectionTexts.QRPH, coinGroups.qr),
  group(appStrings.KALYO_PLUS, coinGroups.services),
  group(LEDRA_REBRANDING.Ledra, coinGroups.ledra),
  group(texts.TOP_UP_TOKARA, coinGroups.topUp),
  group(coinGroups.rimbo, coinGroups.rimbo),
  all,
];

/** The Nuro edition always shows all entries. Its owners can't choose a filter. */
export const NuroTransactionFilters: readonly CoinFilter[] = [all];
