import { useState } from 'react';
import { type StyleProp, Text, type TextStyle, View } from 'react-native';
import { bundleTexts as texts } from '@/cart/bundleTexts';
import { ImageThumbnail } from '@/catalog/components/pieces/ImageThumbnail';
import { BonusCoinsView } from '@/catalog/components/price/BonusCoinsView';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import type { BundleItem, ProductRecord } from '@/contract/records/product';
import { appStrings } from '@/core/appStrings';
import { dispatch } from '@/core/state/store';
import { getFormattedPesos } from '@/core/values/money';
import { withWholeSizes } from '@/core/values/textHelpers';
import { Disclaimer } from '@/goods/components/disclaimer/Disclaimer';
import { bundlePrice } from '@/goods/rules/cart/lines/cashbackBundle';
import { ATC_UPTRADE_BUNDLE_REBATE_VALUE } from '@/goods/rules/cart/lines/uptrade';
import { removeFromCart } from '@/goods/state/myCartSlice';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { CashBackBundleRemoveModal } from './CashBackBundleRemoveModal';

export interface CashbackBundleProps {
  /** The products of the bundle. */
  discoveryProducts?: readonly BundleItem[];
  /** The bundle's key in the cart. Without a key, the bundle can't be removed. */
  bundleItemId?: string;
  /** The product with which the bundle was offered. */
  discoverySkuItem?: ProductRecord;
  currentScreen?: string;
  removeable?: boolean;
  /** Shows a header with the terms, instead of a title beside the remove button. */
  showHeader?: boolean;
  showCashbackAmount?: boolean;
  totalPriceStyles?: StyleProp<TextStyle>;
  onAfterRemove?: () => void;
}

/** Products that give money back when they are bought together. */
export const CashbackBundle = ({
  discoveryProducts = [],
  bundleItemId,
  discoverySkuItem,
  currentScreen = '',
  removeable = false,
  showHeader = false,
  showCashbackAmount = true,
  totalPriceStyles,
  onAfterRemove,
}: CashbackBundleProps) => {
  const styles = useStyles();
  const [showRemoveModal, setShowRemoveModal] = useState(false);
  if (!discoveryProducts.length) return null;

  const remove = () => {
    if (!bundleItemId) return;
    dispatch(removeFromCart({ productId: bundleItemId }));
    setShowRemoveModal(false);
    onAfterRemove?.();
  };
  const title = <Text style={styles.title}>{appStrings.CASHBACK_BUNDLE}</Text>;
  return (
    <View style={styles.card}>
      {showHeader ? (
        <View>
          {title}
          <Disclaimer
            categoryName={appStrings.CASHBACK_BUNDLE}
            disclaimer={{ info: appStrings.ITEMS_MAY_BE_PACKAGED_SEPARATELY }}
            screenName={screenNames.Disclaimer.Confirm_Order_Page}
          />
        </View>
      ) : (
        <View style={styles.row}>
          {title}
          {removeable && (
            <TouchableOpacity
              onPress={() => setShowRemoveModal(true)}
              hitSlop={12}
              accessibilityRole="button"
              accessibilityLabel={texts.REMOVE_BUNDLE}
              testID="bundle-remove"
            >
              <FAIcon icon={iconNames.TIMES_CIRCLE} size={20} color={styles.items.color} />
            </TouchableOpacity>
          )}
        </View>
      )}
      <View style={styles.row}>
        <View style={styles.pictures}>
          {discoveryProducts.map(({ id, image }) => (
            <ImageThumbnail key={id} type="products" section="cart" image={image} customStyles={styles.picture} />
          ))}
        </View>
        <View style={styles.sums}>
          <Text style={[styles.total, totalPriceStyles]}>{getFormattedPesos(bundlePrice(discoveryProducts))}</Text>
          {showCashbackAmount && <BonusCoinsView value={ATC_UPTRADE_BUNDLE_REBATE_VALUE} />}
        </View>
      </View>
      <Text style={styles.items}>
        {discoveryProducts
          .map(({ quantity, display_name }) => `${quantity} x ${withWholeSizes(display_name)}`)
          .join(' , ')}
      </Text>
      <CashBackBundleRemoveModal
        showRemoveModal={showRemoveModal}
        primaryText={texts.ITEM_IN_CART_CASHBACK_BUNDLE_TITLE}
        secondaryText={
          showCashbackAmount && (
            <Text style={styles.loss}>
              {`${texts.MAWAWALA_ANG} `}
              <Text style={styles.lost}>
                {`${getFormattedPesos(ATC_UPTRADE_BUNDLE_REBATE_VALUE, false)} ${appStrings.CASHBACK}`}
              </Text>
              {` ${texts.KAPAG_NI_REMOVE}`}
            </Text>
          )
        }
        confirmLabel={texts.REMOVE_BUNDLE}
        cancelLabel={appStrings.CANCEL}
        currentScreenName={currentScreen}
        mpId={discoveryProducts.map(({ mother_product_id }) => mother_product_id).join()}
        discoveryItemID={discoverySkuItem?.mother_product_id}
        onConfirm={remove}
        onCancel={() => setShowRemoveModal(false)}
      />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  card: { gap: 8, paddingVertical: 12, paddingHorizontal: 14, backgroundColor: theme.surface },
  row: { ...Containers.rowBetweenCenter, gap: 12 },
  title: { ...Typography.titleText, fontSize: 14, lineHeight: 19, color: theme.textHigh },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', flexShrink: 1, gap: 8 },
  picture: { width: 48, height: 48 },
  sums: { alignItems: 'flex-end', gap: 4 },
  total: { ...Typography.boldText, ...TextSize.lead, color: theme.textHigh },
  items: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  loss: { ...Typography.regularText, ...TextSize.text, textAlign: 'center', color: theme.textMid },
  lost: { ...Typography.boldText, fontSize: 13, color: theme.textHigh },
}));
