import { LedraServiceTypeIds, RUNNING_BILL_ID } from '@/contract/credit';
import { dispatch } from '@/core/state/store';
import { formatDate } from '@/core/values/dates';
import { CreditBill } from '@/credit/loanCenter/components/CreditBill';
import { LoanCard } from '@/credit/loanCenter/components/LoanCard';
import { REVOLVING_LINES_STATE } from '@/credit/rules/creditStates';
import { arrangeBills } from '@/credit/rules/outstandingBills';
import { PAYMENT_STATE } from '@/credit/rules/paymentStates';
import { updateOutstandingBills } from '@/credit/state/outstandingBillsSlice';
import { Sample } from './Sample';

const due = (days: number) => formatDate(Date.now() + days * 86_400_000);
const bills = [
  { id: 1187, due_date: due(-2), total_loan_amount: '850' },
  { id: 1190, due_date: due(0), total_loan_amount: '1200' },
  { id: 1192, due_date: due(1), total_loan_amount: '400.5' },
  { id: RUNNING_BILL_ID, due_date: due(9), total_loan_amount: '12250' },
];
const limits = { availableLimit: 6500.25, maxLimit: 8000 };

export const LoanCards = () => {
  dispatch(updateOutstandingBills(arrangeBills(bills)));
  return (
    <>
      {Object.values(REVOLVING_LINES_STATE).map((status) => (
        <Sample key={status} name={`LoanCard: ${status}`}>
          {Object.values(LedraServiceTypeIds).map((id) => (
            <LoanCard key={id} serviceTypeId={id} status={status} creditInfo={limits} />
          ))}
        </Sample>
      ))}
      {Object.values(PAYMENT_STATE).map((status) => (
        <Sample key={status} name={`CreditBill: ${status}`}>
          <CreditBill status={status} />
        </Sample>
      ))}
    </>
  );
};
