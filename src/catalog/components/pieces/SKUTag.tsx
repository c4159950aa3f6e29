import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { getSKUTagText } from '@/catalog/rules/getSKUTagText';
import type { ProductRecord } from '@/contract/records/product';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';

interface SKUTagProps {
  product?: Partial<ProductRecord>;
  screenName?: string;
  /** Replaces the text about the product's promotions. */
  tagText?: string;
  variant?: string;
  /** How far the ribbon stands above the card. */
  offset?: number;
  bgColor?: string;
  containerStyles?: StyleProp<ViewStyle>;
}

const height = 16;

/** A ribbon around the corner of a product's card. With `variant="banner"`, it is a round label instead. */
export const SKUTag = ({
  product,
  screenName,
  tagText: tagTextOverride,
  variant = 'ribbon',
  offset = 4,
  bgColor = '',
  containerStyles,
}: SKUTagProps) => {
  const theme = useTheme();
  const styles = useStyles();
  const { isCartBonusEnabled, tagText } = getSKUTagText({ product, screenName, tagTextOverride });
  if (!tagText) return null;
  if (variant === 'banner')
    return (
      <View style={[styles.pill, !!bgColor && { backgroundColor: bgColor }, containerStyles]}>
        <Text style={styles.pillText}>{tagText}</Text>
      </View>
    );
  return (
    <>
      <View
        style={[
          styles.fold,
          { top: height - offset, borderTopColor: isCartBonusEnabled ? theme.cartBonus : theme.accentDark },
        ]}
      />
      <View style={[styles.ribbon, { top: -offset }, isCartBonusEnabled && { backgroundColor: theme.cartBonus }]}>
        <Text
          style={[styles.ribbonText, isCartBonusEnabled && { color: theme.lightBGHigh }]}
          numberOfLines={1}
          maxFontSizeMultiplier={1}
        >
          {tagText}
        </Text>
      </View>
    </>
  );
};

const useStyles = createStyles((theme) => ({
  pill: {
    alignSelf: 'center',
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: theme.accentBase,
  },
  pillText: { ...Typography.boldText, ...TextSize.note, color: theme.colorBGTextHigh },
  ribbon: {
    position: 'absolute',
    left: -6,
    height,
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderTopLeftRadius: 4,
    borderBottomRightRadius: 4,
    backgroundColor: theme.accentBase,
  },
  ribbonText: { ...Typography.semiBoldText, fontSize: 13, lineHeight: height, color: theme.colorBGTextHigh },
  // An empty box whose borders look like a triangle.
  fold: {
    position: 'absolute',
    left: -6,
    width: 0,
    height: 0,
    borderTopWidth: 6,
    borderLeftWidth: 6,
    borderLeftColor: 'transparent',
  },
}));
