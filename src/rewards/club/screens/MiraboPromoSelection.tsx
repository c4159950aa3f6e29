import { useState } from 'react';
import { Text, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { setTTIStartTime } from '@/analytics/timing';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { ScreenProps } from '@/core/feature';
import { useTellInFront } from '@/core/screenFocus';
import { usePending } from '@/core/usePending';
import { ClubFrame } from '@/rewards/club/components/ClubFrame';
import { RedemptionLimitModal } from '@/rewards/club/components/RedemptionLimitModal';
import { useClubTiming } from '@/rewards/club/components/useClubTiming';
import { VoucherListItem } from '@/rewards/club/components/VoucherListItem';
import { useRedeemVouchers } from '@/rewards/club/requests/useRedeemVouchers';
import { exceededLimit } from '@/rewards/club/rules/limits';
import { miraboClubTestIds } from '@/rewards/club/testIds';
import { texts } from '@/rewards/club/texts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { ZTFlatList } from '@/ui/lists/ZTFlatList';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = screenNames.MiraboPromoSelection;
const ids = miraboClubTestIds.COUPON_SELECTION;

/** The promos of one customer. The owner can give one at a time. */
const MiraboPromoSelection = ({ route: { params }, navigation }: ScreenProps<'MiraboPromoSelection'>) => {
  const styles = useStyles();
  const { vouchers = [], mobile_number = '', storeRedemptionLimitStatus, sukiRedemptionLimitStatus } = params;
  const { fromScreen } = params;
  useClubTiming({ fromScreen, screenName, component: 'miraboPromoSelection', start: 'TTI_START_MIRABO_COUPONS' });
  const [{ id, pesos }, setChosen] = useState({ id: '', pesos: 0 });
  const [isLimitShown, setLimitShown] = useState(false);
  const { pending, waitFor } = usePending();
  const tellInFront = useTellInFront();
  const limit = exceededLimit(pesos, storeRedemptionLimitStatus, sukiRedemptionLimitStatus);

  const variables = { mobile_number, passcode: '', coupon_ids: [id] };
  const redeemed = { vouchers: vouchers.filter((voucher) => voucher.id === id), fromScreen: screenName };
  const { redeemCoupon } = useRedeemVouchers({
    onCompleted: ({ amount_earned: peso, redeemed_at: redeemedAt }) =>
      tellInFront(() =>
        navigation.navigate('MiraboRedemptionSuccess', { ...redeemed, peso, redeemedAt, mobile_number }),
      ),
    onErrorRedeemCoupon: (reason) =>
      tellInFront(() => navigation.navigate('MiraboRedemptionFailed', { ...redeemed, variables, reason })),
  });

  const redeem = () => {
    const button = { 'Button Name': ButtonNames.Redeem_Promos, promos_redeemed: [id] };
    click_button({ parameters: { ...button, mobile_number, current_screen_name: screenName } });
    if (limit) return setLimitShown(true);
    setTTIStartTime({ key: storageKeys.TTI_START_MIRABO_REDEMPTION });
    waitFor(texts.REDEEMING, () => redeemCoupon(variables));
  };

  return (
    <ClubFrame screenName={screenName} helpID={ids.FAQ_BTN} mobile_number={mobile_number}>
      <ZTFlatList
        data={vouchers}
        extraData={id}
        keyExtractor={(voucher) => voucher.id}
        renderItem={({ item }) => (
          <VoucherListItem
            voucher={item}
            updateCheckedList={(chosen, _, worth) => setChosen({ id: chosen, pesos: worth })}
            testIdPrefix={ids.PREFIX}
            isSelected={item.id === id}
          />
        )}
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <View>
            <Text style={styles.title} accessibilityRole="header">
              {texts.CHOOSE_PROMOS_TO_GIVE}
            </Text>
            <Text style={styles.text}>{texts.DAPAT_BILHIN_NG_CUSTOMER}</Text>
          </View>
        }
      />
      <ScreenFoot>
        <LargeButton
          label={texts.REDEEM_PROMO}
          onPress={redeem}
          isDisabled={!id}
          buttonTestID={ids.REDEEM_PROMOS_BTN}
        />
      </ScreenFoot>
      <LoadingModal show={pending !== ''} message={pending} />
      <RedemptionLimitModal
        visible={isLimitShown}
        limit={limit}
        screenName={screenName}
        handleButtonPress={() => setLimitShown(false)}
      />
    </ClubFrame>
  );
};

export default MiraboPromoSelection;

const useStyles = createStyles((theme) => ({
  list: { gap: 8, paddingHorizontal: 14, paddingBottom: 16 },
  title: { ...Typography.boldText, ...TextSize.lead, color: theme.textHigh },
  text: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
}));
