import { ScrollView, Text } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { ButtonNames } from '@/contract/buttonNames';
import { screenNames } from '@/contract/screenNames';
import { storageKeys } from '@/contract/storageKeys';
import type { ScreenProps } from '@/core/feature';
import { keyValueStore } from '@/core/keyValueStore';
import { testIds } from '@/rewards/referral/testIds';
import { texts } from '@/rewards/referral/texts';
import { LargeButton } from '@/ui/components/LargeButton';
import { ZTPublicScreenHeader } from '@/ui/components/ZTPublicScreenHeader';
import { Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = screenNames.StoreReferralTerms;

/** How inviting others works. Once accepted, it isn't shown again. */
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
        />
        <Text style={styles.instructions}>{texts.TELL_A_FRIEND_T_AND_C_INSTRUCTIONS}</Text>
        <Text style={styles.text}>{texts.TELL_A_FRIEND_T_AND_C_CONTENTS}</Text>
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
  content: { paddingHorizontal: 14, paddingBottom: 16 },
  instructions: { ...Typography.boldText, marginTop: 20, fontSize: 15, lineHeight: 24, color: theme.textHigh },
  text: { ...Typography.regularText, marginTop: 4, fontSize: 13, lineHeight: 22, color: theme.textMid },
  button: { marginTop: 8, marginBottom: 12, marginHorizontal: 14 },
}));
