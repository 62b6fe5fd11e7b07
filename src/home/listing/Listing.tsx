import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { useAppSelector } from '@/core/store/hooks';
import { stack } from '@/core/tables/routes';
import { dropPassedSlot } from '@/listings/slots/dropPassedSlot';
import { Error500View } from '@/ui/frame/Error500View';
import { useWhenStale } from '@/ui/frame/useWhenStale';

import { ActiveOrders } from '../openOrders/ActiveOrders';
import { SectionsContext, useSections } from '../sections/useSections';
import { LateNightPage } from './LateNightPage';
import { ListingPage } from './ListingPage';
import { useListing } from './useListing';

/** The restaurants, or the word that nobody delivers at this hour. */
export function Listing() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const listing = useListing();
  // After the restaurants: they are asked for first.
  const sections = useSections(listing.filters.orderType);
  const night = useAppSelector(({ homeReducer }) => homeReducer.lateNightDeliveryDisabled);
  const { reload, loading } = listing.list;
  const hasPlace = listing.place !== undefined;

  useEffect(() => {
    if (!hasPlace && navigation.isFocused()) navigation.navigate('ZeroStateListing');
  }, [hasPlace, navigation]);

  useWhenStale(() => {
    dropPassedSlot();
    sections.renew();
    void listing.list.renew();
  });

  // The night can be over when somebody comes back.
  const lookAgain = useEffectEvent(() => {
    if (night) void reload();
  });
  useEffect(() => {
    if (isFocused) lookAgain();
  }, [isFocused]);

  const refresh = () => {
    // The error can have come far down the list, with a page that nobody had got to.
    void listing.list.renew();
    // What the restaurants lack, the sections above them may lack as well.
    sections.retry();
  };

  return night ? (
    <LateNightPage
      news={night}
      onOpen={() => void reload()}
      openFeed={() => navigation.navigate(stack.TAB_FEED)}
    />
  ) : (
    <SectionsContext value={sections}>
      <ListingPage listing={listing} />
      {listing.isServerError && <Error500View refreshing={loading !== null} onRefresh={refresh} />}
      <ActiveOrders />
    </SectionsContext>
  );
}
