import { useEffect, useEffectEvent, useState } from 'react';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { setClickSaveList } from '@/core/store/feedSlice';
import { setBeenToRestaurantAddInList } from '@/core/store/homeSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { FeedPost, StandingSave } from '@/core/store/socialTypes';
import { idsOfTarget } from '@/listings/idsOfTarget';

import type { UserLists } from '../types';
import { NewListModal } from './NewListModal';
import { emitSaveRestaurantEvent, reportedTarget, saveRestaurant } from './saveRestaurant';
import { savesSettled } from './saves';
import { SaveToListModal } from './SaveToListModal';
import { fetchUserLists } from './userLists';

/** The sheet that goes needs so long before another one may come. */
const NEW_LIST_AFTER_MS = 500;
const GONE_AFTER_MS = 300;

const NO_LISTS: UserLists = { lists: [], wishlistCount: 0 };

/**
 * Asks where a restaurant is to be saved, or for a visit which list it joins. It lies over the tabs while
 * `clickSaveList` holds a request; what was confirmed goes on without it.
 */
export function SaveListCTA({ action, restaurant }: StandingSave) {
  const dispatch = useAppDispatch();
  const listSave = useAppSelector(({ homeReducer }) => homeReducer.beenToRestaurantAddInList);
  const [step, setStep] = useState<'loading' | 'lists' | 'to new list' | 'new list' | 'over'>(
    'loading',
  );
  const [{ lists, wishlistCount }, setLists] = useState(NO_LISTS);
  const [selectedId, setSelectedId] = useState(action === 'Track' ? listSave?.id : undefined);
  const selected = lists.find(({ id }) => id === selectedId);
  const ids = idsOfTarget(restaurant);
  const isPlace = !ids.restaurant_id && !ids.merchant_id;

  /** A place can only be on the wishlist: no list is asked for. */
  const read = async (): Promise<UserLists | null> => {
    await savesSettled(ids);
    return isPlace ? NO_LISTS : fetchUserLists({ action, restaurant });
  };
  const readFirst = useEffectEvent(read);
  useEffect(() => {
    let isGone = false;
    void readFirst().then((loaded) => {
      if (isGone) return;
      if (loaded) setLists(loaded);
      // It may have been closed meanwhile.
      setStep((now) => (now === 'loading' && loaded ? 'lists' : 'over'));
    });
    return () => {
      isGone = true;
    };
  }, []);

  useEffect(() => {
    if (step !== 'to new list' && step !== 'over') return;
    const timer =
      step === 'over'
        ? setTimeout(() => dispatch(setClickSaveList(false)), GONE_AFTER_MS)
        : setTimeout(() => setStep('new list'), NEW_LIST_AFTER_MS);
    return () => clearTimeout(timer);
  }, [dispatch, step]);

  const select = (list: FeedPost | undefined) => {
    setSelectedId(list?.id);
    if (list) {
      void combinedEvents('list_selected', {
        ...reportedTarget(restaurant),
        Profile_ID: '',
        Post_ID: restaurant.postId,
        List_position: lists.indexOf(list),
      });
    } else if (action === 'Track') {
      dispatch(setBeenToRestaurantAddInList(null));
    }
  };

  const confirm = () => {
    if (step !== 'lists') return;
    setStep('over');
    if (action !== 'Track') return saveRestaurant({ action, restaurant }, selected);
    emitSaveRestaurantEvent(restaurant, true);
    if (!selected) return;
    const { id, slug, body: name } = selected;
    dispatch(setBeenToRestaurantAddInList({ id, slug, name, restaurant }));
  };

  const takeNewList = async (made: FeedPost | undefined) => {
    setStep((now) => (now === 'new list' ? 'lists' : now));
    // Unless another one was chosen while it was made.
    setSelectedId((now) => (now === selectedId ? undefined : now));
    const loaded = await read();
    if (!loaded) return;
    // The backend may need a moment before it names the new one among the others.
    const others = loaded.lists.filter(({ id }) => id !== made?.id);
    setLists({ ...loaded, lists: made ? [made, ...others] : others });
  };

  return (
    <>
      <SaveToListModal
        visible={step === 'loading' || step === 'lists'}
        isLoading={step === 'loading'}
        action={action}
        name={restaurant.name}
        wishlistRestoCount={wishlistCount}
        savedList={lists}
        selected={selected}
        isGooglePlaceRestaurant={isPlace}
        onSelectList={select}
        onSaveToList={confirm}
        onCreateNewList={() => setStep('to new list')}
        onClose={() => setStep('over')}
      />
      {step === 'new list' && (
        <NewListModal onMade={takeNewList} onClose={() => setStep('lists')} />
      )}
    </>
  );
}
