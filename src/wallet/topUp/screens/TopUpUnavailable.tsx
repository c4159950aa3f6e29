/*
 * Fills a result frame with the name of the top-up that can't be used and the reason, and lets
 * both the back press and the button return to the previous screen.
 */
import { ResultFrame } from '@/checkout/components/ResultFrame';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { depositTexts as texts } from '@/wallet/topUp/depositTexts';

/** Tells the owner that a way to top up is switched off for now. */
const TopUpUnavailable = ({ route, navigation }: ScreenProps<'TopUpUnavailable'>) => {
  // Without `topUpData` the screen still renders: the title is built from an empty name and the
  // description is the general text. An empty `title` or `popup_message` also gives way to its
  // fallback.
  const { title, categoryTitle = '', popup_message } = route.params.topUpData ?? {};
  return (
    <ResultFrame
      screenName={screenNames.TokaraTopUpUnavailable}
      onPressBack={navigation.goBack}
      image={illustrationNames.FAILED}
      title={texts.UNAVAILABLE(title || categoryTitle)}
      description={popup_message || texts.TRY_LATER}
      foot={<LargeButton label={appStrings.OK} onPress={navigation.goBack} buttonTestID="topup-unavailable-ok-btn" />}
      testID="topup-unavailable"
    />
  );
};

export default TopUpUnavailable;
