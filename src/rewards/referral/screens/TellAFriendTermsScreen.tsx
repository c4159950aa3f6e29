import { ScrollView, Text } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { ScreenProps } from '@/core/feature';
import { keyValueStore } from '@/core/keyValueStore';
import { HowItWorks } from '@/education/components/productPage/HowItWorks';
import { testIds } from '@/rewards/referral/testIds';
import { texts } from '@/rewards/referral/texts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ZTPublicScreenHeader } from '@/ui/components/ZTPublicScreenHeader';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = screenNames.StoreReferralTerms;

const steps = [texts.STEP_SEND, texts.STEP_SIGN_UP, texts.STEP_COUNTS].map((label) => ({ label }));

/** The rules for inviting other owners. After the owner has accepted them, this screen isn't shown again. */
const TellAFriendTermsScreen = ({ navigation, route: { params } }: ScreenProps<'TellAFriendTermsScreen'>) => {
  const styles = useStyles();
  const onPressCTA = () => {
    click_button({ parameters: { 'Button Name': ButtonNames.I_ACCEEPT, current_screen_name: screenName } });
    keyValueStore.set(storageKeys.IS_DONE_STORE_REFERRAL_TNC, true);
    navigation.replace('TellAFriendShareLinkScreen', { referralLink: params?.referralLink ?? '' });
  };
  return (
    <SimpleTemplate screenName={screenName} showCartButton={false}>
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <ZTPublicScreenHeader
          title={texts.TELL_A_FRIEND_T_AND_C_PAGE_TITLE}
          subtitle={texts.TELL_A_FRIEND_T_AND_C_PAGE_SUB_TITLE}
          customContainer={styles.head}
        />
        <HowItWorks title={texts.TELL_A_FRIEND_T_AND_C_INSTRUCTIONS} sections={steps} showSteps />
        <Text style={styles.text}>{texts.WHO_COUNTS}</Text>
      </ScrollView>
      <LargeButton
        label={texts.I_ACCEPT}
        onPress={onPressCTA}
        buttonStyles={styles.button}
        buttonTestID={testIds.TERMS.TNC_CTA_BTN}
      />
    </SimpleTemplate>
  );
};

export default TellAFriendTermsScreen;

const useStyles = createStyles((theme) => ({
  page: { flex: 1 },
  content: { gap: 20, paddingBottom: 16 },
  head: { paddingHorizontal: 14 },
  text: { ...Typography.regularText, ...TextSize.text, paddingHorizontal: 14, color: theme.textMid },
  button: { marginTop: 8, marginBottom: 12, marginHorizontal: 14 },
}));
