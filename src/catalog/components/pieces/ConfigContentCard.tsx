import { memo, useEffect, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { useViewPromoBanner } from '@/analytics/events/promotions';
import { iconNames } from '@/contract/names/iconNames';
import type { ProductRecord } from '@/contract/records/product';
import { isEmpty } from '@/core/values/isEmpty';
import { getProductName } from '@/goods/rules/products/getProductName';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { getConfigContentCardData, getSupplierContentCard, isCardOf } from '@/marketing/rules/contentCardChoice';
import { contentCardsSlice } from '@/marketing/state/contentCardsSlice';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { Pill } from './Pill';

interface ConfigContentCardProps {
  product?: Partial<ProductRecord>;
  /** The chosen quantity. If it is missing, the quantity in the cart is used. */
  quantity?: number;
  /** If true, an event reports that the line is shown. */
  shouldTriggerViewEvent?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
  /** If true, messages that the app's maker has set up for this product are shown, too. */
  showContentCardData?: boolean;
  /** Shows the minimum quantity as long as the owner has chosen less. */
  showMinQty?: boolean;
  /** If true, a line that would appear later isn't shown, because it would move the content below. */
  keepsHeight?: boolean;
}

const noProduct = {};

/** The line below a product. It shows the minimum quantity, a promotion, or a message from the supplier. */
export const ConfigContentCard = memo(
  ({
    product = noProduct,
    quantity,
    shouldTriggerViewEvent = false,
    containerStyles,
    showContentCardData = true,
    showMinQty = false,
    keepsHeight = false,
  }: ConfigContentCardProps) => {
    const theme = useTheme();
    const styles = useStyles();
    const { runViewPromoBanner } = useViewPromoBanner();
    const { id = '', bundleId, price, promoData, potentialDiscountPromo } = product;
    const isConfigurable = showContentCardData && isEmpty(promoData) && isEmpty(potentialDiscountPromo);
    const configContentCard = useSelector((state: object) =>
      isConfigurable
        ? contentCardsSlice.selectors.configContentCards(state).find((card) => isCardOf(card, product))
        : undefined,
    );
    const supplierContentCards = useSelector(contentCardsSlice.selectors.supplierContentCards);
    const orderQuantity = useSelector(
      (state: object) => quantity ?? myCartSlice.selectors.objProductList(state)[id]?.quantity ?? 0,
    );
    const { formattedText, type, isPromoApplied, contentCard } = getConfigContentCardData({
      product,
      orderQuantity,
      supplierContentCard: getSupplierContentCard({ product: product as ProductRecord, supplierContentCards }),
      configContentCard,
      showMinQty,
    });

    const [wasThere] = useState(!!formattedText);
    const isShown = !!formattedText && (wasThere || !keepsHeight);

    const isReported = useRef(false);
    const bannerId = configContentCard?.id ?? '';
    const isDue = shouldTriggerViewEvent && isShown && !(isConfigurable && !configContentCard);
    const name = getProductName(product);
    useEffect(() => {
      if (!isDue || isReported.current) return;
      isReported.current = true;
      runViewPromoBanner({
        parameters: {
          Price: price ? String(price) : '',
          banner_id: bannerId,
          'Product Name': name,
          product_ID: String(bundleId || id),
        },
      });
    }, [isDue, runViewPromoBanner, price, bannerId, name, bundleId, id]);

    if (!isShown) return null;
    const { icon = '', image = '', element1 = '', card_bg_color, body_text_color } = contentCard ?? {};
    const isConfigured = type === 'CONFIG_CONTENT_CARD';
    const isSvg = isConfigured && /\.svg$/i.test(icon);
    const isOffer = type === 'PROMOS' || type === 'SUPPLIER_PROMOS';
    return (
      <Pill
        text={formattedText}
        numOfLines={2}
        icon={iconNames.TAG}
        iconColor={theme.textPrimary}
        showIcon={isOffer}
        showImage={isConfigured && !isSvg && (element1 === 'image' || element1 === 'icon')}
        image={image || icon}
        showSvgUri={isSvg}
        svgUri={icon}
        iconContainerStyles={styles.icon}
        containerStyles={[
          styles.card,
          { backgroundColor: isPromoApplied ? theme.primaryBG2Color : theme.background },
          containerStyles,
          // Keep the card's own background last, because the card's text colour only fits that background.
          !!card_bg_color && { backgroundColor: card_bg_color },
        ]}
        textStyles={[
          styles.text,
          type === 'SUPPLIER_PROMOS' && styles.supplierText,
          isPromoApplied && styles.appliedText,
          { color: body_text_color || (isPromoApplied ? theme.textPrimary : theme.textMid) },
        ]}
      />
    );
  },
);

const useStyles = createStyles(() => ({
  card: {
    justifyContent: 'flex-start',
    borderTopLeftRadius: 0,
    borderTopRightRadius: 0,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
  },
  icon: { width: 20, height: 20, alignItems: 'center', justifyContent: 'center' },
  text: { ...Typography.regularText, flex: 1, fontSize: 12, lineHeight: 17 },
  supplierText: { ...Typography.semiBoldText, ...TextSize.note },
  appliedText: { ...Typography.semiBoldText, fontSize: 12 },
}));
