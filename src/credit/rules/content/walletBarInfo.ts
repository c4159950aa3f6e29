import { ButtonNames } from '@/contract/names/buttonNames';
import { LEDRA_REBRANDING } from '@/core/productNames';
import { cardTexts as texts } from '@/credit/cardTexts';
import { texts as creditTexts } from '@/credit/texts';

/** The texts on the card for store credit in the pay tab. */
export const LedraWalletBarInfo = ({ isEnabled = false, hasOverDue = false } = {}) => ({
  title: isEnabled ? LEDRA_REBRANDING.Ledra : texts.LEDRA_BUY_NOW_PAY_LATER,
  subtitle: isEnabled ? '' : texts.LEDRA_SUBTITLE,
  billsHeader: hasOverDue ? texts.OVERDUE : texts.TOTAL_OUTSTANDING,
  billsButton: hasOverDue
    ? { label: creditTexts.LEDRA_PAY_BILL_NOW, name: ButtonNames.LEDRA_PAY_BILL_NOW }
    : { label: texts.PAY_BILL, name: ButtonNames.PAY_LANDING.PAY_BILL },
});
