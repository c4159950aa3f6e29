import type { RefObject } from 'react';
import { Text, View } from 'react-native';
import { click_popup_button } from '@/analytics/events/popups';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import type { ChallengeReward } from '@/contract/records/priceChallenge';
import { appStrings } from '@/core/appStrings';
import { nativeBridge } from '@/core/nativeBridge';
import { usePending } from '@/core/usePending';
import { generateValuroLink, shareText } from '@/rewards/challenge/requests/generateValuroLink';
import { challengeTestIds as ids } from '@/rewards/challenge/testIds';
import { challengeTexts as texts } from '@/rewards/challenge/texts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ZTConfetti } from '@/ui/components/ZTConfetti';
import { ZTCoin } from '@/ui/illustrations/ZTCoin';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { RewardSheet } from './RewardSheet';

interface ValuroCongratulationsProps {
  sheetRef: RefObject<BottomSheet | null>;
  reward?: ChallengeReward;
  onClose?: () => void;
  screenName: string;
}

const { CLOSE, SHARE_ON_FACEBOOK } = ButtonNames.Valuro;
const prefix = ids.WEEKLY_CHALLENGE_REWARD_BOTTOM_SHEET_PREFIX;

/**
 * Shows the coins that the owner got for pricing all products of the week. The owner can share the news with others.
 */
export const ValuroCongratulations = ({
  sheetRef,
  reward = {},
  onClose,
  screenName: current_screen_name,
}: ValuroCongratulationsProps) => {
  const styles = useStyles();
  const { pending, waitFor } = usePending();
  const { name, description, amount } = reward;
  const report = (popup_name: string, button_name: string) =>
    click_popup_button({ parameters: { popup_name, button_name, current_screen_name } });
  const close = () => {
    report(popUpNames.ValuroReward, CLOSE);
    closeBottomSheetByRef(sheetRef);
    onClose?.();
  };
  const share = () => {
    report(popUpNames.ValuroSuccessReward, SHARE_ON_FACEBOOK);
    waitFor('link', async () => nativeBridge.nativeShowFBDialog(await generateValuroLink(reward), shareText(amount)));
  };
  return (
    <RewardSheet
      sheetRef={sheetRef}
      maxHeight={500}
      title={texts.CONGRATULATIONS}
      text={description || [texts.NAKAPANAL_KA_NG, amount, texts.TOKARA_EXCLAMATION].join(' ')}
      onClose={close}
      testID={prefix}
      confetti={<ZTConfetti isVisible />}
    >
      <View style={styles.prize}>
        <ZTCoin width={40} height={40} />
        {name ? <Text style={styles.name}>{name}</Text> : null}
      </View>
      <LargeButton
        label={texts.SHARE_ON_FACEBOOK}
        onPress={share}
        isLoading={pending !== ''}
        buttonStyles={styles.button}
        buttonTestID={`${prefix}share-btn`}
      />
      <LargeButton
        isPlain
        label={appStrings.CLOSE}
        onPress={close}
        textStyles={styles.underlined}
        buttonTestID={prefix + ids.CLOSE_BTN}
      />
    </RewardSheet>
  );
};

const useStyles = createStyles((theme) => ({
  prize: { ...Containers.rowCenterCenter, gap: 12, marginVertical: 16 },
  name: { ...Typography.boldText, ...TextSize.header, color: theme.textHigh },
  button: { alignSelf: 'stretch' },
  underlined: { textDecorationLine: 'underline', color: theme.textPrimary },
}));
