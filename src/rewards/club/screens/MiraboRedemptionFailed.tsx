import { click_button } from '@/analytics/events/popups';
import { ResultFrame } from '@/checkout/components/ResultFrame';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { useTellInFront } from '@/core/screenFocus';
import { usePending } from '@/core/usePending';
import { useClubTiming } from '@/rewards/club/components/useClubTiming';
import { useRedeemVouchers } from '@/rewards/club/requests/useRedeemVouchers';
import { texts } from '@/rewards/club/texts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { LoadingModal } from '@/ui/modals/LoadingModal';

const screenName = screenNames.MiraboRedemptionFailed;

/** Tells the owner that the service refused the promo or didn't answer. The owner can send the same promo again. */
const MiraboRedemptionFailed = ({ route: { params }, navigation }: ScreenProps<'MiraboRedemptionFailed'>) => {
  const { variables, vouchers, fromScreen, reason } = params;
  const { mobile_number } = variables ?? {};
  useClubTiming({ fromScreen, screenName, component: 'miraboRedemptionFailed', start: 'TTI_START_MIRABO_REDEMPTION' });
  const { pending, waitFor } = usePending();
  const tellInFront = useTellInFront();
  const { redeemCoupon } = useRedeemVouchers({
    onCompleted: ({ amount_earned: peso, redeemed_at: redeemedAt }) =>
      tellInFront(() => navigation.navigate('MiraboRedemptionSuccess', { vouchers, peso, redeemedAt, mobile_number })),
    onErrorRedeemCoupon: (latest) => navigation.setParams({ reason: latest }),
  });
  const leave = () => navigation.navigate('MiraboHome');
  const report = (button: string) =>
    click_button({ parameters: { 'Button Name': button, mobile_number, current_screen_name: screenName } });
  return (
    <ResultFrame
      screenName={screenName}
      otherViewScreenParams={{ mobile_number }}
      onPressBack={leave}
      backIcon={{ iconName: iconNames.XMARK }}
      image={illustrationNames.FAILED}
      title={texts.MIRABO_PROMO_REDEMPTION_FAILED}
      description={reason ?? texts.PAUMANHIN_HINDI_MAPROCESO_ANG_REQUEST}
      testID="mirabo-failed-redemption"
      foot={
        <>
          <LargeButton
            label={appStrings.TRY_AGAIN}
            onPress={() => {
              report(ButtonNames.TRY_AGAIN);
              if (variables) waitFor(texts.REDEEMING, () => redeemCoupon(variables));
            }}
            buttonTestID="mirabo-failed-redemption-try-again-btn"
          />
          <LargeButton
            isPlain
            label={appStrings.CANCEL}
            onPress={() => {
              report(ButtonNames.Cancel);
              leave();
            }}
            buttonTestID="mirabo-failed-redemption-cancel-btn"
          />
          <LoadingModal show={pending !== ''} message={pending} />
        </>
      }
    />
  );
};

export default MiraboRedemptionFailed;
