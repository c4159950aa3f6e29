import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { viewRecommendedProducts } from '@/analytics/events/promotions';
import { ItemInCart } from '@/cart/components/lines/ItemInCart';
import { navigateToMerchantHome } from '@/catalog/components/merchants/openMerchants';
import { addChosen } from '@/catalog/components/topItems/addChosen';
import { useEntriesToAdd } from '@/catalog/components/topItems/useEntriesToAdd';
import { loadProducts } from '@/catalog/requests/loadProducts';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import type { ProductRecord } from '@/contract/records/product';
import type { VoucherRecord } from '@/contract/records/voucher';
import { appStrings } from '@/core/appStrings';
import { isVoucherApplied } from '@/goods/rules/deals/kinds';
import { arrangeSuggested, TOC_VOUCHER_SKUS } from '@/goods/rules/deals/suggestedProducts';
import { getMerchant } from '@/goods/rules/merchants/merchantHelpers';
import { GET_PRODUCTS_INPUT_PARAMS } from '@/goods/rules/productConstants';
import { DataContext } from '@/goods/state/dataContext';
import { useLoad } from '@/services/requests/useLoad';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { Separator } from '@/ui/components/Separator';
import { FAIcon } from '@/ui/icons/FAIcon';
import { LoadedView } from '@/ui/loaders/LoadedView';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { texts } from '@/vouchers/texts';
import { VIEW_MORE_PRODUCTS_VOUCHER_DETAILS as more } from '@/vouchers/voucherConstants';

const screenName = screenNames.Vouchers.VoucherDetailsActivity;
/** This many products are shown until the owner asks for all. */
const few = 3;

/** Loads only products of the deal's own supplier. Other products don't count for the deal. */
const loadSuggested = async (merchantId?: string) => {
  const { items } = await loadProducts({
    input: GET_PRODUCTS_INPUT_PARAMS.MOTHER_PRODUCT_ID,
    wanted: TOC_VOUCHER_SKUS,
    variables: { merchantId },
    canBeStored: true,
  });
  return arrangeSuggested(items);
};

interface SuggestedProps {
  products: readonly ProductRecord[];
  voucher: VoucherRecord;
}

const Suggested = ({ products, voucher }: SuggestedProps) => {
  const styles = useStyles();
  const [isExpanded, setExpanded] = useState(false);
  const { list, chosen, setProductsList, forgetChanges } = useEntriesToAdd(products);
  const count = list.length;
  useEffect(() => {
    if (!count) return;
    viewRecommendedProducts({
      parameters: {
        current_screen_name: screenName,
        recommendation_id: voucher.promotion_id,
        number_of_slots_displayed: count,
      },
    });
  }, [count, voucher.promotion_id]);
  if (!count) return null;
  const add = () =>
    addChosen({
      entries: chosen,
      title: (added) => `${added} ${added > 1 ? texts.FULL_ITEMS_ADDED_TO_CART : texts.FULL_ITEM_ADDED_TO_CART_}`,
      screenName,
      onAdded: forgetChanges,
    });
  const openShop = () =>
    navigateToMerchantHome({ merchant: getMerchant(voucher.merchant_id, DataContext.get().merchants) });
  return (
    <View>
      <TouchableOpacity
        style={styles.head}
        accessibilityRole="button"
        aria-expanded={isExpanded}
        disabled={count <= few}
        onPress={() => setExpanded(!isExpanded)}
        testID="deal-suggested-all"
      >
        <Text style={styles.title}>{isVoucherApplied(voucher) ? texts.ADD_MORE_GOODS : texts.ADD_FOR_DEAL}</Text>
        {count > few ? (
          <FAIcon
            icon={isExpanded ? iconNames.CHEVRON_UP : iconNames.CHEVRON_DOWN}
            size={16}
            color={styles.more.color}
          />
        ) : null}
      </TouchableOpacity>
      {(isExpanded ? list : list.slice(0, few)).map((item, index) => (
        <View key={item.productInfo.id} style={styles.row}>
          {index > 0 && <Separator />}
          <ItemInCart item={item} index={index} setProductsList={setProductsList} currentScreen={screenName} />
        </View>
      ))}
      <LargeButton
        label={appStrings.ADD_TO_CART}
        isDisabled={!chosen.length}
        onPress={add}
        buttonTestID="deal-suggested-add"
      />
      <TouchableOpacity style={styles.shop} accessibilityRole="button" onPress={openShop} testID={more.id}>
        <Text style={styles.more}>{more.label}</Text>
        <FAIcon icon={iconNames.CHEVRON_RIGHT} size={14} color={styles.more.color} />
      </TouchableOpacity>
    </View>
  );
};

/** Suggests products that the owner can add, so that the cart reaches the amount of a deal. */
export const VoucherDetailsAddItems = ({ voucher }: { voucher: VoucherRecord }) => {
  const { merchant_id } = voucher;
  const loaded = useLoad(() => loadSuggested(merchant_id), merchant_id);
  return (
    <LoadedView loaded={loaded} failedText={appStrings.PRODUCTS_NOT_LOADED} isSmall>
      {(products) => <Suggested products={products} voucher={voucher} />}
    </LoadedView>
  );
};

const useStyles = createStyles((theme) => ({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 },
  title: { ...Typography.boldText, ...TextSize.lead, color: theme.textHigh },
  // `ItemInCart` already has space at its sides, so this removes the screen's own space.
  row: { marginHorizontal: -14 },
  shop: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, minHeight: 44 },
  more: { ...Typography.semiBoldText, ...TextSize.row, color: theme.primaryBase },
}));
