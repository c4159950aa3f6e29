import { Text, View } from 'react-native';
import type { BillerCategory } from '@/contract/records/biller';
import { isVoucherBiller } from '@/eservices/rules/billForm';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { cardEdge } from '@/ui/styles/cardEdge';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface DisplayBillerCategoriesProps {
  item: BillerCategory;
  handleOnPress: (category: BillerCategory) => void;
}

/**
 * The app's icon for each category. The key is the file name of the category's picture, such as "water" for
 * "water.png".
 */
const BILLER_ICONS: Readonly<Record<string, string>> = {
  electricity: 'bolt',
  water: 'droplet',
  internet: 'wifi',
  loans: 'money-bill',
  government: 'building-columns',
};

const iconOf = ({ name, image = '', icon }: BillerCategory) => {
  if (isVoucherBiller(name)) return 'ticket';
  const [, picture = ''] = /([^/.]*)\.[^/]*$/.exec(image) ?? [];
  return BILLER_ICONS[picture] || icon || 'ellipsis';
};

/** A category of bills. Three fit in a row. */
export const DisplayBillerCategories = ({ item, handleOnPress }: DisplayBillerCategoriesProps) => {
  const styles = useStyles();
  const { name, tag } = item;
  return (
    <TouchableOpacity
      style={styles.tile}
      activeOpacity={0.8}
      accessibilityRole="button"
      onPress={() => handleOnPress(item)}
      {...getID(`biller-category-${name}`)}
    >
      <FAIcon icon={iconOf(item)} size={28} color={styles.icon.color} />
      <Text style={styles.name} numberOfLines={3} maxFontSizeMultiplier={1.2}>
        {name}
      </Text>
      {tag ? (
        <View style={styles.badge}>
          <Text style={styles.tag}>{`${tag}!`}</Text>
        </View>
      ) : null}
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  tile: {
    flexGrow: 1,
    flexBasis: '30%',
    maxWidth: '32%',
    minHeight: 84,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingVertical: 8,
    paddingHorizontal: 2,
    ...cardEdge(theme),
    backgroundColor: theme.highlight,
  },
  icon: { color: theme.textPrimary },
  name: {
    ...Typography.semiBoldText,
    fontSize: 12,
    lineHeight: 16,
    textAlign: 'center',
    textTransform: 'capitalize',
    color: theme.textHigh,
  },
  badge: {
    position: 'absolute',
    top: 4,
    right: 4,
    paddingHorizontal: 6,
    borderRadius: 9,
    backgroundColor: theme.accentDark,
  },
  tag: { ...Typography.boldText, fontSize: 10, lineHeight: 18, color: theme.colorBGTextHigh },
}));
