import { useEffect, useRef, useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { callTTIEvent } from '@/analytics/timing';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { usePending } from '@/core/usePending';
import { RedeemRewardBottomSheet } from '@/rewards/storeRewards/components/RedeemRewardBottomSheet';
import { claimReward } from '@/rewards/storeRewards/requests/storeRewards';
import { keepClaim } from '@/rewards/storeRewards/rules/claimedReward';
import { RedeemRewards, texts } from '@/rewards/storeRewards/texts';
import { refusalOf } from '@/services/requests/requestFailure';
import { SignInLost } from '@/services/requests/runSignedIn';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { SummaryLine } from '@/ui/components/SummaryLine';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Dialog } from '@/ui/modals/Dialog';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { cardEdge } from '@/ui/styles/cardEdge';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = screenNames.RedeemReward;

/** Shows a reward's code, or the button to get it. */
const RedeemReward = ({ route: { params } }: ScreenProps<'RedeemReward'>) => {
  const styles = useStyles();
  const { id = '', description, provider } = params;
  const [claim, setClaim] = useState(params.claimedReward);
  const [failure, setFailure] = useState<{ reason?: string }>();
  const sheet = useRef<BottomSheet>(null);
  const { pending, waitFor } = usePending();
  useEffect(() => {
    callTTIEvent({
      startTimeToInteractionKey: storageKeys.TTI_START_REDEEM_VOUCHER,
      current_screen_name: screenName,
      previousScreenName: screenNames.RewardsActivity,
      shouldRemoveTTIKey: true,
    });
  }, []);

  const getCode = async () => {
    try {
      const claimed = await claimReward(id);
      keepClaim(claimed);
      setClaim(claimed);
    } catch (error) {
      if (!(error instanceof SignInLost)) setFailure({ reason: refusalOf(error) });
    }
  };
  const redeem = () => {
    closeBottomSheetByRef(sheet);
    setFailure(undefined);
    waitFor(RedeemRewards.voucherRequestMsg, getCode);
  };
  const code = claim?.coupon?.code;
  return (
    <SimpleTemplate headerTitle={RedeemRewards.title} screenName={screenName} showCartButton={false}>
      <ScrollView contentContainerStyle={styles.content}>
        <ZTIcons icon={illustrationNames.REWARD} />
        {code ? (
          <View style={styles.block}>
            <Text style={styles.text}>{RedeemRewards.voucherLabel}</Text>
            <Text style={styles.code} selectable testID="redeem-reward-code">
              {code}
            </Text>
          </View>
        ) : null}
        <View style={styles.facts}>
          {description ? <SummaryLine noLine title={RedeemRewards.sku} description={description} /> : null}
          {provider ? <SummaryLine noLine title={RedeemRewards.provider} description={provider} /> : null}
        </View>
        <Text style={styles.text}>{RedeemRewards.voucherDescription}</Text>
      </ScrollView>
      {!code && (
        <ScreenFoot>
          <LargeButton
            label={texts.REDEEM}
            onPress={() => showBottomSheetByRef(sheet)}
            buttonTestID="redeem-reward-btn"
          />
        </ScreenFoot>
      )}
      <RedeemRewardBottomSheet
        sheetRef={sheet}
        onPrimaryBtnPress={redeem}
        onSecondaryBtnPress={() => closeBottomSheetByRef(sheet)}
      />
      <LoadingModal show={pending !== ''} message={pending} />
      <Dialog
        isDark
        isVisible={failure !== undefined}
        picture={<ZTIcons icon={illustrationNames.FAILED} />}
        title={RedeemRewards.errorTitle}
        message={failure?.reason ?? RedeemRewards.errorMsg}
        onRequestClose={() => setFailure(undefined)}
        primary={{ label: appStrings.TRY_AGAIN, onPress: redeem, buttonTestID: 'redeem-reward-try-again-btn' }}
        secondary={{ label: appStrings.CLOSE, onPress: () => setFailure(undefined) }}
      />
    </SimpleTemplate>
  );
};

export default RedeemReward;

const useStyles = createStyles((theme) => ({
  content: { alignItems: 'center', gap: 16, padding: 20 },
  block: {
    alignItems: 'center',
    alignSelf: 'stretch',
    padding: 16,
    borderRadius: 12,
    backgroundColor: theme.highlight,
  },
  code: { ...Typography.boldText, ...TextSize.page, color: theme.textPrimary },
  facts: { ...cardEdge(theme), alignSelf: 'stretch', paddingHorizontal: 14 },
  text: { ...Typography.regularText, ...TextSize.text, textAlign: 'center', color: theme.textMid },
}));
