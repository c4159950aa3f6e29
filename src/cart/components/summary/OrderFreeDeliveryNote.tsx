import { useEffect } from 'react';
import { Text, View } from 'react-native';
import { click_banner, view_banner } from '@/analytics/events/promotions';
import { summaryTexts as texts } from '@/cart/summaryTexts';
import { useMerchant } from '@/catalog/components/merchants/useMerchant';
import { CostLine } from '@/checkout/components/notes/CostLine';
import { Callout } from '@/checkout/components/summary/Callout';
import { FREE_DELIVERY_NOTE_SOURCE } from '@/contract/catalog';
import { customBannerIds } from '@/contract/names/analyticsNames';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { isFlagEnabled } from '@/core/state/featureFlags';
import { getZTDeliveryFee } from '@/core/values/deliveryFee';
import { freeDeliveryNote } from '@/goods/rules/cart/freeDeliveryNote';
import { isZentaroFMCGById } from '@/goods/rules/merchants/merchantHelpers';
import { useGetDeliveryFee } from '@/goods/state/useGetDeliveryFee';
import { FAIcon } from '@/ui/icons/FAIcon';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface OrderFreeDeliveryNoteProps {
  hasExistingOrder?: boolean;
  hasMetMinAmount?: boolean;
  isVisible?: boolean;
  /** The screen that shows the note. It is one of `FREE_DELIVERY_NOTE_SOURCE`. */
  source?: string;
  merchantId: string;
  minOrderAmount?: number;
  cartAmount: number;
  amountNoShippingFee?: number;
  screenName?: string;
  allowedCheckoutAmount?: number;
}

/** These screens already show the delivery fee among their sums, so the note doesn't repeat the fee. */
const ownScreens: readonly string[] = [screenNames.ConfirmOrderActivity, screenNames.KartActivity];

/** The fee for a delivery by the app's maker, and how the owner can avoid this fee. */
export const OrderFreeDeliveryNote = ({
  hasExistingOrder,
  hasMetMinAmount,
  isVisible = false,
  source = FREE_DELIVERY_NOTE_SOURCE.CARTS,
  merchantId,
  minOrderAmount,
  cartAmount,
  amountNoShippingFee,
  screenName = '',
  allowedCheckoutAmount,
}: OrderFreeDeliveryNoteProps) => {
  const styles = useStyles();
  const { merchant, navigateToMerchantHome } = useMerchant({ merchant_id: merchantId });
  const fees = useGetDeliveryFee({ merchant_id: merchantId, cartAmount: amountNoShippingFee });
  const isOwnShop = isZentaroFMCGById(merchantId);
  // The maker also delivers for other suppliers, but these flags change only the fee of its own shop.
  const hasSmallOrderFee = isOwnShop && isFlagEnabled(featureFlagKeys.IS_SMALL_ORDER_FEE_ENABLED);
  const isSingleMission = isOwnShop && isFlagEnabled(featureFlagKeys.IS_SINGLE_MISSION_DELIVERY_ENABLED);
  const shippingFeeAlwaysOn = merchant.shipping_fee_always_on;
  const { isSmallOrder, value, savedFee, nudge } = freeDeliveryNote({
    fee: getZTDeliveryFee({
      deliveryFee: fees.fee,
      isZentaro: isOwnShop,
      hasExistingOrder,
      hasMetMinAmount,
      shippingFeeAlwaysOn,
    }),
    isFeeAlwaysOn: shippingFeeAlwaysOn,
    cartAmount,
    minOrderAmount,
    allowedCheckoutAmount,
    source,
    hasSmallOrderFee,
    isSingleMission,
  });

  const banner = { current_screen_name: screenName, banner_name: customBannerIds.DELIVERY_FEE_TOOLTIP };
  useEffect(() => {
    if (isSmallOrder) view_banner({ parameters: banner });
  }, [isSmallOrder, screenName]);
  if (!isVisible) return null;

  const press = () => {
    if (hasSmallOrderFee) click_banner({ parameters: banner });
    navigateToMerchantHome();
  };
  const name = () => {
    if (isSmallOrder) return texts.SMALL_ORDER_FEE_WITH_COLON;
    return hasSmallOrderFee || isSingleMission ? fees.shippingFeeNameWithColon : fees.shippingFeeNameCOD;
  };
  const isOwnScreen = ownScreens.includes(screenName);
  return (
    <View>
      {!isOwnScreen && (
        <CostLine
          name={name()}
          value={
            <>
              {value}
              {savedFee ? ' ' : ''}
              {savedFee ? <Text style={styles.saved}>{savedFee}</Text> : null}
            </>
          }
        />
      )}
      {nudge ? (
        <Callout points={hasSmallOrderFee && isOwnScreen ? 'down' : 'up'} onPress={press}>
          <Text style={styles.nudge}>{nudge}</Text>
          <FAIcon icon={iconNames.CHEVRON_RIGHT} size={18} color={styles.nudge.color} />
        </Callout>
      ) : null}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  saved: { ...Typography.regularText, fontSize: 13, textDecorationLine: 'line-through', color: theme.textLow },
  nudge: { ...Typography.semiBoldText, ...TextSize.row, flex: 1, color: theme.accentText },
}));
