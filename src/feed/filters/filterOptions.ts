/*
 * Holds the filter categories, the reducer that changes them and the translation into what the
 * feed is asked for. Actions go through filterOptionsReducer, where withOptions replaces the
 * options of one category and renews its chip label. States are never changed in place, and an
 * unchanged choice returns the same object, which callers compare by identity. toFeedFilters then
 * reads the selected options out of the state.
 */
import type { PostType } from '@/core/store/socialTypes';
import type { Id } from '@/core/store/types';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { FEED_TYPE } from '@/core/util/kinds';

import type { FeedFilters } from '../types';

export type CategoryKey = 'sort' | 'location' | 'cuisine' | 'type';

/** "single" always has one option, "singleOptional" one at most, "multiple" any number. */
export type SelectionType = 'single' | 'singleOptional' | 'multiple';

export interface CategoryOption {
  id: Id;
  name: string;
  isSelected: boolean;
  /** Of a cuisine or quarter that has a picture of its own. */
  address?: string;
  /** A packaged picture, also until the one at the address is there. */
  image?: number;
  /** Of the disc behind the picture. */
  bgColor?: string;
}

export interface FilterCategory {
  key: CategoryKey;
  /** For analytics. */
  label: string;
  /** On the chip: with the number of chosen options, where there can be several. */
  labelForDisplay: string;
  selectionType: SelectionType;
  image?: number;
  options: readonly CategoryOption[];
}

export type FilterState = Readonly<Record<CategoryKey, FilterCategory>>;

/**
 * Only "single" starts with a choice, its first option, because it must never be without one. The
 * order of the options passed in thus sets the default.
 */
const category = (
  key: CategoryKey,
  label: string,
  selectionType: SelectionType,
  options: readonly Omit<CategoryOption, 'isSelected'>[] = [],
): FilterCategory => ({
  key,
  label,
  labelForDisplay: label,
  selectionType,
  options: options.map((option, index) => ({
    ...option,
    isSelected: selectionType === 'single' && index === 0,
  })),
});

/**
 * The chips appear in the order of these keys. Locations and cuisines start empty and are filled
 * by UPDATE_OPTIONS.
 */
export const INITIAL_OPTIONS: FilterState = {
  sort: {
    ...category('sort', 'Sort', 'single', [
      { id: 'recommended', name: 'Recommended' },
      { id: 'created_at', name: 'Date posted: newest to oldest' },
      { id: 'most_popular', name: 'Most popular' },
    ]),
    image: imageRegistry.imgSort,
  },
  location: category('location', 'Location', 'multiple'),
  cuisine: category('cuisine', 'Cuisine', 'multiple'),
  type: category('type', 'Type', 'singleOptional', [
    { id: FEED_TYPE.list, name: strings.lblList, image: imageRegistry.imgList },
    { id: FEED_TYPE.post, name: strings.lblPosts, image: imageRegistry.imgPost },
    { id: FEED_TYPE.recco, name: strings.lblQuestions, image: imageRegistry.imgRecco },
  ]),
};

export type FilterAction =
  | {
      type: 'SET_OPTION';
      payload: { categoryKey: CategoryKey; optionId: Id; selectionType: SelectionType };
    }
  | {
      type: 'UPDATE_OPTIONS';
      payload: { newKey: CategoryKey; options: readonly CategoryOption[] | null };
    }
  | { type: 'RESET_OPTIONS' };

/**
 * Run for each option of the category, with `pressed` true for just the one that was pressed. With
 * A chosen and B pressed, the two single types leave only B, while "multiple" leaves both.
 * Pressing A again keeps it in "single" and clears it in the other two.
 */
const afterPress: Record<SelectionType, (option: CategoryOption, pressed: boolean) => boolean> = {
  single: (_, pressed) => pressed,
  singleOptional: ({ isSelected }, pressed) => pressed && !isSelected,
  multiple: ({ isSelected }, pressed) => isSelected !== pressed,
};

/** Whoever gets the same state back has nothing to draw or to fetch anew. */
export function filterOptionsReducer(state: FilterState, action: FilterAction): FilterState {
  switch (action.type) {
    case 'SET_OPTION': {
      const { categoryKey, optionId, selectionType } = action.payload;
      const isSelectedNow = afterPress[selectionType];
      return withOptions(
        state,
        categoryKey,
        state[categoryKey].options.map((option) => ({
          ...option,
          isSelected: isSelectedNow(option, option.id === optionId),
        })),
      );
    }
    case 'UPDATE_OPTIONS':
      // Replaces the whole list, and with it the choices made in the old one; null empties it.
      return withOptions(state, action.payload.newKey, action.payload.options ?? []);
    case 'RESET_OPTIONS':
      // The sort order is carried over untouched. The result is a new object even if nothing was
      // chosen, so a reset counts as a change for the caller.
      return {
        sort: state.sort,
        location: cleared(state.location),
        cuisine: cleared(state.cuisine),
        type: cleared(state.type),
      };
  }
}

function withOptions(
  state: FilterState,
  key: CategoryKey,
  options: readonly CategoryOption[],
): FilterState {
  const before = state[key];
  // Compares the length and the marks by place, not ids or names. Pressing the chosen sort order,
  // or getting an empty list for an empty category, therefore ends here with the old state.
  const isSame =
    options.length === before.options.length &&
    options.every(({ isSelected }, index) => isSelected === before.options[index]!.isSelected);
  if (isSame) return state;
  const count = options.filter(({ isSelected }) => isSelected).length;
  const isCounted = before.selectionType === 'multiple' && count > 0;
  // Built from `label`, not from the previous display label, so counts don't pile up: two chosen
  // cuisines give "Cuisine (2)", none gives "Cuisine".
  const labelForDisplay = isCounted ? `${before.label} (${count})` : before.label;
  return { ...state, [key]: { ...before, options, labelForDisplay } };
}

/**
 * Leaves nothing selected, which would break the rule of "single"; that is why the reset doesn't
 * pass the sort category through here.
 */
const cleared = (category: FilterCategory): FilterCategory => ({
  ...category,
  labelForDisplay: category.label,
  options: category.options.map((option) => ({ ...option, isSelected: false })),
});

/** What the choices ask of the feed. */
export function toFeedFilters({ sort, location, cuisine, type }: FilterState): FeedFilters {
  const chosen = ({ options }: FilterCategory) => options.filter(({ isSelected }) => isSelected);
  // Locations come before cuisines, whatever the order of pressing. Ids and names are both taken
  // from this list, so the same index means the same tag in each.
  const tags = [...chosen(location), ...chosen(cuisine)];
  return {
    sort_by: String(chosen(sort)[0]?.id ?? 'recommended'),
    post_type: chosen(type)[0]?.id as PostType | undefined,
    tag_category_ids: tags.map(({ id }) => id),
    tagNames: tags.map(({ name }) => name),
  };
}
