/*
 * Lists popular members page by page, with a search box above them. While a search is on, its hits
 * take the place of the list; the foodies stay loaded in their hook, so ending the search shows
 * them again without starting over. Pinning all goes through the same hook as the list.
 */
import { useEndReached } from '@/core/paging/useEndReached';
import { LongList } from '@/platform/longList/LongList';
import { LoadFailure } from '@/ui/frame/LoadFailure';
import { ListFoot } from '@/ui/loader/ListFoot';

import { PinAllHeading } from './PinAllHeading';
import { ExploreFriendCard } from './rows/ExploreFriendCard';
import { ExploreSearchBox } from './search/ExploreSearchBox';
import { ExploreSearchSkelton } from './search/ExploreSearchSkelton';
import { SearchHits } from './search/SearchHits';
import { useProfileSearch } from './search/useProfileSearch';
import { TabSpinner } from './TabSpinner';
import { useFoodiesData } from './useFoodiesData';

/** Popular members to follow, and to see on the map. */
export function MorsleFoodiesSection() {
  const { foodies, onPinAll } = useFoodiesData();
  const search = useProfileSearch('foodie');
  const onEndReached = useEndReached(foodies);
  const { items, loading, failed } = foodies;

  // Covers only the first load. Later pages show their progress in the foot, so the list and the
  // search box stay in place.
  if (loading === 'first') return <TabSpinner />;
  // With people already loaded, a failed page doesn't empty the tab; the foot of the list gets the
  // failure instead.
  if (failed && items.length === 0) return <LoadFailure onRetry={() => void foodies.loadNext()} />;
  return (
    <>
      <ExploreSearchBox search={search} />
      {search.isSearching ? (
        <SearchHits search={search} />
      ) : (
        <LongList
          data={items}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => <ExploreFriendCard data={item} userType="foodies" />}
          above={<PinAllHeading title="Popular foodies on Morsle" onPinAll={onPinAll} />}
          below={<ListFoot list={foodies} skeleton={<ExploreSearchSkelton />} empty={<></>} />}
          onEndReached={onEndReached}
        />
      )}
    </>
  );
}
