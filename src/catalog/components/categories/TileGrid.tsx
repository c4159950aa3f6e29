import { memo } from 'react';
import { Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import type { CategoryTile } from '@/contract/records/category';
import {
  cartBonusCategory,
  myTopItemsFeaturedCategory,
  viewMoreCategoryPlaceholder,
} from '@/goods/rules/categories/builtInCategories';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ZTImage } from '@/ui/components/ZTImage';
import { FAIcon } from '@/ui/icons/FAIcon';
import { TextSize, Typography } from '@/ui/styles/typography';
import { formatCategoryNameForTestId, getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { openCategoryTile } from './openCategoryTile';

const ownIcons: Readonly<Record<string, string>> = {
  [myTopItemsFeaturedCategory.id]: iconNames.STAR,
  [cartBonusCategory.id]: iconNames.TAGS,
  [viewMoreCategoryPlaceholder.id]: iconNames.ARROW_RIGHT,
};

const Subcategory = memo(({ sub }: { sub: CategoryTile }) => {
  const theme = useTheme();
  const styles = useStyles();
  const { id, name = '', featuredImage, image, category_box_color, isFeaturedCustomList } = sub;
  const icon = ownIcons[id];
  const uri = featuredImage || image;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.8}
      onPress={() => openCategoryTile(sub)}
      {...getID(`category-${formatCategoryNameForTestId(name)}`)}
    >
      <View style={[styles.picture, { backgroundColor: category_box_color || theme.highlight }, icon && styles.own]}>
        {icon ? (
          <FAIcon
            icon={icon}
            size={32}
            color={id === viewMoreCategoryPlaceholder.id ? theme.textPrimary : theme.warningBase}
          />
        ) : null}
        {!icon && uri ? (
          <ZTImage
            isFastImage
            source={{ uri }}
            customStyles={styles.image}
            // The photo of a list may fill the whole tile. The picture of a category shows one product, which must not
            // be cut off.
            resizeMode={isFeaturedCustomList ? 'cover' : 'contain'}
          />
        ) : null}
      </View>
      <Text style={styles.name} numberOfLines={3}>
        {name}
      </Text>
    </TouchableOpacity>
  );
});

interface TileGridProps {
  tiles: readonly CategoryTile[];
  itemsPerRow?: number;
}

/** A grid of tiles for categories, product lists and shortcuts. */
export const TileGrid = ({ tiles, itemsPerRow = 3 }: TileGridProps) => {
  const styles = useStyles();
  return (
    <View style={styles.grid}>
      {tiles.map((tile) => (
        <View key={tile.id} style={[styles.place, { width: `${100 / itemsPerRow}%` }]}>
          <Subcategory sub={tile} />
        </View>
      ))}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12, marginTop: 8, paddingHorizontal: 10 },
  place: { paddingHorizontal: 4 },
  picture: { alignItems: 'center', justifyContent: 'center', height: 80, borderRadius: 12, overflow: 'hidden' },
  own: { backgroundColor: theme.highlight },
  image: { width: '100%', height: 80 },
  name: { ...Typography.semiBoldText, ...TextSize.note, marginTop: 6, textAlign: 'center', color: theme.textHigh },
}));
