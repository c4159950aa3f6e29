import { useEffect, useRef } from 'react';
import { Text, View } from 'react-native';
import { view_CRM_banner } from '@/analytics/events/promotions';
import { useMerchant } from '@/catalog/components/merchants/useMerchant';
import { customBannerIds } from '@/contract/names/analyticsNames';
import { iconNames } from '@/contract/names/iconNames';
import { getDisplayAmount, getFormattedPesos } from '@/core/values/money';
import { noteTexts as texts } from '@/goods/noteTexts';
import { useGetDeliveryFee } from '@/goods/state/useGetDeliveryFee';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { ToolTipArrow } from '@/ui/overlays/ToolTipArrow';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { CostLine } from './CostLine';

interface NonZTDeliveryNoteProps {
  minOrderAmount: number;
  /** The price of the goods, with the delivery fee. */
  cartAmount: number;
  merchantId: string;
  amountNoShippingFee: number;
  /** True if the cart can't be ordered and another message says why. */
  hasError: boolean;
  screenName: string;
}

/** The delivery fee of a supplier that delivers its goods itself, and how the owner can save the fee. */
export const NonZTDeliveryNote = ({
  minOrderAmount,
  cartAmount,
  merchantId,
  amountNoShippingFee,
  hasError,
  screenName,
}: NonZTDeliveryNoteProps) => {
  const styles = useStyles();
  const { merchant, navigateToMerchantHome } = useMerchant({ merchant_id: merchantId });
  const { fee, shippingFeeNameCOD } = useGetDeliveryFee({ merchant_id: merchantId, cartAmount: amountNoShippingFee });
  const { runViewCRMBannerEvent } = view_CRM_banner();
  const canBeSaved = minOrderAmount > cartAmount && merchant.shipping_fee_always_on !== true;
  const isReported = useRef(false);
  useEffect(() => {
    if (!canBeSaved || isReported.current) return;
    isReported.current = true;
    runViewCRMBannerEvent({
      banner_id: customBannerIds.MYCARTS_MINORDER_BANNER,
      merchant_id: merchantId,
      current_screen_name: screenName,
    });
  }, [canBeSaved]);
  if (hasError) return null;
  return (
    <View>
      <CostLine name={shippingFeeNameCOD} value={getDisplayAmount(fee)} />
      {canBeSaved && (
        <>
          <ToolTipArrow direction="up" toolTipArrowStyles={styles.arrow} />
          <TouchableOpacity
            style={styles.nudge}
            onPress={() => navigateToMerchantHome()}
            activeOpacity={0.8}
            accessibilityRole="button"
          >
            <Text style={styles.words}>
              {`${texts.FREE_DELIVERY_WHEN_ADD_MORE}${getFormattedPesos(minOrderAmount - (cartAmount - fee))}!`}
            </Text>
            <FAIcon icon={iconNames.CHEVRON_RIGHT} size={18} color={styles.words.color} />
          </TouchableOpacity>
        </>
      )}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  arrow: { alignSelf: 'flex-start', marginLeft: 24, borderBottomColor: theme.highlight },
  nudge: {
    ...Containers.rowStartCenter,
    gap: 8,
    minHeight: 44,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 10,
    backgroundColor: theme.highlight,
  },
  words: { ...Typography.semiBoldText, ...TextSize.row, flex: 1, color: theme.accentText },
}));
