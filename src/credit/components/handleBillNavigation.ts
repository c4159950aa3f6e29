import { getCurrentTime } from '@/analytics/timing';
import type { LedraBillRecord } from '@/contract/records/credit';
import { navigate } from '@/core/navigation';
import { helpAddress } from '@/core/settings/helpAddress';
import { toBoolean } from '@/core/values/typeTests';
import { LEDRA_BILL_NAVIGATION } from '@/credit/rules/content/dashboard';
import { openLink } from '@/platform/links/openLink';

interface OpenedBill {
  /** One of `LEDRA_BILL_NAVIGATION`. */
  type?: string;
  selectedBill?: LedraBillRecord;
  screenName?: string;
}

/** Opens a bill. For a purchase that hasn't been split into installments yet, it opens a help page instead. */
export const handleBillNavigation = ({ type = '', selectedBill = {}, screenName = '' }: OpenedBill) => {
  if (type === LEDRA_BILL_NAVIGATION.INFO) {
    openLink(helpAddress('BRIVO_INSTALLMENTS'));
    return;
  }
  const isInstallment = toBoolean(selectedBill.is_ledra_installment_credit_bill);
  navigate('MyLedraStack', {
    screen: isInstallment ? 'InstallmentSummary' : 'LedraBillSummary',
    params: { bill: selectedBill, previousScreenName: screenName, ttiTimeStart: getCurrentTime() },
  });
};
