import type { StyleProp, ViewStyle } from 'react-native';
import type { MarketingToolRecord, NextActionNudgeVariables } from '@/contract/records/marketingTool';

export interface NextActionNudgeProps {
  nextActionOtherVariables?: NextActionNudgeVariables;
  /** Nothing is shown without one. */
  nextActionNudgeObject?: MarketingToolRecord;
  screenName?: string;
  customStyles?: StyleProp<ViewStyle>;
  /** The screen shows the body text itself. */
  showUpdatedUI?: boolean;
  updateUIDetails?: { gradientStartColor?: string; gradientEndColor?: string };
}

/** After an order or a payment, what the owner may do next. */
export const NextActionNudge = (_: NextActionNudgeProps) => null;
