import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import type { ExternalPromoLimit } from '@/contract/records/club';
import { PROMO_CODE_REFUSALS } from '@/contract/scanner';
import { appStrings } from '@/core/appStrings';
import { emitAppEvent, productRefreshEvents } from '@/core/events';
import type { ScreenProps } from '@/core/feature';
import { useTellInFront } from '@/core/screenFocus';
import { usePending } from '@/core/usePending';
import { getShortPesos } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { RedemptionLimitModal } from '@/rewards/club/components/RedemptionLimitModal';
import { redeemExternalVoucher, STORE_EXTERNAL_PROMO_STATUS } from '@/rewards/club/requests/promoCodes';
import { leftOf } from '@/rewards/club/rules/limits';
import { miraboClubTestIds } from '@/rewards/club/testIds';
import { texts } from '@/rewards/club/texts';
import { refusalOf } from '@/services/requests/requestFailure';
import { SignInLost } from '@/services/requests/runSignedIn';
import { useLoaded } from '@/services/requests/useLoaded';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { Highlighter } from '@/ui/components/Highlighter';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { ZTImage } from '@/ui/components/ZTImage';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = screenNames.MiraboConfirmRedemption;
const ids = miraboClubTestIds.CONFIRM_REDEMPTION_SCREEN;
const limitQuery = { query: STORE_EXTERNAL_PROMO_STATUS, location: 'STORE_EXTERNAL_PROMO_STATUS' };

/** Shows what a customer's promo code is worth, before the owner redeems it. */
const MiraboConfirmRedemption = ({ route: { params }, navigation }: ScreenProps<'MiraboConfirmRedemption'>) => {
  const styles = useStyles();
  const { voucher, isRepeated = false } = params;
  const { promo_code = '', amount_disbursed, promo, payload } = voucher;
  // Before the code is redeemed, a service may leave out the sum or the payload, or both.
  const pesos = toNumber(amount_disbursed) || toNumber(payload?.amount_disbursed);
  const picture = payload?.thumbnail_url || promo?.thumbnail_url;
  const limit = useLoaded<{ response?: ExternalPromoLimit | null }>(limitQuery);
  const { isReached, remainingLimit } = limit.data?.response ?? {};
  const left = isReached ? 0 : leftOf(remainingLimit);
  const [isLimitShown, setLimitShown] = useState(false);
  const { pending, waitFor } = usePending();
  const tellInFront = useTellInFront();

  const showResult = (status: 'SUCCESS' | 'LIMIT_REACHED' | 'FAILED' | 'REFUSED', reason?: string) =>
    tellInFront(() => navigation.replace('MiraboExternalRedemptionStatus', { status, voucher, reason }));
  const redeem = async () => {
    try {
      await redeemExternalVoucher(promo_code);
      showResult('SUCCESS');
    } catch (failure) {
      if (failure instanceof SignInLost) return;
      const refusal = refusalOf(failure);
      const isLimit = refusal === PROMO_CODE_REFUSALS.STORE_LIMIT_REACHED;
      showResult(isLimit ? 'LIMIT_REACHED' : refusal === undefined ? 'FAILED' : 'REFUSED', refusal);
    } finally {
      // Load the promos again even after an error, because the store may have received the voucher.
      emitAppEvent(productRefreshEvents.onRefreshCartPromos);
    }
  };
  const confirm = () => {
    click_button({ parameters: { 'Button Name': ButtonNames.REDEEM_PROMO, current_screen_name: screenName } });
    // Don't check the limit when the owner tries again. If only the answer was lost, the code is already redeemed and
    // counts towards the limit.
    if (!isRepeated && left < pesos) return setLimitShown(true);
    waitFor(texts.REDEEMING, redeem);
  };
  return (
    <SimpleTemplate headerTitle={texts.CONFIRM_REDEMPTION} screenName={screenName} showCartButton={false}>
      <ScrollView contentContainerStyle={styles.content}>
        {picture ? (
          <ZTImage source={{ uri: picture }} customStyles={styles.picture} />
        ) : (
          <ZTIcons icon={illustrationNames.REWARD} />
        )}
        <Text style={styles.name}>{payload?.name || promo?.name}</Text>
        {pesos > 0 && (
          <View style={styles.block} {...getID(ids.DISCOUNT_DETAILS_CONTAINER)}>
            <Text style={styles.label}>{texts.ANG_IBIBIGAY_MO_NA_DISCOUNT_KAY_SUKI_AY}</Text>
            <Text style={styles.value}>{getShortPesos(pesos)}</Text>
          </View>
        )}
        <Highlighter copy={texts.MAKAKAKUHA_KA_NG} style={styles.text} />
      </ScrollView>
      <ScreenFoot>
        <LargeButton label={appStrings.CONFIRM} onPress={confirm} buttonTestID={ids.CONFIRM_REDEMPTION_BTN} />
      </ScreenFoot>
      <LoadingModal show={pending !== ''} message={pending} />
      <RedemptionLimitModal
        visible={isLimitShown}
        limit={{ kind: 'EXTERNAL', left }}
        screenName={screenName}
        handleButtonPress={() => setLimitShown(false)}
      />
    </SimpleTemplate>
  );
};

export default MiraboConfirmRedemption;

const useStyles = createStyles((theme) => ({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 20 },
  picture: { width: 150, height: 150, borderRadius: 12 },
  name: { ...Typography.boldText, ...TextSize.title, textAlign: 'center', color: theme.textHigh },
  block: {
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'stretch',
    minHeight: 120,
    padding: 12,
    borderRadius: 12,
    backgroundColor: theme.highlight,
  },
  label: { ...Typography.regularText, ...TextSize.lead, textAlign: 'center', color: theme.textMid },
  value: { ...Typography.boldText, fontSize: 36, lineHeight: 48, color: theme.textPrimary },
  text: { ...Typography.regularText, ...TextSize.lead, maxWidth: 328, textAlign: 'center', color: theme.textMid },
}));
