import { allowTOCVoucher, isVoucherApplied } from '@/goods/rules/deals/kinds';
import { type DealEntry, isHeading, isVoucher } from './entries';

/** Stands for the choice to have no deal. */
export const noDeal = '-1';

/** The deals of a list that the order can have now. */
export const choicesOf = (entries: readonly DealEntry[]) =>
  entries.filter(isVoucher).filter((voucher) => allowTOCVoucher(voucher) && isVoucherApplied(voucher));

/**
 * The entries of the list in which the owner chooses a deal. Missions are left out, and so are deals that the order
 * already gets without a choice. Headings without deals are left out, too.
 */
export const selectableDeals = (entries: readonly DealEntry[]) =>
  entries
    .filter((entry) => isHeading(entry) || (isVoucher(entry) && (allowTOCVoucher(entry) || !isVoucherApplied(entry))))
    .filter((entry, index, shown) => {
      const next = shown[index + 1];
      return !isHeading(entry) || (next && !isHeading(next));
    });

/**
 * Updates the choice after the cart has changed. If the chosen deal isn't possible any more, the first possible deal
 * replaces it. If the owner wanted no deal, that stays.
 */
export const choiceAfterCartChange = (choice: string, entries: readonly DealEntry[]) => {
  const choices = choicesOf(entries).map(({ promotion_id = noDeal }) => promotion_id);
  return choice === noDeal || choices.includes(choice) ? choice : (choices[0] ?? '');
};
