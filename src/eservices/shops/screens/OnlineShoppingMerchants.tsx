import { useEffect, useRef, useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useClickCarouselItem } from '@/analytics/events/carousels';
import { select_online_shopping_merchant } from '@/analytics/events/eservices';
import { close_popup, view_popup } from '@/analytics/events/popups';
import { callTTIEvent, getCurrentTime } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { screenNames } from '@/contract/names/screenNames';
import type { OnlineShop, OnlineShopProduct } from '@/contract/records/eServiceProvider';
import { appStrings } from '@/core/appStrings';
import { loadService } from '@/eservices/requests/loadService';
import { CategoryShelf } from '@/eservices/shops/components/CategoryShelf';
import { MerchantItem } from '@/eservices/shops/components/MerchantItem';
import { ShopProductSheet } from '@/eservices/shops/components/ShopProductSheet';
import { reportSheetPress, useOpenShop } from '@/eservices/shops/components/useOpenShop';
import { getShopProducts } from '@/eservices/shops/requests/shopProducts';
import { shopTexts as texts } from '@/eservices/shops/texts';
import { eServicesDataSlice } from '@/eservices/state/eServicesDataSlice';
import { useLoad } from '@/services/requests/useLoad';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';
import { LoadedView } from '@/ui/loaders/LoadedView';
import { OnlineShoppingCardLoader } from '@/ui/loaders/OnlineShoppingCardLoader';
import { ReservedRoom } from '@/ui/loaders/ReservedRoom';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';
import { ViewportTracker } from '@/ui/viewport/ViewportTracker';

const current_screen_name = screenNames.OnlineShoppingMerchants;

const select = (Position: unknown, merchant_name?: string) =>
  select_online_shopping_merchant({ parameters: { Position, merchant_name, current_screen_name } });

/** Shows online shops and some of their products. The owner buys in the online shop itself, not in this app. */
const OnlineShoppingMerchants = () => {
  const styles = useStyles();
  const { merchants } = useSelector(eServicesDataSlice.selectors.status);
  const shops = merchants?.response ?? [];
  const areShopsAsked = useLoad(() => loadService('merchants'), 'merchants').status === 'loading';
  const startTime = useRef(getCurrentTime());
  const categories = useLoad(getShopProducts, 'shops');
  const { openShop, notices } = useOpenShop();
  const { runEventClickCarouselItem } = useClickCarouselItem();
  const sheet = useRef<BottomSheet>(null);
  const [product, setProduct] = useState<OnlineShopProduct>();
  useEffect(() => {
    if (categories.status === 'loading') return;
    const componentName = ttiComponentNames.ONLINE_CATEGORIES_LIST;
    const success = categories.status === 'loaded';
    callTTIEvent({ componentName, current_screen_name, startTime: startTime.current, success });
  }, [categories.status]);

  const enter = (shop: OnlineShop) => {
    select(shop.id, shop.name);
    openShop({ shop, link: shop.user_link, id: shop.id });
  };
  const show = (chosen: OnlineShopProduct, carousel_position: number) => {
    const { category, id, title, rebate = null } = chosen;
    runEventClickCarouselItem({
      name_of_carousel: category,
      carousel_item_clicked: id,
      rebate,
      carousel_position,
      current_screen_name,
    });
    view_popup({ parameters: { popup_name: title, id, rebate, current_screen_name } });
    setProduct(chosen);
    showBottomSheetByRef(sheet);
  };
  const close = () => {
    closeBottomSheetByRef(sheet);
    if (!product) return;
    const { title: popup_name = '', rebate = null } = product;
    reportSheetPress(popup_name, 'SECONDARY', rebate);
    close_popup({ parameters: { popup_name, rebate, current_screen_name } });
  };
  const buy = () => {
    if (!product) return;
    const { id, merchant, title = '', rebate, affiliate_links: link } = product;
    select(id, merchant);
    closeBottomSheetByRef(sheet);
    const shop = shops.find(({ simple_name }) => simple_name === merchant);
    openShop({ shop, link, id, name: merchant, onOpen: () => reportSheetPress(title, 'PRIMARY', rebate) });
  };
  return (
    <SimpleTemplate headerTitle={texts.TITLE} screenName={current_screen_name} showCartButton={false}>
      <ViewportTracker>
        <ScrollView contentContainerStyle={styles.page}>
          <Text style={styles.heading} accessibilityRole="header">
            {texts.SHOPS}
          </Text>
          <ReservedRoom name="online shops" isLate={!merchants && areShopsAsked}>
            <View style={styles.shops}>
              {shops.map((item, index) => (
                <MerchantItem
                  key={item.id}
                  item={item}
                  onPress={() => enter(item)}
                  merchantItemID="online-shop"
                  index={index}
                />
              ))}
            </View>
          </ReservedRoom>
          <LoadedView
            loaded={categories}
            failedText={appStrings.PRODUCTS_NOT_LOADED}
            skeleton={<OnlineShoppingCardLoader />}
            style={[styles.state, categories.status === 'failed' && styles.failed]}
          >
            {(shown) =>
              shown.length ? (
                shown.map((category) => <CategoryShelf key={category.name} category={category} onPress={show} />)
              ) : (
                <ZTEmptyList message={texts.NOTHING_SOLD} />
              )
            }
          </LoadedView>
        </ScrollView>
      </ViewportTracker>
      <ShopProductSheet sheetRef={sheet} product={product} onOpen={buy} onClose={close} />
      {notices}
    </SimpleTemplate>
  );
};

export default OnlineShoppingMerchants;

const useStyles = createStyles((theme) => ({
  page: { paddingBottom: 24 },
  heading: {
    ...Typography.boldText,
    ...TextSize.lead,
    paddingTop: 8,
    paddingBottom: 12,
    paddingHorizontal: 14,
    color: theme.textHigh,
  },
  shops: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16, paddingHorizontal: 10 },
  state: { paddingTop: 16 },
  failed: { paddingHorizontal: 14 },
}));
