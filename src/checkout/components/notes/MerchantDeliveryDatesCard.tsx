import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import type { MerchantRecord } from '@/contract/records/merchant';
import { appStrings } from '@/core/appStrings';
import { dateFormats } from '@/core/values/dateFormats';
import { formatDate } from '@/core/values/dates';
import { getFormattedPesos } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { noteTexts as texts } from '@/goods/noteTexts';
import { getDeliveryFee } from '@/goods/rules/cart/deliveryFee';
import {
  CARD_CONTENT,
  getCartMOQStatus,
  getInitialMOQData,
  getMinimumOrderAmount,
  MOQSTATES,
} from '@/goods/rules/cart/minimumOrder';
import { useCartDataPerMerchant } from '@/goods/state/useCartDataPerMerchant';
import { useGetIsSimplifiedOrderingFlow } from '@/goods/state/useGetIsSimplifiedOrderingFlow';
import { cardEdge } from '@/ui/styles/cardEdge';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { DeliveryDetail } from './DeliveryDetail';
import { ProgressBarDetail } from './ProgressBarDetail';

interface RowStyles {
  progressingStateDetailContainerStyles?: StyleProp<ViewStyle>;
  customMainTextStyles?: StyleProp<TextStyle>;
  customSubTextStyles?: StyleProp<TextStyle>;
}

interface MerchantDeliveryDatesCardProps extends RowStyles {
  merchant?: Partial<MerchantRecord>;
  showHeading?: boolean;
  customHeading?: () => ReactNode;
  showDeliveryDate?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
}

/** Shows how much the cart lacks for a supplier's minimum, and when that supplier can deliver. */
export const MerchantDeliveryDatesCard = ({
  merchant = {},
  showHeading = true,
  customHeading,
  showDeliveryDate = true,
  containerStyles,
  ...rowStyles
}: MerchantDeliveryDatesCardProps) => {
  const styles = useStyles();
  const isSimplified = useGetIsSimplifiedOrderingFlow();
  const { icon, label } = CARD_CONTENT.DELIVERY_DETAILS;
  return (
    <View style={[styles.card, containerStyles]}>
      {showHeading && <Text style={styles.heading}>{merchant.name}</Text>}
      {customHeading?.()}
      {isSimplified && <MinimumOrder merchant={merchant} {...rowStyles} />}
      {showDeliveryDate && (
        <DeliveryDetail
          icon={icon}
          label={label}
          description={formatDate(merchant.earliest_delivery_day, dateFormats.ddddMMMMDDyyyyy)}
        />
      )}
    </View>
  );
};

const MinimumOrder = ({
  merchant,
  progressingStateDetailContainerStyles,
  customMainTextStyles,
  customSubTextStyles,
}: RowStyles & { merchant: Partial<MerchantRecord> }) => {
  const { amountNoShippingFee: amount = 0 } = useCartDataPerMerchant({ merchantId: merchant.id });
  const hasFee = getDeliveryFee(merchant) > 0;
  const minimum = hasFee ? toNumber(merchant.minimum_order) : getMinimumOrderAmount(merchant);
  const state = getCartMOQStatus(amount, minimum);
  if (minimum === 0) return null;
  if (state === MOQSTATES.INITIAL) {
    const { icon, name } = getInitialMOQData(merchant);
    return <DeliveryDetail icon={icon} label={name} description={getFormattedPesos(minimum)} />;
  }
  if (state === MOQSTATES.COMPLETED) {
    return (
      <DeliveryDetail
        icon={hasFee ? iconNames.TAGS : iconNames.CART_CIRCLE_CHECKED}
        description={(hasFee ? texts.FREE_DELIVERY_CAPITAL : appStrings.MINIMUM_ORDER) + texts.REACHED}
      />
    );
  }
  return (
    <ProgressBarDetail
      progress={amount / minimum}
      mainText={`${texts.ADD} ${getFormattedPesos(minimum - amount)} `}
      subText={hasFee ? texts.MERCHANT_FOR_FREE_DELIVERY : texts.MERCHANT_TO_CHECKOUT}
      leftIcon={hasFee ? iconNames.TAGS : undefined}
      rightIcon={hasFee ? undefined : iconNames.CART_CIRCLE_CHECKED}
      showProgressBar={!hasFee}
      containerStyles={progressingStateDetailContainerStyles}
      mainTextStyles={customMainTextStyles}
      subTextStyles={customSubTextStyles}
    />
  );
};

const useStyles = createStyles((theme) => ({
  card: { ...cardEdge(theme), gap: 12, padding: 12, backgroundColor: theme.surface },
  heading: { ...Typography.boldText, ...TextSize.lead, color: theme.textHigh },
}));
