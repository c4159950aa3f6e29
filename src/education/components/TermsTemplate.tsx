import { type ReactNode, useState } from 'react';
import { ScrollView } from 'react-native';
import { decline_data_privacy } from '@/analytics/events/signIn';
import { ScreenFoot } from '@/checkout/components/ScreenFoot';
import { termsTexts as texts } from '@/education/termsTexts';
import { LargeButton } from '@/ui/components/LargeButton';
import { Dialog } from '@/ui/modals/Dialog';
import { OrderTemplate } from '@/ui/templates/OrderTemplate';

interface TermsTemplateProps {
  mainHeading: string;
  screenName: string;
  handleAccept: () => void;
  children: ReactNode;
}

/** Terms to read, with the ways to agree and not to. */
export const TermsTemplate = ({ mainHeading, screenName, handleAccept, children }: TermsTemplateProps) => {
  const [openedAt] = useState(() => Date.now());
  const [isRefused, setRefused] = useState(false);
  const refuse = () => {
    decline_data_privacy({ parameters: { time_spent: Date.now() - openedAt, current_screen_name: screenName } });
    setRefused(true);
  };
  const close = () => setRefused(false);
  return (
    <OrderTemplate headerTitle={mainHeading} screenName={screenName}>
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
      <ScreenFoot>
        <LargeButton label={texts.ACCEPT} onPress={handleAccept} buttonTestID={`${screenName}-accept`} />
        <LargeButton isPlain label={texts.DO_NOT_ACCEPT} onPress={refuse} buttonTestID={`${screenName}-refuse`} />
      </ScreenFoot>
      <Dialog
        isVisible={isRefused}
        onCloseModal={close}
        title={texts.SORRY}
        message={texts.CANT_GO_ON}
        primary={{ label: texts.GO_BACK, onPress: close }}
      />
    </OrderTemplate>
  );
};

const styles = { page: { flex: 1 }, content: { paddingVertical: 12 } } as const;
