import { Text, TouchableOpacity } from 'react-native';
import { texts } from '@/catalog/shelfTexts';
import type { CategoryTile } from '@/contract/records/category';
import { ZTFlatList } from '@/ui/lists/ZTFlatList';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface CategoryChipsProps {
  categories: readonly CategoryTile[];
  /** The id of the chosen one; none for all products. */
  chosenId?: string;
  onChoose: (category?: CategoryTile) => void;
}

const all: CategoryTile = { id: '', name: texts.ALL };

/** Narrows a supplier's products down to one category. */
export const CategoryChips = ({ categories, chosenId = all.id, onChoose }: CategoryChipsProps) => {
  const styles = useStyles();
  return (
    <ZTFlatList
      horizontal
      data={[all, ...categories]}
      extraData={chosenId}
      keyExtractor={({ id }) => id}
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.chips}
      renderItem={({ item }) => {
        const isChosen = item.id === chosenId;
        return (
          <TouchableOpacity
            accessibilityRole="tab"
            aria-selected={isChosen}
            activeOpacity={0.8}
            hitSlop={4}
            style={[styles.chip, isChosen && styles.chosen]}
            onPress={() => onChoose(item === all ? undefined : item)}
          >
            <Text style={[styles.label, isChosen && styles.chosenLabel]}>{item.name}</Text>
          </TouchableOpacity>
        );
      }}
    />
  );
};

const useStyles = createStyles((theme) => ({
  row: { flexGrow: 0, flexShrink: 0, backgroundColor: theme.surface },
  chips: { gap: 8, paddingVertical: 10, paddingHorizontal: 14 },
  chip: {
    justifyContent: 'center',
    height: 36,
    paddingHorizontal: 14,
    borderRadius: 18,
    backgroundColor: theme.highlight,
  },
  chosen: { backgroundColor: theme.textHigh },
  label: { ...Typography.semiBoldText, fontSize: 13, lineHeight: 18, color: theme.textMid },
  chosenLabel: { color: theme.surface },
}));
