import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { syncNotificationCount } from '@/core/session/syncNotificationCount';
import { useViewerId } from '@/core/session/viewer';
import { setStaticUrl } from '@/core/store/cartSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { stack } from '@/core/tables/routes';

import { LateNightPage } from './LateNightPage';
import { ListingPage } from './ListingPage';
import { fetchStaticUrls } from '../api';
import { useListing } from './useListing';
import { ActiveOrders } from '../openOrders/ActiveOrders';
import { SectionsContext, useSections } from '../sections/useSections';

/** What the side menu and the error page need, fetched while somebody looks at restaurants. */
function useNews(): void {
  const dispatch = useAppDispatch();
  const userId = useViewerId();

  useEffect(() => {
    void fetchStaticUrls().then((urls) => urls && dispatch(setStaticUrl(urls)));
  }, [dispatch]);

  useEffect(() => {
    if (userId !== undefined) void syncNotificationCount();
  }, [userId]);
}

/** The restaurants, or the word that nobody delivers at this hour. */
export function Listing() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const listing = useListing();
  // After the restaurants: they are asked for first.
  const sections = useSections(listing.filters.orderType);
  const night = useAppSelector(({ homeReducer }) => homeReducer.lateNightDeliveryDisabled);
  const { reload } = listing.list;
  const hasPlace = listing.place !== undefined;
  useNews();

  useEffect(() => {
    if (!hasPlace && navigation.isFocused()) navigation.navigate('ZeroStateListing');
  }, [hasPlace, navigation]);

  // The night can be over when somebody comes back.
  const lookAgain = useEffectEvent(() => {
    if (night) void reload();
  });
  useEffect(() => {
    if (isFocused) lookAgain();
  }, [isFocused]);

  return night ? (
    <LateNightPage
      news={night}
      onOpen={() => void reload()}
      openFeed={() => navigation.navigate(stack.TAB_FEED)}
    />
  ) : (
    <SectionsContext value={sections}>
      <ListingPage listing={listing} />
      <ActiveOrders />
    </SectionsContext>
  );
}
