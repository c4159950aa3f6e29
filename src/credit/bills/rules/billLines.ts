import type { BillSummaryLine } from '@/contract/records/credit';
import { toNumber } from '@/core/values/numbers';
import { orderBy } from '@/core/values/orderBy';
import { isLateFee } from '@/credit/rules/bills';

/** The lines of a bill that have an amount, sorted by name. The late fee comes last, even if it is zero. */
export const billLines = (lines: readonly BillSummaryLine[] = []): readonly BillSummaryLine[] => {
  const used = lines.filter(
    ({ service_name, total_principal, total_interest }) =>
      !isLateFee(service_name) && toNumber(total_principal) + toNumber(total_interest) > 0,
  );
  const lateFee = lines.find(({ service_name }) => isLateFee(service_name));
  const sorted = orderBy(used, [({ service_display_name }) => (service_display_name ?? '').toLowerCase()]);
  return lateFee ? [...sorted, lateFee] : sorted;
};
