import { texts } from '@/catalog/shelfTexts';
import type { CategoryTile } from '@/contract/records/category';
import { ChoiceChips } from '@/ui/lists/ChoiceChips';

interface CategoryChipsProps {
  categories: readonly CategoryTile[];
  /** The id of the chosen category. Without it, all products are shown. */
  chosenId?: string;
  onChoose: (category?: CategoryTile) => void;
}

const all: CategoryTile = { id: '', name: texts.ALL };

/** Buttons for showing only one category of a supplier's products. */
export const CategoryChips = ({ categories, chosenId = all.id, onChoose }: CategoryChipsProps) => (
  <ChoiceChips
    choices={[all, ...categories]}
    chosenId={chosenId}
    onChoose={(category) => onChoose(category === all ? undefined : category)}
  />
);
