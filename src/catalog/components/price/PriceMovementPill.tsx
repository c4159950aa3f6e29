import { StyleSheet, Text, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { catalogTestIds } from '@/catalog/testIds';
import { ButtonNames } from '@/contract/names/buttonNames';
import type { ContentCardRecord } from '@/contract/records/marketingTool';
import type { ProductRecord } from '@/contract/records/product';
import { roundNumberToTwoDecimals } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { isSevenAmDeals } from '@/core/values/screenTests';
import { isPriceDownCard, isPriceUpCard } from '@/marketing/rules/contentCardKinds';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { ROLLBACK_PILL_CONTENT, SURGE_PILL_CONTENT } from './priceMovements';

interface PriceMovementPillProps {
  priceMovementCard?: Partial<ContentCardRecord>;
  /** The pack whose price has moved. */
  priceMovementProduct?: Partial<ProductRecord>;
  onPress?: () => void;
  screenName?: string;
  index?: number;
}

const { PRICE_UP, PRICE_DOWN, QUICK_ADD } = catalogTestIds.PRICE_MOVEMENT;

/** Replaces the add button of a product whose price has gone up or down. */
export const PriceMovementPill = ({
  priceMovementCard = {},
  priceMovementProduct = {},
  onPress,
  screenName = '',
  index,
}: PriceMovementPillProps) => {
  const theme = useTheme();
  const styles = useStyles();
  const isUp = isPriceUpCard(priceMovementCard);
  if (!isUp && !isPriceDownCard(priceMovementCard)) return null;
  const { message, ctaLabel, showIcon, icon, arrow } = isUp ? SURGE_PILL_CONTENT : ROLLBACK_PILL_CONTENT;
  const change = Math.abs(toNumber(priceMovementCard.beforePrice) - toNumber(priceMovementProduct.price));
  const [tint, words, action] = isUp
    ? [theme.iconLightBG, theme.primaryDark, theme.primaryBase]
    : [theme.accentBG, theme.accentDark, theme.accentBase];

  const press = () => {
    click_button({
      parameters: {
        button_name: ButtonNames.ADD_TO_CART,
        product_id: priceMovementProduct.id,
        product_name: priceMovementProduct.display_name,
        product_tag: isUp ? 'PriceUp' : 'PriceDown',
        is_7am_deals: isSevenAmDeals(screenName),
        current_screen_name: screenName,
      },
    });
    onPress?.();
  };
  return (
    <TouchableOpacity
      accessibilityRole="button"
      style={styles.pill}
      activeOpacity={0.9}
      hitSlop={6}
      onPress={press}
      {...getID(`${isUp ? PRICE_UP : PRICE_DOWN}${QUICK_ADD}-${index}`)}
    >
      <View style={[styles.half, { backgroundColor: tint }]}>
        <FAIcon icon={arrow} size={12} color={words} />
        <Text style={[styles.text, { color: words }]} numberOfLines={1}>
          {message(roundNumberToTwoDecimals(change))}
        </Text>
      </View>
      <View style={[styles.action, { backgroundColor: action }]}>
        <View style={[styles.notch, { borderLeftColor: tint }]} />
        {showIcon ? <FAIcon icon={icon} size={12} color={theme.colorBGTextHigh} /> : null}
        <Text style={[styles.text, styles.actionText]} numberOfLines={1}>
          {ctaLabel}
        </Text>
      </View>
    </TouchableOpacity>
  );
};

const half = { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 } as const;

const useStyles = createStyles((theme) => ({
  pill: { flexDirection: 'row', height: 32, borderRadius: 16, overflow: 'hidden' },
  half: { ...half, flexGrow: 1, flexShrink: 1, paddingLeft: 12, paddingRight: 6 },
  action: { ...half, flexGrow: 1, paddingLeft: 18, paddingRight: 12 },
  notch: {
    ...StyleSheet.absoluteFill,
    right: undefined,
    left: -1,
    width: 0,
    borderTopWidth: 16,
    borderBottomWidth: 16,
    borderLeftWidth: 10,
    borderTopColor: 'transparent',
    borderBottomColor: 'transparent',
  },
  text: { ...Typography.boldText, ...TextSize.note, flexShrink: 1 },
  actionText: { color: theme.colorBGTextHigh },
}));
