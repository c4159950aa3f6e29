import type { Ref } from 'react';
import type { ProductRecord } from '@/contract/records/product';
import type { BottomSheet } from '@/ui/components/BottomSheet';

export interface DripQuestionBottomSheetProps {
  ref?: Ref<BottomSheet>;
  /** What goes into the cart after the answer, each with its `quantity`. */
  selectedProducts?: readonly ProductRecord[] | Readonly<Record<string, ProductRecord>>;
  /** After a tap beside the sheet has closed it. */
  onOpen?: () => void;
}

/** Asks the question that opens the morning deals, once a day, before their products go into the cart. */
export const DripQuestionBottomSheet = (_: DripQuestionBottomSheetProps) => null;
