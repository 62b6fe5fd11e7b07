import { afterInteractions } from '@/core/afterInteractions';
import { setRestaurantItems } from '@/core/store/feedSlice';
import { useAppSelector } from '@/core/store/hooks';
import type { FeedPost, ListDraft } from '@/core/store/socialTypes';
import { store } from '@/core/store/store';

import { draftOfList, newDraft } from './draftRules';

/**
 * The lists that are being made or edited. Screens keep no copies: they draw `useListDraft(slug)` and
 * change it by the functions of `draftRules`:
 *
 *     changeDraft(slug, (draft) => withRestaurant(draft, row));
 *
 * The slug is that of the saved list, and missing for the new one. So no list ever takes over what was
 * meant for another, whatever lies open below.
 */
const NEW = '';
const nothing = newDraft('');

const drafts = () => store.getState().feedReducer.reastaurantItems;

function putDraft(draft: ListDraft): void {
  store.dispatch(setRestaurantItems({ ...drafts(), [draft.slug ?? NEW]: draft }));
}

/** Forgets what was picked for another new list. */
export const beginList = (name: string): void => putDraft(newDraft(name));

/** Starts from the list as it is saved: what an earlier visit left unsaved is gone. */
export const editList = (list: FeedPost): void => putDraft(draftOfList(list));

/** One fact about a draft: what shows it is drawn anew only when that changes. */
export const useFromDraft = <Fact>(
  slug: string | undefined,
  read: (draft: ListDraft) => Fact,
): Fact =>
  useAppSelector(({ feedReducer }) => read(feedReducer.reastaurantItems[slug ?? NEW] ?? nothing));

export const useListDraft = (slug?: string): ListDraft => useFromDraft(slug, (draft) => draft);

/** For what happens once, such as a press. What is drawn uses the hook. */
export const listDraft = (slug = NEW): ListDraft => drafts()[slug] ?? nothing;

/** Restaurants that are picked before a new list has a name begin one without. */
export function changeDraft(
  slug: string | undefined,
  change: (draft: ListDraft) => ListDraft,
): void {
  const draft = slug === undefined ? listDraft() : drafts()[slug];
  if (draft) putDraft(change(draft));
}

/**
 * For a draft that was saved. The screens that show it keep it until they have slid out, and one that
 * was begun in its place meanwhile stays.
 */
export function forgetDraft(draft: ListDraft): void {
  afterInteractions(() => {
    const { [draft.slug ?? NEW]: present, ...others } = drafts();
    if (present === draft) store.dispatch(setRestaurantItems(others));
  });
}
