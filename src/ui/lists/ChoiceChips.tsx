import { Text } from 'react-native';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { ZTFlatList } from './ZTFlatList';

interface Choice {
  id: string;
  name?: string;
}

interface ChoiceChipsProps<C extends Choice> {
  choices: readonly C[];
  chosenId?: string;
  onChoose: (choice: C) => void;
}

/** A row of buttons with names. The owner chooses one, and the screen shows its content below the row. */
export const ChoiceChips = <C extends Choice>({ choices, chosenId, onChoose }: ChoiceChipsProps<C>) => {
  const styles = useStyles();
  return (
    <ZTFlatList
      horizontal
      data={choices}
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
            onPress={() => onChoose(item)}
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
    minHeight: 36,
    paddingHorizontal: 14,
    borderRadius: 18,
    backgroundColor: theme.highlight,
  },
  chosen: { backgroundColor: theme.textHigh },
  label: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textMid },
  chosenLabel: { color: theme.surface },
}));
