import type { ServiceSaleDetail } from '@/contract/records/eServicePayment';

/** What can be done about a sale stands last in its details: first its receipt, then a report. */
export const saleActions = (details: readonly ServiceSaleDetail[] = []) => {
  const [receipt, report] = details.at(-1)?.sub_views ?? [];
  return { receipt, report };
};

export const isViewReceiptButtonPresent = (details?: readonly ServiceSaleDetail[]) =>
  Boolean(saleActions(details).receipt?.key);
export const isReportIssueButtonPresent = (details?: readonly ServiceSaleDetail[]) =>
  Boolean(saleActions(details).report?.key);
