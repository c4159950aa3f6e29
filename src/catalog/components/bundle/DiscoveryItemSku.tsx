import { useState } from 'react';
import { Text, View } from 'react-native';
import { bundleTexts as texts } from '@/cart/bundleTexts';
import { ImageThumbnail } from '@/catalog/components/pieces/ImageThumbnail';
import { Price } from '@/catalog/components/price/Price';
import type { ProductRecord } from '@/contract/records/product';
import { read } from '@/core/state/store';
import { getFormattedPesos } from '@/core/values/money';
import { withWholeSizes } from '@/core/values/textHelpers';
import { addToCartWithPopUp } from '@/goods/components/adding/addToCartWithPopUp';
import { upsertCartHandler } from '@/goods/components/adding/upsertCartHandler';
import { toBundleEntry } from '@/goods/rules/cart/lines/cashbackBundle';
import { ATC_UPTRADE_BUNDLE_REBATE_VALUE } from '@/goods/rules/cart/lines/uptrade';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { ZTFlatList } from '@/ui/lists/ZTFlatList';
import { cardEdge } from '@/ui/styles/cardEdge';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { DiscoverBottomSheet } from './DiscoverBottomSheet';

interface DiscoveryItemSkuProps {
  visible?: boolean;
  screenName?: string;
  /** The products to offer. If the list is empty, the sheet doesn't open. */
  discoveryProducts?: readonly ProductRecord[];
  /** The product that the owner has just added, or a pack of it. */
  product?: ProductRecord;
  /** Runs when the sheet has closed, whatever the owner has answered. */
  onClose?: () => void;
}

/** Offers other products after the owner has added a product. Ordering them together earns cashback. */
export const DiscoveryItemSku = ({
  visible = false,
  screenName,
  discoveryProducts = [],
  product,
  onClose,
}: DiscoveryItemSkuProps) => {
  const styles = useStyles();
  const [isAnswered, setIsAnswered] = useState(false);
  const isOffered = visible && discoveryProducts.length > 0;

  const addAll = async () => {
    setIsAnswered(true);
    if (!product) return;
    const { merchant_id, mother_product_id } = product;
    const trigger = Object.values(read(myCartSlice.selectors.objProductList)).find(
      ({ productInfo: one }) =>
        one.isDiscoveryItem && one.merchant_id === merchant_id && one.mother_product_id === mother_product_id,
    );
    // The sheet may open before the product is in the cart.
    const bundle = toBundleEntry(trigger ?? { productInfo: product }, discoveryProducts);
    const data = { [bundle.productInfo.id]: bundle };
    await upsertCartHandler({ data, hasToast: true, successAddToCartCallback: () => addToCartWithPopUp(data) });
  };

  return (
    <DiscoverBottomSheet
      visible={isOffered && !isAnswered}
      onClosed={() => {
        setIsAnswered(false);
        onClose?.();
      }}
      sheetHeight={264 + 88 * Math.min(discoveryProducts.length, 3)}
      screenName={screenName}
      mpId={product?.mother_product_id}
    >
      <View style={styles.band}>
        <Text style={styles.title}>{texts.OFFER(getFormattedPesos(ATC_UPTRADE_BUNDLE_REBATE_VALUE, false))}</Text>
        <ZTIcons icon={illustrationNames.ZT_COIN} width={56} height={56} iconStyle={styles.coin} />
      </View>
      <ZTFlatList
        data={discoveryProducts}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <View style={styles.row}>
            <ImageThumbnail
              type="products"
              section="product_list"
              image={item.image}
              brand_image={item.brand_image}
              customStyles={styles.picture}
            />
            <View style={styles.words}>
              <Text style={styles.name}>{withWholeSizes(item.display_name, item.size)}</Text>
              <Price product={item} format={item.format} priceTextStyle={styles.price} />
            </View>
          </View>
        )}
        style={styles.card}
      />
      <ScreenFoot>
        <LargeButton label={texts.ADD_ALL_TO_CART} onPress={addAll} buttonTestID="bundle-add" />
        <LargeButton
          isPlain
          label={texts.GIVE_UP_THE_PROMO}
          onPress={() => setIsAnswered(true)}
          buttonTestID="bundle-give-up"
        />
      </ScreenFoot>
    </DiscoverBottomSheet>
  );
};

const useStyles = createStyles((theme) => ({
  band: {
    ...Containers.rowBetweenCenter,
    gap: 12,
    paddingTop: 20,
    paddingBottom: 36,
    paddingHorizontal: 14,
    backgroundColor: theme.warningBG,
  },
  title: { ...Typography.boldText, ...TextSize.title, flex: 1, color: theme.warningText },
  coin: { marginBottom: 0 },
  card: {
    ...cardEdge(theme),
    flex: 1,
    marginTop: -20,
    marginHorizontal: 14,
    paddingHorizontal: 12,
    backgroundColor: theme.surface,
  },
  row: { ...Containers.rowStartCenter, gap: 12, paddingVertical: 12 },
  picture: { width: 64, height: 64 },
  words: { flex: 1, gap: 2 },
  name: { ...Typography.titleText, fontSize: 14, lineHeight: 19, color: theme.textHigh },
  price: { ...Typography.boldText, ...TextSize.row, color: theme.primaryBase },
}));
