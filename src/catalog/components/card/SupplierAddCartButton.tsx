import { Text, View } from 'react-native';
import type { ContentCardRecord } from '@/contract/records/marketingTool';
import type { ProductRecord } from '@/contract/records/product';
import { appStrings } from '@/core/appStrings';
import { isEmpty } from '@/core/values/isEmpty';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';

interface SupplierAddCartButtonProps {
  contentCard?: Partial<ContentCardRecord>;
  product?: Partial<ProductRecord>;
  isAlreadyInCart?: boolean;
  onPress?: () => void;
}

/** The add button of a product that has a message from its supplier. */
export const SupplierAddCartButton = ({
  contentCard,
  product,
  isAlreadyInCart = false,
  onPress,
}: SupplierAddCartButtonProps) => {
  const theme = useTheme();
  const styles = useStyles();
  if (isEmpty(contentCard) || isEmpty(product)) return null;
  const [tint, words, action] = isAlreadyInCart
    ? [theme.accentBG, theme.accentDark, theme.accentBase]
    : [theme.iconLightBG, theme.primaryDark, theme.primaryBase];
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.8}
      hitSlop={2}
      style={[styles.row, { backgroundColor: tint }]}
      onPress={onPress}
    >
      <Text style={[styles.message, { color: words }]} numberOfLines={2} maxFontSizeMultiplier={1.1}>
        {contentCard?.body_text}
      </Text>
      <View style={[styles.button, { backgroundColor: action }]}>
        <View style={[styles.notch, { borderLeftColor: tint }]} />
        <Text style={styles.label} maxFontSizeMultiplier={1.1}>
          {isAlreadyInCart ? appStrings.EDIT : appStrings.ADD}
        </Text>
      </View>
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  row: { width: '100%', flexDirection: 'row', height: 40, borderRadius: 8, overflow: 'hidden' },
  message: {
    ...Typography.semiBoldText,
    flex: 1,
    alignSelf: 'center',
    paddingLeft: 12,
    paddingRight: 8,
    fontSize: 11,
    lineHeight: 15,
  },
  button: { alignItems: 'center', justifyContent: 'center', minWidth: 88, paddingLeft: 18, paddingRight: 12 },
  notch: {
    position: 'absolute',
    top: 0,
    left: -1,
    width: 0,
    height: 0,
    borderTopWidth: 20,
    borderBottomWidth: 20,
    borderLeftWidth: 10,
    borderTopColor: 'transparent',
    borderBottomColor: 'transparent',
  },
  label: { ...Typography.boldText, ...TextSize.row, color: theme.colorBGTextHigh },
}));
