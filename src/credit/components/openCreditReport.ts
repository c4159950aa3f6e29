import type { ActivityAction } from '@/contract/records/activity';
import { navigate } from '@/core/navigation';

/** Lets an owner report what is wrong with a purchase by store credit, or with the bill that it is on. */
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
