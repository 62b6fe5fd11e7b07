/*
 * Draws one category as a chip that looks pressed while its options are open; a press passes on
 * only the key, and the owner decides what opens or closes.
 */
import { colorPalette } from '@/core/tables/colors';
import { ChipButton } from '@/ui/buttons/ChipButton';

import type { CategoryKey, FilterCategory } from './filterOptions';

interface Props {
  category: FilterCategory;
  isSelected: boolean;
  onChange: (key: CategoryKey) => void;
}

/** Opens what there is to choose of one kind. */
export const FilterCategoryChip = ({ category, isSelected, onChange }: Props) => (
  <ChipButton
    label={category.labelForDisplay}
    icon={category.image}
    isSelected={isSelected}
    color={isSelected ? colorPalette.black : colorPalette.slate}
    aria-expanded={isSelected}
    onPress={() => onChange(category.key)}
  />
);
