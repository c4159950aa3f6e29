import { useState } from 'react';
import { Text, View } from 'react-native';
import { successTexts as texts } from '@/checkout/successTexts';
import { iconNames } from '@/contract/names/iconNames';
import type { CartProductEntry } from '@/contract/records/cart';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { ItemInCart } from './ItemInCart';

const shownAtFirst = 2;

/** The lines of an order. The first ones are always shown, and a press shows the others. */
export const OrderedItems = ({ items }: { items: readonly CartProductEntry[] }) => {
  const styles = useStyles();
  const [isOpen, setIsOpen] = useState(false);
  const hidden = items.length - shownAtFirst;
  return (
    <View>
      {(isOpen ? items : items.slice(0, shownAtFirst)).map((item) => (
        <ItemInCart key={item.productInfo.id} item={item} />
      ))}
      {hidden > 0 && (
        <TouchableOpacity
          style={styles.toggle}
          onPress={() => setIsOpen(!isOpen)}
          accessibilityRole="button"
          aria-expanded={isOpen}
        >
          <Text style={styles.toggleText}>{isOpen ? texts.SHOW_FEWER_ITEMS : texts.SHOW_MORE_ITEMS(hidden)}</Text>
          <FAIcon
            icon={isOpen ? iconNames.CHEVRON_UP : iconNames.CHEVRON_DOWN}
            size={14}
            color={styles.toggleText.color}
          />
        </TouchableOpacity>
      )}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  toggle: { ...Containers.rowStartCenter, gap: 6, minHeight: 44 },
  toggleText: { ...Typography.semiBoldText, ...TextSize.row, color: theme.primaryBase },
}));
