import { useState } from 'react';

import { usePagedList } from '@/core/paging/usePagedList';
import { useAppSelector } from '@/core/store/hooks';
import type { OrderingType } from '@/core/store/types';
import { strings } from '@/core/tables/strings';
import { HitList } from '@/feed/search/HitList';
import type { FeedSearchHit } from '@/feed/search/hits';
import type { ListingMerchant } from '@/listings/merchantTypes';
import { ListFoot } from '@/ui/loader/ListFoot';
import { FeedSearchItemSkelton } from '@/ui/skeletons/FeedSearchItemSkelton';
import { PeopleSearchItemSkelton } from '@/ui/skeletons/PeopleSearchItemSkelton';

import { fetchSearchResults } from '../api';
import { FoundRestaurants } from './FoundRestaurants';
import { ResultTabs, type ResultGroup } from './ResultTabs';
import type { SearchedFrom } from '../searchTypes';

interface Props {
  text: string;
  orderType: OrderingType;
  isFrom: SearchedFrom;
}

/** The first group with something in it is shown first. */
const ORDERS = {
  food: ['restaurants', 'feed', 'people'],
  feed: ['feed', 'people', 'restaurants'],
} as const satisfies Record<SearchedFrom, readonly ResultGroup[]>;

/** What was found for a text: restaurants, posts of the feed and people. */
export function SearchResults({ text, orderType, isFrom }: Props) {
  const placeChanges = useAppSelector(({ addressReducer }) => addressReducer.placeChanges);
  const [hits, setHits] = useState<readonly FeedSearchHit[]>([]);
  const [chosen, choose] = useState<ResultGroup>();
  const list = usePagedList<ListingMerchant>({
    query: JSON.stringify([text, orderType, placeChanges]),
    load: async (_, signal) => {
      const found = await fetchSearchResults(text, orderType, signal);
      if (!found || signal.aborted) return null;
      setHits(found.feeds);
      return { items: found.merchants, hasNextPage: false };
    },
  });

  const known = list.loading === 'first' ? [] : hits;
  const people = known.filter((hit) => hit.record_type === 'User');
  const posts = known.filter((hit) => hit.record_type === 'Post');
  const sizes = { restaurants: list.items.length, feed: posts.length, people: people.length };
  const order = ORDERS[isFrom];
  const group = chosen ?? order.find((name) => sizes[name] > 0) ?? order[0];
  const shown = group === 'people' ? people : posts;
  const empty = {
    title: `${strings.lblNoResultFor} “${text}”`,
    subtitle: strings.lblTrySomethingElse,
  };

  return (
    <>
      <ResultTabs group={group} onSelect={choose} />
      {group === 'restaurants' ? (
        <FoundRestaurants list={list} text={text} orderType={orderType} empty={empty} />
      ) : (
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
