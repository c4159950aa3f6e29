import { Text, View } from 'react-native';
import { lineTexts as texts } from '@/cart/lineTexts';
import { testIds } from '@/cart/testIds';
import { DisplayBundleInclusions } from '@/catalog/components/DisplayBundleInclusions';
import { MinOrderQuantityNudge } from '@/catalog/components/pieces/MinOrderQuantityNudge';
import { BonusCoins } from '@/catalog/components/price/BonusCoins';
import { Price } from '@/catalog/components/price/Price';
import { BonusCoinSource } from '@/contract/catalog';
import { iconNames } from '@/contract/names/iconNames';
import type { CartProductEntry } from '@/contract/records/cart';
import { isReturnsSkuPage } from '@/core/values/screenTests';
import { isBuyCustomListSource } from '@/goods/rules/deals/kinds';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { isPickList } from './isPickList';
import { UpdatedQuantityInCart, type UpdatedQuantityInCartProps } from './UpdatedQuantityInCart';

interface ProductDetailsProps extends Omit<UpdatedQuantityInCartProps, 'item' | 'quantity' | 'customInputTextStyles'> {
  item: CartProductEntry;
  productName?: string;
  size?: string;
  /** Asks if the owner wants to remove the line. */
  onShowModal?: () => void;
  /** True if the app's maker delivers the product. */
  isZentaro?: boolean;
  isShowMinQtyNudge?: boolean;
  /** The part of the app that shows this line, as a `VoucherSource`. */
  config?: string;
  /** True if discounts and coins may appear later. The line then keeps its height when they appear. */
  keepsHeight?: boolean;
}

/** The details beside a line's picture: name, price and quantity. */
export const ProductDetails = ({
  item,
  productName = '',
  size = '',
  onShowModal,
  isZentaro = false,
  isShowMinQtyNudge = false,
  config = '',
  keepsHeight = false,
  onQtyInteraction,
  ...stepper
}: ProductDetailsProps) => {
  const styles = useStyles();
  const { index = 0, currentScreen } = stepper;
  const product = { ...item.productInfo, quantity: item.quantity };
  const isCompact = isBuyCustomListSource(config);
  const canBeEmpty = isPickList(currentScreen, config);

  const quantity = (
    <View style={styles.stepper}>
      <UpdatedQuantityInCart
        {...stepper}
        item={item}
        quantity={item.quantity}
        allowRemoveItemFeature={canBeEmpty}
        {...(isCompact && { onQtyInteraction, customInputTextStyles: styles.compactQuantity })}
      />
    </View>
  );
  const price = (
    <View style={isCompact ? styles.compactPrices : [styles.prices, keepsHeight && styles.heightless]}>
      <Price
        product={product}
        multiplyQuantity
        showSlashedPrice={isCompact || !isReturnsSkuPage(currentScreen)}
        priceTextStyle={styles.price}
        slashedPriceTextStyle={styles.slashed}
      />
      {isZentaro && (
        <View style={styles.coins}>
          <BonusCoins product={product} option={BonusCoinSource.CART} />
        </View>
      )}
    </View>
  );
  const nudge = isShowMinQtyNudge && <MinOrderQuantityNudge minQty={product.min_qty} />;

  if (isCompact) {
    return (
      <View style={styles.details}>
        <View style={styles.top}>
          <Text style={styles.compactName} numberOfLines={2}>
            {productName}
          </Text>
          {quantity}
        </View>
        {price}
        {nudge}
      </View>
    );
  }
  return (
    <View style={styles.details}>
      <View style={styles.top}>
        <View style={styles.words}>
          <Text style={styles.name} numberOfLines={2}>
            {productName}
          </Text>
          {size ? <Text style={styles.size}>{size}</Text> : null}
        </View>
        {!canBeEmpty && (
          <TouchableOpacity
            style={styles.remove}
            onPress={onShowModal}
            activeOpacity={0.8}
            accessibilityRole="button"
            accessibilityLabel={texts.REMOVE_ITEM(productName)}
            {...getID(`${testIds.EDIT_CART_SCREEN.REMOVE_ITEM}-${index}`)}
          >
            <FAIcon icon={iconNames.TIMES_CIRCLE} size={20} color={styles.size.color} />
          </TouchableOpacity>
        )}
      </View>
      <DisplayBundleInclusions bundle={product} />
      <View style={styles.bottom}>
        {quantity}
        {price}
      </View>
      {nudge}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  details: { flex: 1, gap: 6 },
  top: { ...Containers.rowBetweenStart, gap: 8 },
  words: { flex: 1 },
  name: { ...Typography.titleText, lineHeight: 19, color: theme.textHigh },
  compactName: { ...Typography.regularText, ...TextSize.row, flex: 1, color: theme.textHigh },
  size: { ...Typography.regularText, ...TextSize.note, marginTop: 2, color: theme.textLow },
  // The button is larger than its icon. The negative margins keep the name in place.
  remove: {
    ...Containers.columnCenterCenter,
    width: 44,
    height: 44,
    marginTop: -12,
    marginRight: -12,
    marginBottom: -12,
  },
  bottom: { ...Containers.rowBetweenCenter, gap: 8 },
  // The stepper leaves room for a text on its left. This margin removes the room, because there is no text here.
  stepper: { flexDirection: 'row', width: 132, marginLeft: -8 },
  compactQuantity: { fontSize: 15 },
  prices: { flex: 1, alignItems: 'flex-end' },
  heightless: { justifyContent: 'center', height: 0 },
  coins: { flexDirection: 'row' },
  compactPrices: { ...Containers.rowStartCenter, gap: 8 },
  price: { ...Typography.boldText, fontSize: 15, lineHeight: 20, textAlign: 'right', color: theme.textHigh },
  slashed: {
    ...Typography.regularText,
    ...TextSize.note,
    textAlign: 'right',
    textDecorationLine: 'line-through',
    color: theme.textLow,
  },
}));
