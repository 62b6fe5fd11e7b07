import { sameId } from '@/core/sameId';
import type { FilterGroup, FilterOption, Id, OrderingType } from '@/core/store/types';

/** Rules for what is chosen among the filters of a list. None of them changes the groups it is given. */

type Groups = readonly FilterGroup[];

/** The key under which a group narrows a list. */
export const queryKeyOf = ({ filters }: FilterGroup): string => Object.keys(filters)[0] ?? '';

const isIn = (ids: unknown, id: Id): boolean =>
  Array.isArray(ids) && ids.some((one) => sameId(one, id));

const MODES: readonly Id[] = ['delivery', 'take_away'] satisfies OrderingType[];

const isMode = ({ id }: FilterOption): boolean => MODES.includes(id);

const mark = (group: FilterGroup, isChosen: (option: FilterOption) => boolean): FilterGroup => ({
  ...group,
  options: group.options?.map((option) => ({ ...option, isSelected: isChosen(option) })),
});

/** Chooses delivery or pickup and leaves the rest. */
export const selectMode = (groups: Groups, orderType: OrderingType): FilterGroup[] =>
  groups.map((group) =>
    group.options?.some(isMode) ? mark(group, ({ id }) => id === orderType) : group,
  );

export function modeOf(groups: Groups): OrderingType | undefined {
  const options = groups.flatMap((group) => group.options ?? []);
  return options.find((option) => option.isSelected && isMode(option))?.id as
    OrderingType | undefined;
}

/** What a list of restaurants is opened for. */
export interface Opened {
  /** Of a banner, a category, a badge or a cuisine: {cuisines: [3, 7]}, {morsle_exclusive: true}. */
  filters?: Readonly<Record<string, unknown>>;
  /** Of a link: ids of cuisines and of switches. */
  objFilterData?: { arrCuisine?: unknown; arrOptions?: unknown };
}

/** Chooses what a list was opened for and nothing else. */
export function openSelection(
  groups: Groups,
  { filters = {}, objFilterData }: Opened,
): FilterGroup[] {
  return groups.map((group) => {
    if (group.options?.some(isMode)) return group;
    const key = queryKeyOf(group);
    if (!group.options) {
      const isSelected = objFilterData ? isIn(objFilterData.arrOptions, group.id) : key in filters;
      return { ...group, isSelected };
    }
    const ids = objFilterData ? objFilterData.arrCuisine : filters[key];
    return mark(group, ({ id }) => isIn(ids, id));
  });
}

/** Makes a choice anew among groups that were fetched since. */
export function carrySelection(fresh: Groups, chosen: Groups): FilterGroup[] {
  const known = new Map(chosen.map((group) => [group.id, group]));
  return fresh.map((group) => {
    const before = known.get(group.id);
    if (!group.options) return { ...group, isSelected: before?.isSelected === true };
    const ids = before?.options?.filter(({ isSelected }) => isSelected).map(({ id }) => id);
    return mark(group, ({ id }) => isIn(ids, id));
  });
}

/** Takes every choice back, but delivery or pickup only when asked to. */
export const clearSelection = (groups: Groups, { keepsMode = false } = {}): FilterGroup[] =>
  groups.map((group) =>
    group.options
      ? mark(group, (option) => keepsMode && isMode(option) && option.isSelected === true)
      : { ...group, isSelected: false },
  );

export const toggleSwitch = (groups: Groups, groupId: string): FilterGroup[] =>
  groups.map((group) =>
    group.id === groupId && !group.options ? { ...group, isSelected: !group.isSelected } : group,
  );

/** Ticks or unticks an option. Where only one can be chosen, one stays chosen. */
export const toggleOption = (groups: Groups, groupId: string, optionId: Id): FilterGroup[] =>
  groups.map((group) => {
    if (group.id !== groupId) return group;
    return mark(group, ({ id, isSelected }) => {
      if (group.is_multiselect) return id === optionId ? !isSelected : isSelected === true;
      return id === optionId;
    });
  });

/** What narrows the list; delivery or pickup doesn't count. */
export const chosenFilters = (groups: Groups): { id: Id; name: string }[] =>
  groups.flatMap((group): { id: Id; name: string }[] => {
    if (!group.options) return group.isSelected ? [group] : [];
    return group.options.filter((option) => option.isSelected && !isMode(option));
  });
