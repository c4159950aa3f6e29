import type { StyleProp, ViewStyle } from 'react-native';
import type { MarketingToolRecord } from '@/contract/records/marketingTool';

export interface DripQuestionsProps {
  /** Asks the question that opens the morning deals, and gives no thanks. */
  isFromSevenAmDeals?: boolean;
  /** The thanks for an answer. */
  successMessage?: string;
  /** After the answer, also after one that could not be sent. */
  onSuccess?: () => void;
  /** In which the card stands. */
  nextActionNudge?: MarketingToolRecord;
  screenName?: string;
  customStyles?: StyleProp<ViewStyle>;
}

/** Asks the owner one short question. */
export const DripQuestions = (_: DripQuestionsProps) => null;
