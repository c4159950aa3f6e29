import { useState } from 'react';
import { accept_terms_and_conditions } from '@/analytics/events/signIn';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { keyValueStore } from '@/core/keyValueStore';
import { sessionOperations } from '@/core/session';
import { envConfig } from '@/core/settings/envConfig';
import { TermsText } from '@/education/components/documents/TermsText';
import { TermsTemplate } from '@/education/components/TermsTemplate';

const current_screen_name = screenNames.SignUpFlow.DataPrivacyActivity;

/** The agreement that an owner has to accept before creating an account. */
const TermsConditions = ({ navigation }: ScreenProps<'TermsConditions'>) => {
  const [openedAt] = useState(() => Date.now());
  const handleAccept = () => {
    accept_terms_and_conditions({
      parameters: {
        time_spent: Date.now() - openedAt,
        presented_terms_and_conditions: 'Mobile Application End User Agreement',
        current_screen_name,
      },
    });
    keyValueStore.set(envConfig.IS_TERMS_ACCEPTED, 'TRUE');
    sessionOperations.termsAccepted();
    navigation.goBack();
  };
  return (
    <TermsTemplate
      mainHeading={appStrings.TERMS_AND_CONDITIONS}
      screenName={current_screen_name}
      handleAccept={handleAccept}
    >
      <TermsText />
    </TermsTemplate>
  );
};

export default TermsConditions;
