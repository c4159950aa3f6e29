import { click_button } from '@/analytics/events/popups';
import { ResultFrame } from '@/checkout/components/ResultFrame';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { texts } from '@/rewards/club/texts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';

const screenName = screenNames.MiraboEmptyPromos;

/** Tells the owner that this customer of the club has no promos now. */
const MiraboEmptyPromos = ({ route: { params }, navigation }: ScreenProps<'MiraboEmptyPromos'>) => {
  const leaveBy = (button: string) => () => {
    click_button({ parameters: { 'Button Name': button, current_screen_name: screenName } });
    navigation.navigate('MiraboHome');
  };
  return (
    <ResultFrame
      screenName={screenName}
      otherViewScreenParams={{ mobile_number: params.mobile_number }}
      onPressBack={leaveBy(ButtonNames.CLOSE)}
      backIcon={{ iconName: iconNames.XMARK }}
      image={illustrationNames.NO_RESULT}
      title={texts.NO_AVAILABLE_PROMOS_SI_SUKI}
      description={texts.SABIHIN_KAY_SUKI_NA_BUMALIK}
      testID="mirabo-empty-promos"
      foot={
        <LargeButton
          label={appStrings.OK}
          onPress={leaveBy(ButtonNames.OK)}
          buttonTestID="mirabo-empty-promos-ok-btn"
        />
      }
    />
  );
};

export default MiraboEmptyPromos;
