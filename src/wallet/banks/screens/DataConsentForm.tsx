import { useState } from 'react';
import { accept_data_privacy } from '@/analytics/events/signIn';
import { screenNames } from '@/contract/names/screenNames';
import type { ScreenProps } from '@/core/feature';
import { DataPrivacyText } from '@/education/components/documents/DataPrivacyText';
import { TermsTemplate } from '@/education/components/TermsTemplate';
import { bankTexts as texts } from '@/wallet/banks/texts';

const current_screen_name = screenNames.DataConsentForm;

const DataConsentForm = ({ navigation }: ScreenProps<'DataConsentForm'>) => {
  const [openedAt] = useState(() => Date.now());
  const accept = () => {
    accept_data_privacy({ parameters: { time_spent: Date.now() - openedAt, current_screen_name } });
    navigation.goBack();
  };
  return (
    <TermsTemplate
      mainHeading={texts.DATA_PRIVACY}
      title={texts.HOW_YOUR_DATA_IS_USED}
      screenName={current_screen_name}
      handleAccept={accept}
    >
      <DataPrivacyText />
    </TermsTemplate>
  );
};

export default DataConsentForm;
