import { useEffect } from 'react';
import { Text, View } from 'react-native';
import { useEffectEvent } from 'use-effect-event';
import { screenTexts as texts } from '@/cart/screenTexts';
import { iconNames } from '@/contract/names/iconNames';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface RepeatOrderAddToCartModalProps {
  /** The number of products from the earlier order. */
  skuLength?: number;
  onCloseModal?: () => void;
}

/** Shows for five seconds how many products of an earlier order were added. */
export const RepeatOrderAddToCartModal = ({ skuLength = 0, onCloseModal }: RepeatOrderAddToCartModalProps) => {
  const styles = useStyles();
  const close = useEffectEvent(() => onCloseModal?.());
  useEffect(() => {
    const timer = setTimeout(() => close(), 5000);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={styles.banner} accessibilityRole="alert">
      <FAIcon icon={iconNames.CIRCLE_CHECK} size={20} color={styles.words.color} />
      <Text style={styles.words}>
        <Text style={styles.count}>{`${skuLength} ${skuLength > 1 ? texts.ITEMS_SMALL : texts.ITEM_SMALL} `}</Text>
        {texts.SUCCESSFULLY_ADDED_TO_YOUR_CART}
      </Text>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  banner: {
    ...Containers.rowStartCenter,
    marginBottom: 12,
    marginHorizontal: 14,
    gap: 10,
    padding: 12,
    borderRadius: 10,
    backgroundColor: theme.accentBase,
  },
  words: { ...Typography.regularText, ...TextSize.row, flex: 1, color: theme.colorBGTextHigh },
  count: { ...Typography.boldText, fontSize: 13 },
}));
