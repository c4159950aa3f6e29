import { allowTOCVoucher, isVoucherApplied } from '@/goods/rules/deals/kinds';
import { type DealEntry, isHeading, isVoucher } from './entries';

/** The owner wants no deal at all. */
export const noDeal = '-1';

/** The deals of a list that an order can have now. */
export const choicesOf = (entries: readonly DealEntry[]) =>
  entries.filter(isVoucher).filter((voucher) => allowTOCVoucher(voucher) && isVoucherApplied(voucher));

/** What helps to choose a deal: no missions, and nothing that holds by itself. Headings without deals go, too. */
export const selectableDeals = (entries: readonly DealEntry[]) =>
  entries
    .filter((entry) => isHeading(entry) || (isVoucher(entry) && (allowTOCVoucher(entry) || !isVoucherApplied(entry))))
    .filter((entry, index, shown) => {
      const next = shown[index + 1];
      return !isHeading(entry) || (next && !isHeading(next));
    });

/** The choice after the cart has changed: a cleared one stays, one that can't be had any more becomes the first. */
export const settledChoice = (choice: string, entries: readonly DealEntry[]) => {
  const choices = choicesOf(entries).map(({ promotion_id = noDeal }) => promotion_id);
  return choice === noDeal || choices.includes(choice) ? choice : (choices[0] ?? '');
};
