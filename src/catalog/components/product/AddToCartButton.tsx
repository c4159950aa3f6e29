import { type RefObject, useContext, useState } from 'react';
import { type ScrollView, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { screensHistorySlice } from '@/analytics/state/screensHistorySlice';
import { DiscoveryItemSku } from '@/catalog/components/bundle/DiscoveryItemSku';
import { useDiscoveryProducts } from '@/catalog/components/bundle/useDiscoveryProducts';
import { PesoText } from '@/catalog/components/price/PesoText';
import { texts } from '@/catalog/productTexts';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import type { ProductRecord } from '@/contract/records/product';
import { appStrings } from '@/core/appStrings';
import type { RouteParams } from '@/core/routes';
import { isFlagEnabled } from '@/core/state/featureFlags';
import { useRouteParams } from '@/core/useRouteParams';
import { getFormattedPesos } from '@/core/values/money';
import { sum, toNumber } from '@/core/values/numbers';
import { processAddToCartData } from '@/goods/rules/cart/lines/processAddToCartData';
import { canBeChosen } from '@/goods/rules/cart/lines/refreshedEntries';
import { validateProductsMinQtyAddToCart } from '@/goods/rules/cart/minimumOrder';
import { netAmount } from '@/goods/rules/cart/totals';
import { isMorningQuestionDue } from '@/messages/state/morningQuestion';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { HeroMissionInfo } from '@/vouchers/components/goals/HeroMissionInfo';
import { addSelectedProducts } from './addSelectedProducts';
import { SelectedProductsContext } from './selectedProducts';

interface AddToCartButtonProps {
  /** The packs of one product. Each `quantity` is the one that the owner has chosen. */
  products?: readonly ProductRecord[];
  /** The scroll view of the screen. It scrolls to its end when the packs are in the cart. */
  scrollViewRef?: RefObject<ScrollView | null>;
  /** Shows a question that the owner must answer before morning deals are added to the cart. */
  onOpenDripQ?: () => void;
  buttonTestId?: string;
  searchQuery?: string;
}

const noProduct = { id: '' };

/** The total of the chosen packs, and the button that puts them into the cart. */
export const AddToCartButton = ({
  products = [],
  scrollViewRef,
  onOpenDripQ,
  buttonTestId = '',
  searchQuery = '',
}: AddToCartButtonProps) => {
  const styles = useStyles();
  const [product] = products;
  const { updateNewSelectedProducts } = useContext(SelectedProductsContext);
  const { customListID, addToCartAdditionalParams } = useRouteParams<RouteParams<'Product'>>();
  const { currentScreen, previousScreen } = useSelector(screensHistorySlice.selectors.all);
  const { discoveryProducts, hasBundle, isDiscoveryItem: isUptrade } = useDiscoveryProducts(product ?? noProduct);
  const [isDiscoveryWanted, setIsDiscoveryWanted] = useState(false);

  // Leave out packs that have sold out in the meantime. Otherwise the other packs couldn't be added.
  const chosen = products.filter((pack) => toNumber(pack.quantity) > 0 && canBeChosen(pack));
  const entries = Object.values(processAddToCartData({ products: chosen }));
  const count = sum(entries.map(({ quantity }) => quantity));
  const addItemToCart = () => {
    if (isUptrade && !hasBundle) setIsDiscoveryWanted(true);
    return addSelectedProducts({
      products: chosen,
      isUptrade,
      searchQuery,
      customListID,
      addToCartAdditionalParams,
      onAdded: () => {
        updateNewSelectedProducts(products);
        scrollViewRef?.current?.scrollToEnd();
      },
    });
  };
  const press = () => {
    if (onOpenDripQ && isMorningQuestionDue(previousScreen)) onOpenDripQ();
    else addItemToCart();
  };
  return (
    <ScreenFoot>
      {isFlagEnabled(featureFlagKeys.IS_OWS_ENABLED) ? null : (
        <View style={styles.goal}>
          <HeroMissionInfo merchantId={product?.merchant_id} selectedProducts={products} screenName={currentScreen} />
        </View>
      )}
      {isFlagEnabled(featureFlagKeys.IS_ATC_UPTRADE_ENABLED) ? (
        <DiscoveryItemSku
          visible={isDiscoveryWanted && !hasBundle}
          screenName={currentScreen}
          discoveryProducts={discoveryProducts}
          product={product}
          onClose={() => setIsDiscoveryWanted(false)}
        />
      ) : null}
      {count > 0 ? (
        <View style={styles.total}>
          <Text style={styles.count}>{texts.chosen(count)}</Text>
          <PesoText
            amount={getFormattedPesos(netAmount(entries))}
            style={styles.amount}
            centavosStyle={styles.centavos}
          />
        </View>
      ) : null}
      <LargeButton
        label={appStrings.ADD_TO_CART}
        buttonStyles={styles.button}
        isDisabled={count <= 0 || !validateProductsMinQtyAddToCart(entries)}
        onPress={press}
        buttonTestID={buttonTestId}
      />
    </ScreenFoot>
  );
};

const useStyles = createStyles((theme) => ({
  goal: { flexDirection: 'row', marginHorizontal: -14, marginTop: -4 },
  total: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  count: { ...Typography.regularText, ...TextSize.text, color: theme.textMid },
  amount: { ...Typography.boldText, fontSize: 17, lineHeight: 24, color: theme.textHigh },
  centavos: { fontSize: 12 },
  button: { minHeight: 56 },
}));
