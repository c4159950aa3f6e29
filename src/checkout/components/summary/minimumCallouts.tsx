import type { ColorValue, StyleProp, ViewStyle } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import type { CartData } from '@/contract/records/cart';
import type { MerchantRecord } from '@/contract/records/merchant';
import { getFormattedPesos } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { getMinimumOrderAmount } from '@/goods/rules/cart/minimumOrder';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { Callout } from './Callout';
import { PartlyColoredText } from './PartlyColoredText';

interface MinimumCalloutProps {
  icon?: string;
  mainText?: string;
  mainTextColor?: ColorValue;
  subText?: string;
  containerStyles?: StyleProp<ViewStyle>;
  wrapperStyles?: StyleProp<ViewStyle>;
  merchant?: Partial<MerchantRecord>;
  cartData?: Partial<Pick<CartData, 'amountNoShippingFee'>>;
}

interface MOQCheckoutProps extends MinimumCalloutProps {
  showButton?: boolean;
  buttonLabel?: string;
  onPressButton?: () => void;
}

/** Shows how much is missing for the supplier's minimum order. Use it only if something is missing. */
export const MOQCheckout = ({
  icon = iconNames.CIRCLE_EXCLAMATION,
  mainText = '',
  mainTextColor,
  subText,
  showButton = true,
  buttonLabel = '',
  onPressButton,
  merchant = {},
  cartData: { amountNoShippingFee = 0 } = {},
  ...box
}: MOQCheckoutProps) => {
  const styles = useStyles();
  const missing = getFormattedPesos(getMinimumOrderAmount(merchant) - amountNoShippingFee);
  return (
    <Callout points="down" {...box}>
      <FAIcon icon={icon} size={18} color={styles.icon.color} />
      <PartlyColoredText mainText={`${mainText} ${missing}`} textColor={mainTextColor} subText={subText} />
      {showButton && (
        <ZTButton
          label={buttonLabel}
          onPress={onPressButton}
          buttonStyles={styles.button}
          textStyles={styles.buttonLabel}
          hitSlop={6}
        />
      )}
    </Callout>
  );
};

/** Shows how much is missing for free delivery. */
export const MOQFreeDelivery = ({
  icon = iconNames.CHEVRON_RIGHT,
  mainText = '',
  mainTextColor,
  subText,
  onPressIcon,
  merchant = {},
  cartData: { amountNoShippingFee = 0 } = {},
  ...box
}: MinimumCalloutProps & { onPressIcon?: () => void }) => {
  const styles = useStyles();
  const minimum = toNumber(merchant.minimum_order);
  const missing = minimum ? getFormattedPesos(minimum - amountNoShippingFee) : '';
  return (
    <Callout points="up" onPress={onPressIcon} {...box}>
      <PartlyColoredText
        mainText={`${mainText} ${missing}`}
        textColor={mainTextColor}
        subText={subText}
        textContainerStyles={styles.words}
      />
      {onPressIcon && <FAIcon icon={icon} size={18} color={styles.icon.color} />}
    </Callout>
  );
};

const useStyles = createStyles((theme) => ({
  icon: { color: theme.primaryBase },
  words: { flex: 1 },
  button: {
    minHeight: 32,
    justifyContent: 'center',
    marginLeft: 'auto',
    paddingHorizontal: 12,
    borderRadius: 10,
    borderWidth: 2,
    borderColor: theme.primaryBase,
  },
  buttonLabel: { ...Typography.boldText, ...TextSize.row, color: theme.textPrimary },
}));
