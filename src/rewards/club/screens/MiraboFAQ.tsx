import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { setTTIStartTime } from '@/analytics/timing';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { keyValueStore } from '@/core/keyValueStore';
import { usePending } from '@/core/usePending';
import { HowItWorks } from '@/education/components/productPage/HowItWorks';
import { ClubFrame } from '@/rewards/club/components/ClubFrame';
import { useClubTiming } from '@/rewards/club/components/useClubTiming';
import { registerToMirabo } from '@/rewards/club/requests/registerToMirabo';
import { texts } from '@/rewards/club/texts';
import { tellFailure } from '@/services/requests/tellFailure';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { FAIcon } from '@/ui/icons/FAIcon';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = screenNames.MiraboFAQ;

const steps = [texts.STEP_NUMBER, texts.STEP_CHOOSE, texts.STEP_GIVE, texts.STEP_EARN].map((label) => ({ label }));

/** Explains how the club works. Here a store can also join the club. */
const MiraboFAQ = ({ route: { params }, navigation }: ScreenProps<'MiraboFAQ'>) => {
  const styles = useStyles();
  const { fromScreen } = params;
  useClubTiming({ fromScreen, screenName, component: 'miraboHowItWorks', start: 'TTI_START_MIRABO_FAQ' });
  const [isRegistered] = useState(() => keyValueStore.getBoolean(storageKeys.MIRABOSTORE_STATUS) === true);
  const { pending, waitFor } = usePending();

  const join = async () => {
    try {
      await registerToMirabo();
      if (!navigation.isFocused()) return;
      navigation.replace('MiraboPromosStack', { screen: 'MiraboHome', params: { fromScreen: screenName } });
    } catch (failure) {
      tellFailure(failure);
    }
  };
  const press = () => {
    click_button({ parameters: { 'Button Name': ButtonNames.GET_STARTED, current_screen_name: screenName } });
    setTTIStartTime({ key: storageKeys.TTI_START_MIRABO_PROMOS });
    waitFor('join', join);
  };
  return (
    <ClubFrame screenName={screenName}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={styles.title} accessibilityRole="header">
          {texts.MADALI_LANG}
        </Text>
        <View style={styles.words}>
          {texts.MIRABO_EDUCATION_SUB_HEADER.split(' ').map((word, index) => (
            <Text key={index} style={[styles.word, word === texts.MIRABO_EDUCATION_MIRABO_PH && styles.highlighted]}>
              {word}
            </Text>
          ))}
        </View>
        <HowItWorks title="" sections={steps} showSteps />
      </ScrollView>
      {!isRegistered && (
        <ScreenFoot>
          <Text style={styles.agreement}>{texts.BY_JOINING_YOU_AGREE}</Text>
          <LargeButton
            label={appStrings.GET_STARTED}
            rightIconComponent={<FAIcon icon={iconNames.ARROW_RIGHT} size={18} color={styles.icon.color} />}
            onPress={press}
            isLoading={pending !== ''}
            buttonTestID="mirabo-get-started-btn"
          />
        </ScreenFoot>
      )}
    </ClubFrame>
  );
};

export default MiraboFAQ;

const useStyles = createStyles((theme) => ({
  content: { paddingTop: 12, paddingBottom: 20 },
  title: { ...Typography.boldText, ...TextSize.page, textAlign: 'center', color: theme.textHigh },
  words: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    marginTop: 4,
    marginBottom: 20,
    paddingHorizontal: 14,
  },
  word: { ...Typography.regularText, ...TextSize.lead, color: theme.textMid },
  highlighted: {
    ...Typography.boldText,
    overflow: 'hidden',
    paddingHorizontal: 12,
    borderRadius: 12,
    fontSize: 15,
    color: theme.textPrimary,
    backgroundColor: theme.primaryBG,
  },
  agreement: { ...Typography.semiBoldText, ...TextSize.row, textAlign: 'center', color: theme.textHigh },
  icon: { color: theme.colorBGTextHigh },
}));
