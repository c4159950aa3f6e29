import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { click_button } from '@/analytics/events/popups';
import { texts as shelfTexts } from '@/catalog/shelfTexts';
import { catalogTestIds } from '@/catalog/testIds';
import { texts } from '@/catalog/texts';
import { ButtonNames } from '@/contract/names/buttonNames';
import { appStrings } from '@/core/appStrings';
import { getFormattedPesos } from '@/core/values/money';
import { activeMerchantSlice } from '@/goods/state/activeMerchantSlice';
import { useCartDataPerMerchant } from '@/goods/state/useCartDataPerMerchant';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { Colors } from '@/ui/styles/colors';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface QuickCheckoutProps {
  onPressCheckout?: () => void;
  screenName?: string;
  /** True if `onPressCheckout` adds products to the cart. The label of the button then says so. */
  isCartBuilderScreen?: boolean;
  isAddToCartBTNDisabled?: boolean;
  // These three fields are shown instead of the values from the cart.
  subText?: string;
  customQuantity?: number;
  price?: number;
}

/** A bar with a button that leads to the checkout. It shows what the owner has in the cart from the active supplier. */
export const QuickCheckout = ({
  onPressCheckout,
  screenName = '',
  isCartBuilderScreen = false,
  isAddToCartBTNDisabled = false,
  subText,
  customQuantity,
  price,
}: QuickCheckoutProps) => {
  const styles = useStyles();
  const merchantId = useSelector(activeMerchantSlice.selectors.merchant).id;
  const { quantity, amount, amountNoShippingFee } = useCartDataPerMerchant({ merchantId });
  // An empty cart has no delivery fee.
  const cartAmount = amountNoShippingFee > 0 ? amount : amountNoShippingFee;
  const count = customQuantity ?? quantity;
  const press = () => {
    const button_name = isCartBuilderScreen ? ButtonNames.ADD_TO_CART : ButtonNames.QUICK_CHECKOUT;
    click_button({ parameters: { current_screen_name: screenName, button_name } });
    onPressCheckout?.();
  };
  const dimmed = isAddToCartBTNDisabled && styles.dimmed;
  return (
    <View style={[styles.bar, isAddToCartBTNDisabled && styles.off]}>
      <View style={styles.sum} {...getID(catalogTestIds.SHELF_UI.QUICK_CHECKOUT)}>
        <Text style={styles.count} numberOfLines={1} maxFontSizeMultiplier={1.2}>
          {count} {subText || shelfTexts.QUICK_CHECKOUT_SUBTEXT(count)}
        </Text>
        <Text style={styles.amount} maxFontSizeMultiplier={1.2}>
          {getFormattedPesos(price ?? cartAmount)}
        </Text>
      </View>
      <View style={styles.arrow} aria-hidden>
        <View style={[styles.triangle, styles.third, dimmed]} />
        <View style={[styles.triangle, styles.second, dimmed]} />
        <View style={[styles.triangle, styles.first]} />
      </View>
      <ZTButton
        label={isCartBuilderScreen ? texts.ADD_TO_CART_SMALL : appStrings.CHECKOUT}
        isDisabled={isAddToCartBTNDisabled}
        onPress={press}
        buttonStyles={styles.button}
        textStyles={styles.label}
        maxFontSizeMultiplier={1.1}
        buttonTestID={catalogTestIds.SHELF_UI.CHECKOUT}
      />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  bar: { flexDirection: 'row', height: 46, backgroundColor: theme.primaryBase },
  off: { backgroundColor: theme.surface },
  sum: { flex: 1, justifyContent: 'center', paddingLeft: 14, backgroundColor: theme.iconLightBG },
  count: { ...Typography.regularText, ...TextSize.note, color: theme.lightBGMid },
  amount: { ...Typography.boldText, fontSize: 15, lineHeight: 20, color: theme.lightBGHigh },
  arrow: { width: 51 },
  triangle: {
    position: 'absolute',
    top: 0,
    width: 0,
    height: 0,
    borderTopWidth: 23,
    borderBottomWidth: 23,
    borderLeftWidth: 23,
    borderTopColor: 'transparent',
    borderBottomColor: 'transparent',
  },
  first: { left: 0, borderLeftColor: theme.iconLightBG },
  second: { left: 14, borderLeftColor: Colors.orangePalette.coral },
  third: { left: 28, borderLeftColor: Colors.orangePalette.coral },
  dimmed: { opacity: 0.5 },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: theme.primaryBase },
  label: { ...Typography.boldText, fontSize: 16, lineHeight: 24, color: theme.colorBGTextHigh },
}));
