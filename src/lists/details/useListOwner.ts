import { useState } from 'react';

import type { MentionedRestaurant } from '@/core/text/mentions';
import { createFormPresses } from '@/ui/buttons/formPresses';

import { bodyOfDraft, draftOfList, withoutRestaurant } from '../draftRules';
import { updateList } from '../updateList';
import type { OwnerActions } from './RestaurantItem';

/** What the owner of a list can do to its restaurants, right on its page. */
export function useListOwner(slug: string) {
  const [presses] = useState(createFormPresses);
  const [swiped, setSwiped] = useState<number>();
  const [noted, setNoted] = useState<MentionedRestaurant>();
  const [isRemoving, setIsRemoving] = useState(false);

  const actions: OwnerActions = {
    editNote: setNoted,
    swipe: ({ id }, isOpen) =>
      setSwiped((before) => {
        if (isOpen) return id;
        return before === id ? undefined : before;
      }),
    deletedRestaurant: ({ id }) =>
      presses.run(async () => {
        setSwiped(undefined);
        setIsRemoving(true);
        await updateList(slug, (saved) => ({
          ...bodyOfDraft(withoutRestaurant(draftOfList(saved), String(id))),
          slug,
          media_data: saved.media_data ?? [],
        }));
        setIsRemoving(false);
      }),
  };

  return {
    actions,
    /** The id of the restaurant whose row stands aside: one at a time. */
    swiped,
    /** The restaurant that a note is being written about. */
    noted,
    closeNote: () => setNoted(undefined),
    isRemoving,
  };
}
