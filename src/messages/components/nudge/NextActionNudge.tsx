import type { StyleProp, ViewStyle } from 'react-native';
import type { MarketingToolRecord, NextActionNudgeVariables } from '@/contract/records/marketingTool';
import { isEmpty } from '@/core/values/isEmpty';
import { DripQuestions } from '@/messages/components/questions/DripQuestions';
import { NextActionRedirection } from './NextActionRedirection';

interface NextActionNudgeProps {
  nextActionOtherVariables?: NextActionNudgeVariables;
  /** The nudge to show. Without it, this component shows nothing. */
  nextActionNudgeObject?: MarketingToolRecord;
  screenName?: string;
  customStyles?: StyleProp<ViewStyle>;
  /** True if the nudge must not repeat its body text, because the screen already shows it. */
  showUpdatedUI?: boolean;
  updateUIDetails?: { gradientStartColor?: string; gradientEndColor?: string };
}

/** Proposes what the owner can do next after an order or a payment. */
export const NextActionNudge = ({
  nextActionOtherVariables: settings = {},
  nextActionNudgeObject: nudge,
  ...place
}: NextActionNudgeProps) => {
  if (!nudge || isEmpty(nudge)) return null;
  if (settings.next_action_nudge_type === 'REDIRECT') {
    return (
      <NextActionRedirection
        bannerImage={settings.next_action_nudge_banner_image}
        bodyText={settings.next_action_nudge_body_text}
        defaultCTAText={settings.next_action_nudge_default_cta_text}
        redirectionTO={settings.next_action_nudge_redirection_link}
        autoRedirect={settings.next_action_nudge_with_auto_redirect}
        redirectionLocation={settings.next_action_nudge_countdown_cta_location}
        nextActionNudge={nudge}
        {...place}
      />
    );
  }
  if (settings.next_action_nudge_type === 'DRIP_QUESTION') {
    const { screenName, customStyles } = place;
    return <DripQuestions nextActionNudge={nudge} screenName={screenName} customStyles={customStyles} />;
  }
  return null;
};
