/*
 * Searches the dishes of one restaurant, page by page, and ties them to the list draft. Typed text
 * becomes a `query` after a pause, and the query drives the paged loading. Picks live in the
 * draft, not here: `pick` and `create` change it, and `useListDraft` brings the change back as
 * `picked`. A search without results turns into `unknown`, which `create` can add to the
 * restaurant.
 */
import { useEffect, useRef, useState } from 'react';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { apiEndpoints } from '@/core/net/endpoints';
import { flag, listOf, or, record } from '@/core/net/records';
import { getRequestCall, requestCall } from '@/core/net/requests';
import type { Page } from '@/core/paging/page';
import { usePagedList } from '@/core/paging/usePagedList';
import type { ListDraft } from '@/core/store/socialTypes';
import type { Id } from '@/core/store/types';
import { readListDish, type ListDish } from '@/core/text/mentions';
import { changeDraft, listDraft, useListDraft } from '@/lists/draft';
import { showDialog } from '@/platform/dialogs/dialogs';

import { dishesOf, withDishToggled } from './dishes';

const PAUSE_MS = 100;
const PAUSE_WHEN_EMPTIED_MS = 400;

const keyOf = ({ id }: ListDish) => id;
const readDishes = listOf(readListDish);
const readDishesPage = record({ items: or(readDishes, []), has_next_page: or(flag, false) });

/** All that a draft recommends at a restaurant, whether from the menu or added by name. */
function pickedAt(draft: ListDraft, key: string): ListDish[] {
  const { items, custom_items: custom } = dishesOf(draft, key);
  // Menu dishes come first, then those added by name.
  return readDishes([...items, ...custom])!;
}

interface Options {
  /** Of the list that is edited. */
  slug?: string;
  restaurantId: Id;
  /** Who the restaurant is, for analytics. */
  merchant: { Merchant_ID?: Id; Chain_ID?: Id; Merchant_name?: string };
}

/** The dishes of a restaurant, to pick some for a list or to add one that is missing. */
export function useListItems({ slug, restaurantId, merchant }: Options) {
  const key = String(restaurantId);
  const draft = useListDraft(slug);
  const [text, setText] = useState('');
  const [query, setQuery] = useState('');
  // A ref changes at once, while state would wait for the next render and let a quick second tap
  // through.
  const isCreating = useRef(false);

  useEffect(() => {
    // Each keystroke cancels the timer before it. Letters typed 60 ms apart lead to one search,
    // 100 ms after the last; emptying the field waits 400 ms.
    const timer = setTimeout(() => setQuery(text), text ? PAUSE_MS : PAUSE_WHEN_EMPTIED_MS);
    return () => clearTimeout(timer);
  }, [text]);

  async function fetchDishes(page: number, signal: AbortSignal): Promise<Page<ListDish> | null> {
    const { data } = await getRequestCall(
      apiEndpoints.FEED_ITEMS,
      { restaurant_id: restaurantId, search_query: query || undefined, page_no: page },
      'v1/',
      { read: readDishesPage, signal },
    );
    if (!data) return null;
    const { items, has_next_page: hasNextPage } = data;
    // Only the first page is joined with dishes of the draft; doing it on later pages would repeat
    // them.
    if (page > 1) return { items, hasNextPage };
    // Read after the answer has come, so picks made during the request are included.
    const present = listDraft(slug);
    // An empty search result stays empty, because that is what makes `unknown` appear. Without a
    // query, a restaurant with no menu still shows what was already picked.
    if (items.length === 0) return { items: query ? [] : pickedAt(present, key), hasNextPage };
    void combinedEvents('list_item_seached', {
      Search_term: query,
      Result_count: items.length,
      ...merchant,
    });
    // Dishes added by name lead the first page: with Red chutney picked and a menu of Idli and
    // Vada, three rows result.
    return { items: [...readDishes(dishesOf(present, key).custom_items)!, ...items], hasNextPage };
  }

  const list = usePagedList({ query, keyOf, load: fetchDishes });

  function pick(dish: ListDish): void {
    changeDraft(slug, (now) => withDishToggled(now, key, dish));
    void combinedEvents('list_item_selected', {
      Search_term: text,
      ...merchant,
      Item_position: '',
      Item_name: dish.item_name,
    });
  }

  /** Adds what was searched for in vain to the dishes of the restaurant, and picks it. */
  async function create(): Promise<void> {
    if (isCreating.current) return;
    isCreating.current = true;
    const { status, data, message } = await requestCall(
      apiEndpoints.CREATE_CUSTOM_ITEM,
      { restaurant_id: restaurantId, item_name: query },
      'v1/',
      { read: readListDish },
    ).finally(() => {
      isCreating.current = false;
    });
    if (!status) return showDialog({ title: message.message });
    // The server may answer with a dish that is already picked. Toggling it would take it out, so
    // it is left alone.
    const isPicked = pickedAt(listDraft(slug), key).some(({ id }) => id === data.id);
    if (!isPicked) changeDraft(slug, (now) => withDishToggled(now, key, data));
    setText('');
    // Set directly as well, so the menu returns without the 400 ms pause.
    setQuery('');
  }

  const isLoading = list.loading === 'first';
  return {
    text,
    changeText: setText,
    dishes: list.items,
    picked: new Set(pickedAt(draft, key).map(keyOf)),
    isLoading,
    loadNext: list.loadAhead,
    /** What could be added: the text that found nothing. */
    unknown: !isLoading && !list.failed && query !== '' && list.items.length === 0 ? query : '',
    pick,
    create,
  };
}
