import { useState } from 'react';
import { ScrollView, Text } from 'react-native';
import { view_carousel } from '@/analytics/events/carousels';
import { click_button } from '@/analytics/events/popups';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import type { OnlineShopProduct } from '@/contract/records/eServiceProvider';
import { usePending } from '@/core/usePending';
import { withCapital } from '@/core/values/textHelpers';
import { getMoreProducts, pageLength } from '@/eservices/shops/requests/shopProducts';
import { shopTexts as texts } from '@/eservices/shops/texts';
import { tellFailure } from '@/services/requests/tellFailure';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { OnlineShoppingSingleCardLoader } from '@/ui/loaders/OnlineShoppingSingleCardLoader';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { InViewport } from '@/ui/viewport/InViewport';
import { ShopProductCard } from './ShopProductCard';

interface CategoryShelfProps {
  category: { name: string; products: readonly OnlineShopProduct[] };
  onPress: (product: OnlineShopProduct, index: number) => void;
}

const current_screen_name = screenNames.OnlineShoppingMerchants;
const { runEventViewCarousel } = view_carousel();

/** The products of one category, side by side. A button loads more. */
export const CategoryShelf = ({ category: { name, products: first }, onPress }: CategoryShelfProps) => {
  const styles = useStyles();
  const [products, setProducts] = useState(first);
  const [page, setPage] = useState(1);
  const [isWhole, setWhole] = useState(first.length < pageLength);
  const { pending, waitFor } = usePending();
  const loadMore = () =>
    waitFor(name, async () => {
      const more = await getMoreProducts(name, page + 1);
      const reached = more.length ? page + 1 : page;
      click_button({ parameters: { carouselName: name, page: reached, current_screen_name } });
      setWhole(more.length < pageLength);
      setProducts([...products, ...more]);
      setPage(reached);
    }).catch(tellFailure);
  const report = () =>
    runEventViewCarousel({
      name_of_carousel: name,
      merchant_id: '',
      ids: products.map(({ id }) => id).join(','),
      current_screen_name,
    });
  return (
    <InViewport onEnter={report}>
      <Text style={styles.heading} accessibilityRole="header">
        {withCapital(name.replaceAll('_', ' '))}
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {products.map((product, index) => (
          <ShopProductCard
            key={product.id}
            product={product}
            onPress={() => onPress(product, index)}
            testID={`shop-${name}-${index}`}
          />
        ))}
        {pending ? <OnlineShoppingSingleCardLoader /> : null}
        {!pending && !isWhole && (
          <TouchableOpacity
            style={styles.more}
            onPress={loadMore}
            accessibilityRole="button"
            {...getID(`shop-${name}-more`)}
          >
            <FAIcon icon={iconNames.CIRCLE_ARROW_RIGHT} size={28} color={styles.label.color} />
            <Text style={styles.label}>{texts.SEE_MORE}</Text>
          </TouchableOpacity>
        )}
      </ScrollView>
    </InViewport>
  );
};

const useStyles = createStyles((theme) => ({
  heading: {
    ...Typography.boldText,
    ...TextSize.lead,
    paddingTop: 20,
    paddingBottom: 8,
    paddingHorizontal: 14,
    color: theme.textHigh,
  },
  row: { gap: 8, paddingHorizontal: 14 },
  more: { alignItems: 'center', justifyContent: 'center', gap: 6, width: 96 },
  label: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textPrimary },
}));
