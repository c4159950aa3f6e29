import type { ServiceSaleDetail } from '@/contract/records/eServicePayment';

/**
 * The buttons of a sale are in the last entry of its details. The first one shows the receipt, the second one reports a
 * problem.
 */
export const saleActions = (details: readonly ServiceSaleDetail[] = []) => {
  const [receipt, report] = details.at(-1)?.sub_views ?? [];
  return { receipt, report };
};

export const isViewReceiptButtonPresent = (details?: readonly ServiceSaleDetail[]) =>
  Boolean(saleActions(details).receipt?.key);
export const isReportIssueButtonPresent = (details?: readonly ServiceSaleDetail[]) =>
  Boolean(saleActions(details).report?.key);
