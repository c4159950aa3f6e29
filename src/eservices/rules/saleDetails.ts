import type { ServiceSaleDetail } from '@/contract/records/eServicePayment';

/** The last entry of the details has the actions for a sale. The receipt comes first, then the report of a problem. */
export const saleActions = (details: readonly ServiceSaleDetail[] = []) => {
  const [receipt, report] = details.at(-1)?.sub_views ?? [];
  return { receipt, report };
};

export const isViewReceiptButtonPresent = (details?: readonly ServiceSaleDetail[]) =>
  Boolean(saleActions(details).receipt?.key);
export const isReportIssueButtonPresent = (details?: readonly ServiceSaleDetail[]) =>
  Boolean(saleActions(details).report?.key);
