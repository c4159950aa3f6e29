import { isCurrentRunningBill } from '@/checkout/rules/payment/paymentTests';
import { PAYMENT_CONFIRMATION_PENDING } from '@/contract/credit';
import type { LedraBillRecord } from '@/contract/records/credit';
import { toBoolean } from '@/core/values/typeTests';
import { billTexts as texts } from '@/credit/billTexts';
import type { StatusKind } from '@/ui/components/StatusChip';
import { daysUntilDue } from './days';

/** A label that shows how urgent a bill is. A bill that is due later than tomorrow has no label. */
export const billTag = ({
  id,
  status,
  is_paid,
  due_date,
}: LedraBillRecord): { label: string; kind: StatusKind } | undefined => {
  if (status === PAYMENT_CONFIRMATION_PENDING) return { label: texts.AT_BANK, kind: 'waiting' };
  if (isCurrentRunningBill(id)) return;
  if (toBoolean(is_paid)) return { label: texts.PAID, kind: 'good' };
  const days = daysUntilDue(due_date);
  if (days === 0) return { label: texts.DUE_TODAY, kind: 'waiting' };
  if (days === 1) return { label: texts.DUE_TOMORROW, kind: 'good' };
  if (days < 0) return { label: texts.OVERDUE, kind: 'trouble' };
};
