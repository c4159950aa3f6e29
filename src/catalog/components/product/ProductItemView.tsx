import { memo, useContext } from 'react';
import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { change_quantity } from '@/analytics/events/cart';
import { screenHistory } from '@/analytics/screenHistory';
import { quantityChangeParameters, reportedId } from '@/cart/components/lines/lineEvents';
import { ConfigContentCard } from '@/catalog/components/pieces/ConfigContentCard';
import { MinOrderQuantityNudge } from '@/catalog/components/pieces/MinOrderQuantityNudge';
import { BonusCoins } from '@/catalog/components/price/BonusCoins';
import { getPriceTextColor } from '@/catalog/components/price/getPriceTextColor';
import { Price } from '@/catalog/components/price/Price';
import { catalogTestIds } from '@/catalog/testIds';
import { texts } from '@/catalog/texts';
import { BonusCoinSource } from '@/contract/catalog';
import type { ProductRecord } from '@/contract/records/product';
import { envConfig } from '@/core/settings/envConfig';
import { toNumber } from '@/core/values/numbers';
import { canBeChosen } from '@/goods/rules/cart/lines/refreshedEntries';
import { isZentaroFMCGById } from '@/goods/rules/merchants/merchantHelpers';
import { isPriceDownCard, isPriceUpCard } from '@/marketing/rules/contentCardKinds';
import { getPriceMovmentContentCardForProduct } from '@/marketing/rules/priceMovements';
import { contentCardsSlice } from '@/marketing/state/contentCardsSlice';
import { ZTQuantitySelector } from '@/ui/fields/ZTQuantitySelector';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';

import { SelectedProductsContext } from './selectedProducts';

/** The coins or the discount of a pack. Only products from the shop of the app's maker have them. */
export const BonusCoinView = ({ product }: { product: ProductRecord }) =>
  isZentaroFMCGById(product.merchant_id) ? <BonusCoins product={product} option={BonusCoinSource.ORDERING} /> : null;

const { MINUS_BUTTON, PLUS_BUTTON } = catalogTestIds.PRODUCT_DETAILS_SCREEN;

const report = (product: ProductRecord) =>
  change_quantity({
    parameters: {
      ...quantityChangeParameters(product, screenHistory().currentScreen),
      'product ID': reportedId(product),
    },
  });

interface ProductItemViewProps {
  /** One pack. Its `quantity` is the one that the owner has chosen. */
  product: ProductRecord;
  index: string;
  showPriceMovementUI?: boolean;
}

export const ProductItemView = memo(({ product, index, showPriceMovementUI = false }: ProductItemViewProps) => {
  const theme = useTheme();
  const styles = useStyles();
  const { changeQuantity, updateQuantityViaTextInput } = useContext(SelectedProductsContext);
  const contentCards = useSelector(contentCardsSlice.selectors.contentCards);
  const { id, min_qty, max_qty } = product;
  const pack = product.format || product.size;
  const quantity = toNumber(product.quantity);
  const isInactive = !canBeChosen(product);
  const { priceMovementCard } = getPriceMovmentContentCardForProduct(contentCards, product);
  const color = getPriceTextColor({
    outOfStockColor: theme.textDisabledNew,
    idealStateColor: theme.primaryBase,
    hasPriceMovement: showPriceMovementUI,
    isOutOfStock: isInactive,
    appTheme: theme,
    isSurge: isPriceUpCard(priceMovementCard),
    isRollback: isPriceDownCard(priceMovementCard),
  });
  const step = (change: 'add' | 'minus') => () => {
    changeQuantity(id, change);
    report(product);
  };
  return (
    <View style={[envConfig.testOOS && isInactive && styles.marked]}>
      <View style={styles.row}>
        <View style={styles.words}>
          <Price
            product={product}
            containerStyle={styles.prices}
            priceTextStyle={[styles.price, { color }]}
            centavosStyles={styles.centavos}
            slashedPriceTextStyle={styles.before}
            slashedPriceNote={texts.BEFORE}
          />
          <View style={styles.unit}>
            {pack ? <Text style={[styles.format, isInactive && styles.inactive]}>{`${texts.PER} ${pack}`}</Text> : null}
            <BonusCoinView product={product} />
          </View>
          {toNumber(min_qty) > 1 ? <MinOrderQuantityNudge minQty={toNumber(min_qty)} /> : null}
        </View>
        {isInactive ? (
          <Text style={styles.restocking}>{texts.RESTOCKING}</Text>
        ) : (
          <View style={styles.stepper}>
            <ZTQuantitySelector
              quantity={quantity}
              allowKeyboardInput
              maxLimit={toNumber(max_qty)}
              disabledDecrement={quantity <= 0}
              onDecrement={step('minus')}
              onIncrement={step('add')}
              onTextChange={(typed) => updateQuantityViaTextInput(id, typed)}
              onBlur={() => report(product)}
              minusButtonTestId={`${MINUS_BUTTON}-${index}`}
              plusButtonTestId={`${PLUS_BUTTON}-${index}`}
            />
          </View>
        )}
      </View>
      <ConfigContentCard product={product} quantity={quantity} containerStyles={styles.note} />
    </View>
  );
});

const useStyles = createStyles((theme) => ({
  marked: { borderWidth: 1 / 3, borderColor: 'red' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 66, paddingVertical: 8 },
  words: { flex: 1, alignItems: 'flex-start', gap: 2 },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 6 },
  price: { ...Typography.boldText, fontSize: 17, lineHeight: 24 },
  centavos: { fontSize: 12 },
  before: {
    ...Typography.regularText,
    fontSize: 12,
    lineHeight: 18,
    color: theme.textLow,
    textDecorationLine: 'line-through',
  },
  // The coins load late, so `minHeight` reserves room for them.
  unit: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, minHeight: 22 },
  format: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  inactive: { color: theme.textLow },
  stepper: { flexDirection: 'row', width: 132 },
  restocking: { ...Typography.regularText, ...TextSize.row, color: theme.textLow },
  note: { marginBottom: 8, borderTopLeftRadius: 8, borderTopRightRadius: 8, backgroundColor: theme.highlight },
}));
