import type { CreditTransactionRecord } from '@/contract/records/credit';

interface BillTransactionProps {
  transaction?: Partial<CreditTransactionRecord> & { content?: string };
  showCheckBox?: boolean;
  onSelected?: (id: number, isSelected: boolean) => void;
  testID: string;
}

/** Something that was paid with store credit. */
export const BillTransaction = (_props: BillTransactionProps) => null;
