import type { ActivityAction } from '@/contract/records/activity';
import { navigate } from '@/core/navigation';

/** Lets the owner report a problem with a purchase by store credit, or with the bill that contains it. */
export const openCreditReport = (parameters: ActivityAction['parameters'] = {}, previousScreenName = '') => {
  const { id, credit_transaction_ids } = parameters;
  navigate('MyLedraStack', {
    screen: 'LedraReportIssues',
    params: {
      creditInfoId: String(id ?? ''),
      creditTransactionIds: String(credit_transaction_ids ?? ''),
      previousScreenName,
    },
  });
};
