import { memo, useEffect } from 'react';
import { Text, View } from 'react-native';
import { catalogTestIds } from '@/catalog/testIds';
import type { CategoryTile } from '@/contract/records/category';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { Typography } from '@/ui/styles/typography';
import { formatCategoryNameForTestId, getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { reportCustomListShown } from './shelfEvents';

interface CategoryShelfItemProps {
  item: CategoryTile;
  isOpen: boolean;
  onOpen: (item: CategoryTile) => void;
  screenName: string;
}

/** A category or list in the column next to the products. */
export const CategoryShelfItem = memo(({ item, isOpen, onOpen, screenName }: CategoryShelfItemProps) => {
  const styles = useStyles();
  const { id, name = '', isFeaturedCustomList } = item;
  useEffect(() => {
    if (isFeaturedCustomList) reportCustomListShown(id, name, screenName);
  }, [isFeaturedCustomList, id, name, screenName]);
  return (
    <TouchableOpacity
      accessibilityRole="tab"
      aria-selected={isOpen}
      activeOpacity={0.8}
      style={[styles.tile, isOpen && styles.openTile]}
      onPress={() => onOpen(item)}
      {...getID(`${catalogTestIds.SHELF_UI.SHELF_CATEGORY}-${formatCategoryNameForTestId(name)}`)}
    >
      {isOpen ? <View style={styles.mark} /> : null}
      <Text style={[styles.name, isOpen && styles.openName]} numberOfLines={4} maxFontSizeMultiplier={1.1}>
        {name}
      </Text>
    </TouchableOpacity>
  );
});

const useStyles = createStyles((theme) => ({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 100,
    paddingHorizontal: 8,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderTertiary,
  },
  openTile: { backgroundColor: theme.backgroundColor },
  // Use a view here, not a border. A border would cut the end of the tile's bottom line at an angle.
  mark: { position: 'absolute', top: 0, bottom: 0, left: 0, width: 4, backgroundColor: theme.primaryBase },
  name: { ...Typography.semiBoldText, fontSize: 11, lineHeight: 15, textAlign: 'center', color: theme.textMid },
  openName: { ...Typography.boldText, fontSize: 11, lineHeight: 15, color: theme.textPrimary },
}));
