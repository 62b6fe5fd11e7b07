import { useState } from 'react';

import { mayTakePart } from '@/auth/socialGate';
import type { AppNavigation } from '@/core/navigation/screens';
import { AlertType } from '@/core/tables/enums';
import { showToastMessage } from '@/core/util/toast';
import { backUnasked, useUnsaved } from '@/ui/frame/unsaved';

import { changeDraft, forgetDraft, listDraft, useFromDraft } from '../draft';
import {
  bodyOfDraft,
  draftOfList,
  hasOtherRestaurants,
  isDraftWaiting,
  withChangesOf,
} from '../draftRules';
import { updateList, whyUnsaved } from '../updateList';
import { listEventUtility, reportSelection } from './listEvents';
import { placesSettled } from './pickRestaurant';

/** From so many restaurants on, a list is for everybody unless its owner says otherwise. */
const PUBLIC_FROM = 5;

/** What follows once the restaurants are picked: settings for a new list, the save of an old one. */
export function useConfirmSelection(navigation: AppNavigation, slug: string | undefined) {
  const [isSaving, setIsSaving] = useState(false);
  /** Who leaves now loses nothing. */
  const [isOut, setIsOut] = useState(false);
  const isChanged = useFromDraft(slug, hasOtherRestaurants);
  // Those of a new list are still there after a step back.
  const stays = useUnsaved(slug !== undefined && isChanged && !isOut);

  async function goOn(): Promise<void> {
    const before = listDraft(slug);
    if (isDraftWaiting(before)) await placesSettled();
    const count = before.restaurants.length;
    const draft = listDraft(slug);
    // A place that came to nothing was taken out: its owner looks at what is left first.
    if (!(await stays()) || !navigation.isFocused()) return;
    if (count === 0 || draft.restaurants.length !== count) return;
    reportSelection(draft);
    if (slug !== undefined) return saveRestaurants(slug);
    listEventUtility('list_restaurants_confirmed', draft);
    changeDraft(slug, (now) =>
      now.isVisibilityChosen ? now : { ...now, is_public: count >= PUBLIC_FROM },
    );
    navigation.navigate('ListSettings', { from: 'New' });
  }

  async function saveRestaurants(listSlug: string): Promise<void> {
    const draft = listDraft(listSlug);
    setIsOut(true);
    const saved = await updateList(listSlug, (list) =>
      bodyOfDraft(withChangesOf(draftOfList(list), draft)),
    );
    setIsOut(false);
    if (saved) {
      if (!navigation.isFocused()) return;
      navigation.dispatch(backUnasked);
      forgetDraft(draft);
    } else if (!navigation.isFocused()) {
      const message = `The restaurants of your list “${draft.body}” could not be saved.`;
      showToastMessage({ type: AlertType.Error, message });
    } else if (mayTakePart(navigation, 'page')) {
      // The session may have run out over it: what was picked waits here for the sign-in.
      showToastMessage({ type: AlertType.Error, message: whyUnsaved(listSlug) });
    }
  }

  return {
    isSaving,
    confirm: async () => {
      // The press counts a moment later: by then the person may have left.
      if (!navigation.isFocused()) return;
      setIsSaving(true);
      await goOn().finally(() => setIsSaving(false));
    },
  };
}
