import { ScrollView } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { setTTIStartTime } from '@/analytics/timing';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { ScreenProps } from '@/core/feature';
import { ClubFrame } from '@/rewards/club/components/ClubFrame';
import { useClubTiming } from '@/rewards/club/components/useClubTiming';
import { texts } from '@/rewards/club/texts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { Highlighter } from '@/ui/components/Highlighter';
import { PageHeading } from '@/ui/components/PageHeading';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = screenNames.MiraboInfo;

/** Explains the advantages of the club to stores that haven't joined. */
const MiraboInfo = ({ route: { params }, navigation }: ScreenProps<'MiraboInfo'>) => {
  const styles = useStyles();
  const { fromScreen } = params;
  useClubTiming({ fromScreen, screenName, component: 'miraboInfo', start: 'TTI_START_MIRABO_PROMOS' });
  const explain = () => {
    click_button({ parameters: { 'Button Name': ButtonNames.How_it_works, current_screen_name: screenName } });
    setTTIStartTime({ key: storageKeys.TTI_START_MIRABO_FAQ });
    navigation.navigate('MiraboFAQ', { fromScreen: screenName });
  };
  return (
    <ClubFrame screenName={screenName}>
      <ScrollView contentContainerStyle={styles.content}>
        <PageHeading
          picture={<ZTIcons icon={illustrationNames.CLUB} width={332} height={210} />}
          title={texts.GIVE_EXCLUSIVE_PROMOS}
        />
        <Highlighter copy={texts.TO_GET_UP_TO} style={styles.text} />
      </ScrollView>
      <ScreenFoot>
        <LargeButton
          label={texts.HOW_IT_WORKS}
          rightIconComponent={<FAIcon icon={iconNames.ARROW_RIGHT} size={18} color={styles.icon.color} />}
          onPress={explain}
          buttonTestID="mirabo-how-it-works-btn"
        />
      </ScreenFoot>
    </ClubFrame>
  );
};

export default MiraboInfo;

const useStyles = createStyles((theme) => ({
  content: { flexGrow: 1, justifyContent: 'center', gap: 8, padding: 20 },
  text: { ...Typography.regularText, ...TextSize.lead, textAlign: 'center', color: theme.textMid },
  icon: { color: theme.colorBGTextHigh },
}));
