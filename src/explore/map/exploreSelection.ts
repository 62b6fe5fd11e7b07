import type { FilterGroup, FilterOption, Id } from '@/core/store/types';

/** Rules for what is chosen among the filters of friends' restaurants. None changes what it is given. */

export interface ExploreFilterEntry {
  /** Of the group that it narrows by. */
  id: string;
  name: string;
  /** The chosen options in the order in which they were picked, or the id of a group that is one switch. */
  value: readonly Id[] | string;
}

/** The entry for the restaurant type is always there, with exactly one id. */
export type ExploreFilterSelection = readonly ExploreFilterEntry[];

const RESTAURANT_TYPE = 'Restaurant Type';
const CUISINES = 'Cuisines';

export const startSelection: ExploreFilterSelection = [
  { id: 'restaurant_type', name: RESTAURANT_TYPE, value: ['been_to'] },
];

const idsOf = ({ value }: ExploreFilterEntry): readonly Id[] =>
  typeof value === 'string' ? [value] : value;

export const selectedIds = (selection: ExploreFilterSelection): Id[] => selection.flatMap(idsOf);

const isType = ({ name }: { name: string }): boolean => name === RESTAURANT_TYPE;

/** "been_to", "wishlist", or what else the backend offers. */
export const restaurantTypeOf = (selection: ExploreFilterSelection): string =>
  String(selection.filter(isType).flatMap(idsOf)[0]);

/** The very same selection when it is that type already. */
export const withRestaurantType = (
  selection: ExploreFilterSelection,
  type: Id,
): ExploreFilterSelection =>
  restaurantTypeOf(selection) === String(type)
    ? selection
    : selection.map((entry) => (isType(entry) ? { ...entry, value: [type] } : entry));

/** Puts the group's entry in its place, or at the end. Without any value the entry goes. */
function withValue(
  selection: ExploreFilterSelection,
  { id, name }: FilterGroup,
  value: ExploreFilterEntry['value'],
): ExploreFilterSelection {
  if (value.length === 0) return selection.filter((entry) => entry.name !== name);
  const chosen = { id, name, value };
  return selection.some((entry) => entry.name === name)
    ? selection.map((entry) => (entry.name === name ? chosen : entry))
    : [...selection, chosen];
}

/** Ticks or unticks an option. Where only one can be chosen, it stays chosen. */
export function pickOption(
  selection: ExploreFilterSelection,
  group: FilterGroup,
  { id }: FilterOption,
): ExploreFilterSelection {
  if (!group.is_multiselect || isType(group)) return withValue(selection, group, [id]);
  const picked = selection.filter(({ name }) => name === group.name).flatMap(idsOf);
  const rest = picked.filter((one) => one !== id);
  return withValue(selection, group, rest.length < picked.length ? rest : [...picked, id]);
}

/** For a group that is one switch. */
export const toggleGroup = (
  selection: ExploreFilterSelection,
  group: FilterGroup,
): ExploreFilterSelection =>
  withValue(selection, group, selection.some(({ name }) => name === group.name) ? '' : group.id);

export const clearSelection = (selection: ExploreFilterSelection): ExploreFilterSelection =>
  selection.filter(isType);

/** The groups with their chosen options marked, as the rows of a filter screen want them. */
export const markGroups = (
  groups: readonly FilterGroup[],
  selection: ExploreFilterSelection,
): FilterGroup[] =>
  groups.map((group) => {
    const entry = selection.find(({ name }) => name === group.name);
    const picked = entry ? idsOf(entry) : [];
    return {
      ...group,
      is_multiselect: group.is_multiselect && !isType(group),
      isSelected: entry !== undefined,
      options: group.options?.map((option) => ({
        ...option,
        isSelected: picked.includes(option.id),
      })),
    };
  });

/** What the requests for friends' restaurants say about the filters. */
export function filterParams(selection: ExploreFilterSelection): Record<string, unknown> {
  const params: Record<string, unknown> = {};
  for (const { id, name, value } of selection) {
    if (name === CUISINES) params.cuisines = value;
    else if (name === RESTAURANT_TYPE) params.status = value[0];
    else Object.assign(params, { value: 'true', [id]: typeof value === 'string' ? 'true' : value });
  }
  return params;
}
