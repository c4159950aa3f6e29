import type { StyleProp, ViewStyle } from 'react-native';
import type { MarketingToolRecord } from '@/contract/records/marketingTool';

/** The nudge's `other_variables`, read. */
export interface NextActionNudgeVariables {
  next_action_nudge_type?: string;
  next_action_nudge_banner_image?: string;
  next_action_nudge_body_text?: string;
  next_action_nudge_default_cta_text?: string;
  next_action_nudge_redirection_link?: string;
  next_action_nudge_banner_duration?: number;
  /** Names the link's target while the seconds run down. */
  next_action_nudge_countdown_cta_location?: string;
  /** Follows the link by itself after a countdown. */
  next_action_nudge_with_auto_redirect?: boolean;
}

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
