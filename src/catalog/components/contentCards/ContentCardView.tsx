import { memo, useEffect } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { catalogTestIds } from '@/catalog/testIds';
import { iconNames } from '@/contract/names/iconNames';
import type { ContentCardRecord } from '@/contract/records/marketingTool';
import type { ProductRecord } from '@/contract/records/product';
import { getFlashSaleProducts } from '@/goods/rules/deals/flashSales';
import { vouchersSlice } from '@/goods/state/vouchersSlice';
import { getFlashSaleContentCard, getSupplierContentCard } from '@/marketing/rules/contentCardChoice';
import { isPriceUpCard } from '@/marketing/rules/contentCardKinds';
import { getContentCards, getPriceMovementContentCard } from '@/marketing/rules/priceMovements';
import { contentCardsSlice } from '@/marketing/state/contentCardsSlice';
import { ZTImage } from '@/ui/components/ZTImage';
import { FAIcon } from '@/ui/icons/FAIcon';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { ContentCardsProgressBar } from './ContentCardsProgressBar';
import { ContentCardsTimer, chip } from './ContentCardsTimer';

interface ContentCardViewProps {
  /** All packs of one product. */
  selectedProducts?: readonly ProductRecord[];
  merchantId?: string;
  setIsShowingPriceMovementCard?: (isShowing: boolean) => void;
  showPriceMovementCardOnly?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
}

const none: readonly ProductRecord[] = [];

/**
 * Chooses the card to show. A price that has changed comes first, then a sale, and then a message from the supplier.
 */
const useCard = (packs: readonly ProductRecord[], merchantId?: string, isPriceOnly?: boolean) => {
  const contentCards = useSelector(contentCardsSlice.selectors.contentCards);
  const supplierContentCards = useSelector(contentCardsSlice.selectors.supplierContentCards);
  const vouchers = useSelector(vouchersSlice.selectors.skuVouchers);
  const [product, ...wholesaleItems] = packs;
  const templateIds = packs.map(({ product_template_id = '' }) => product_template_id);
  const cards = getContentCards(contentCards, templateIds, merchantId, packs);
  const { priceMovementCard } = getPriceMovementContentCard(cards, packs);
  if (priceMovementCard.id) return { card: priceMovementCard, isPriceMovement: true };
  if (isPriceOnly || !product) return {};
  const onSale = getFlashSaleProducts(vouchers, [{ ...product, wholesaleItems }]);
  const card: ContentCardRecord | undefined =
    getFlashSaleContentCard(cards, onSale, templateIds).flashSaleContentCard ??
    getSupplierContentCard({ product, supplierContentCards });
  return { card };
};

const SecondElement = ({ card, product }: { card: Partial<ContentCardRecord>; product?: ProductRecord }) => {
  const { element2 = '', dynamic_text, header_text_color: backgroundColor, card_bg_color: color } = card;
  if (/timer|countdown/i.test(element2)) return <ContentCardsTimer contentcard={card} />;
  if (/progress/i.test(element2)) return <ContentCardsProgressBar contentcard={card} selectedProduct={product} />;
  return dynamic_text ? <Text style={[chip, { color, backgroundColor }]}>{dynamic_text}</Text> : null;
};

/** A message about the open product, such as a new price, a sale, or a note from its supplier. */
export const ContentCardView = memo(
  ({
    selectedProducts = none,
    merchantId,
    setIsShowingPriceMovementCard,
    showPriceMovementCardOnly = false,
    containerStyles,
  }: ContentCardViewProps) => {
    const theme = useTheme();
    const styles = useStyles();
    const { card, isPriceMovement = false } = useCard(selectedProducts, merchantId, showPriceMovementCardOnly);
    useEffect(() => setIsShowingPriceMovementCard?.(isPriceMovement), [isPriceMovement, setIsShowingPriceMovementCard]);
    if (!card?.header_title && !card?.body_text) return null;

    const { PRICE_UP, PRICE_DOWN } = catalogTestIds.PRICE_MOVEMENT;
    const { image, icon, element1, header_title, body_text } = card;
    const backgroundColor = card.card_bg_color || theme.highlight;
    const picture = (element1 === 'image' && image) || icon || image || '';
    return (
      <View style={[styles.container, containerStyles]}>
        <View style={[styles.arrow, { borderBottomColor: backgroundColor }]} />
        <View
          style={[styles.card, { backgroundColor }]}
          {...getID(isPriceMovement ? (isPriceUpCard(card) ? PRICE_UP : PRICE_DOWN) : '')}
        >
          {/^http/.test(picture) ? (
            <ZTImage isFastImage source={{ uri: picture }} customStyles={styles.picture} resizeMode="contain" />
          ) : (
            <FAIcon icon={iconNames.TAG} size={24} color={card.header_text_color || theme.textPrimary} />
          )}
          <View style={styles.words}>
            {header_title ? (
              <Text style={[styles.header, { color: card.header_text_color || theme.textHigh }]}>{header_title}</Text>
            ) : null}
            {body_text && body_text !== header_title ? (
              <Text style={[styles.body, { color: card.body_text_color || theme.textMid }]}>{body_text}</Text>
            ) : null}
            <SecondElement
              card={card}
              product={selectedProducts.find(({ quantity }) => quantity) ?? selectedProducts[0]}
            />
          </View>
        </View>
      </View>
    );
  },
);

const useStyles = createStyles(() => ({
  container: { paddingTop: 8 },
  arrow: {
    position: 'absolute',
    top: 0,
    left: 20,
    width: 0,
    height: 0,
    borderLeftWidth: 8,
    borderRightWidth: 8,
    borderBottomWidth: 8,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, borderRadius: 12 },
  picture: { width: 32, height: 32 },
  words: { flex: 1, gap: 2 },
  header: { ...Typography.boldText, fontSize: 14, lineHeight: 20 },
  body: { ...Typography.semiBoldText, ...TextSize.note },
}));
