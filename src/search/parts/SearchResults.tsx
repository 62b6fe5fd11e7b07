/*
 * Runs one search for a text and spreads its answer over four tabs. The paged list keeps the
 * restaurants, while dishes and feed hits from the same answer are kept in state beside it. The
 * tab shown is the one the user chose or, until then, the first in a suitable order that has
 * results. Every tab takes its loading state from the same list, but brings its own items to it.
 */
import { useState } from 'react';

import { usePagedList } from '@/core/paging/usePagedList';
import { useAppSelector } from '@/core/store/hooks';
import type { OrderingType } from '@/core/store/types';
import { strings } from '@/core/tables/strings';
import { HitList } from '@/feed/search/HitList';
import type { ListingMerchant } from '@/listings/merchantTypes';
import { ListFoot } from '@/ui/loader/ListFoot';
import { FeedSearchItemSkelton } from '@/ui/skeletons/FeedSearchItemSkelton';
import { PeopleSearchItemSkelton } from '@/ui/skeletons/PeopleSearchItemSkelton';

import { fetchSearchResults } from '../api';
import type { SearchedFrom, SearchResults as Found } from '../searchTypes';
import { FoundDishes } from './FoundDishes';
import { FoundRestaurants } from './FoundRestaurants';
import { ResultTabs, type ResultGroup } from './ResultTabs';

interface Props {
  text: string;
  orderType: OrderingType;
  isFrom: SearchedFrom;
  /** The text is the name of a dish. */
  isForDish: boolean;
}

/** The first group with something in it is shown first. */
const ORDERS = {
  food: ['restaurants', 'dishes', 'feed', 'people'],
  dish: ['dishes', 'restaurants', 'feed', 'people'],
  feed: ['feed', 'people', 'restaurants', 'dishes'],
} as const satisfies Record<SearchedFrom | 'dish', readonly ResultGroup[]>;

const NOTHING: Pick<Found, 'dishes' | 'feeds'> = { dishes: [], feeds: [] };

/** What was found for a text: restaurants, dishes, posts of the feed and people. */
export function SearchResults({ text, orderType, isFrom, isForDish }: Props) {
  // Not sent with the request, but part of the query, so that another place makes a different
  // query of the same text.
  const placeChanges = useAppSelector(({ addressReducer }) => addressReducer.placeChanges);
  const preOrder = useAppSelector(({ filterReducer }) => filterReducer.preOrderFilter);
  const [others, setOthers] = useState(NOTHING);
  // Once set, it outranks the automatic choice, even if its group turns out empty.
  const [chosen, choose] = useState<ResultGroup>();
  const list = usePagedList<ListingMerchant>({
    query: JSON.stringify([text, orderType, preOrder, placeChanges]),
    load: async (_, signal) => {
      const found = await fetchSearchResults(text, orderType, preOrder, signal);
      // Has to come before `setOthers`: an aborted search that still answers would otherwise put
      // its dishes and posts beside the restaurants of a newer one.
      if (!found || signal.aborted) return null;
      setOthers(found);
      return { items: found.merchants, hasNextPage: false };
    },
  });

  // `others` holds the previous answer until the next one arrives, so it is hidden during a first
  // load.
  const { dishes, feeds } = list.loading === 'first' ? NOTHING : others;
  // Hits of a type other than User or Post show up in neither tab.
  const people = feeds.filter((hit) => hit.record_type === 'User');
  const posts = feeds.filter((hit) => hit.record_type === 'Post');
  const sizes = {
    restaurants: list.items.length,
    dishes: dishes.length,
    feed: posts.length,
    people: people.length,
  };
  const order = ORDERS[isForDish ? 'dish' : isFrom];
  // For somebody from the feed, with 3 restaurants, 5 dishes and no posts or people, `feed` and
  // `people` are passed over and `restaurants` opens. With nothing found, the first of the order
  // stands.
  const group = chosen ?? order.find((name) => sizes[name] > 0) ?? order[0];
  const shown = group === 'people' ? people : posts;
  const empty = {
    title: `${strings.lblNoResultFor} “${text}”`,
    subtitle: strings.lblTrySomethingElse,
  };

  // Keyed by group, HitList starts afresh between posts and people instead of carrying its state
  // over.
  return (
    <>
      <ResultTabs group={group} onSelect={choose} />
      {group === 'restaurants' && (
        <FoundRestaurants
          list={list}
          text={text}
          orderType={orderType}
          isFrom={isFrom}
          empty={empty}
        />
      )}
      {group === 'dishes' && (
        <FoundDishes list={list} dishes={dishes} text={text} orderType={orderType} empty={empty} />
      )}
      {(group === 'feed' || group === 'people') && (
        <HitList
          key={group}
          hits={shown}
          term={text}
          foot={
            <ListFoot
              list={{ ...list, items: shown }}
              skeleton={
                group === 'people' ? <PeopleSearchItemSkelton /> : <FeedSearchItemSkelton />
              }
              empty={empty}
            />
          }
        />
      )}
    </>
  );
}
