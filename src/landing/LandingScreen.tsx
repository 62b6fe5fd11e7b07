/*
 * Puts the hub together from blocks that mostly load on their own. Their shared signal is the
 * edition, a text made of the changes of place and the renewals: when it changes, the contents are
 * fetched again. Pulling the page down and coming back after a while both raise the renewals. News
 * of friends and the question about an update are tied in through hooks.
 */
import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';

import { FEATURE_FLAG_KEY } from '@/core/analytics/flags';
import { useFlag } from '@/core/analytics/useFlag';
import type { ScreenProps } from '@/core/navigation/screens';
import { useAppSelector } from '@/core/store/hooks';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { percentOfWidth } from '@/core/tables/windowShare';
import { useSection } from '@/listings/pages/useSection';
import { dropPassedSlot } from '@/listings/slots/dropPassedSlot';
import { GameCard } from '@/rewards/game/GameCard';
import { ReferralCard } from '@/rewards/ReferralCard';
import { lazyPart } from '@/ui/frame/lazyPart';
import { Page, TOP_AND_SIDES } from '@/ui/frame/Page';
import { useTopOnRequest } from '@/ui/frame/useTopOnRequest';
import { useWhenStale } from '@/ui/frame/useWhenStale';

import { fetchLandingContents } from './api';
import { CuratedBlocks } from './hub/CuratedBlocks';
import { FriendsMapCard } from './hub/FriendsMapCard';
import { HubHeader } from './hub/HubHeader';
import { useJoinedFriends } from './hub/useJoinedFriends';
import { UpdateAppModal } from './UpdateAppModal';
import { useAppUpdate } from './useAppUpdate';

// Below the first screen, with a player for videos.
const SharedMedia = lazyPart(() => import('./hub/SharedMedia').then((file) => file.SharedMedia));
/**
 * Gets its posts from the contents fetched for the hub, while the block for media is given the
 * edition instead.
 */
const LatestBuzz = lazyPart(() => import('./hub/LatestBuzz').then((file) => file.LatestBuzz));

/** The hub: something new every day, and the ways to what the app offers beside restaurants. */
export default function LandingScreen({ navigation }: ScreenProps<'Landing'>) {
  // The dialog about an update is shown only while the hub is in front, not over a screen opened
  // from it.
  const isFocused = useIsFocused();
  const hasReferral = useFlag(FEATURE_FLAG_KEY.referral_on_home);
  const hasMedia = useFlag(FEATURE_FLAG_KEY.home_media_category);
  const placeChanges = useAppSelector(({ addressReducer }) => addressReducer.placeChanges);
  // Only ever counts up, so no edition comes twice while the hub is mounted.
  const [renewals, setRenewals] = useState(0);
  const [isRefreshing, setIsRefreshing] = useState(false);
  // Another one has every block fetched anew; the old ones stay until then.
  const edition = `${placeChanges}/${renewals}`;
  // With 2 changes of place and no renewal this is '2/0'; pulling the page down makes it '2/1', a
  // new place then '3/1'. The spinner stops in `finally`, so a failed request ends it as well.
  const contents = useSection(
    (signal) => fetchLandingContents(signal).finally(() => setIsRefreshing(false)),
    { query: edition },
  );
  const { update, isPassed, decline } = useAppUpdate();
  const page = useRef<ScrollView>(null);
  // The page may not be mounted when the request comes, hence the optional call.
  useTopOnRequest(() => page.current?.scrollTo({ y: 0, animated: true }));
  useJoinedFriends(navigation, isPassed);

  // Counts from the latest value, so two calls before a render still count as two.
  const renew = () => setRenewals((count) => count + 1);
  // Shows no spinner, unlike pulling the page down. The slot goes before the renewal, and the
  // result is ignored, as everything is renewed either way.
  useWhenStale(() => {
    // The search here minds the chosen time, too.
    dropPassedSlot();
    renew();
  });
  // The spinner is controlled, so it has to be switched on here. The new edition starts the
  // request that switches it off.
  const refresh = () => {
    setIsRefreshing(true);
    renew();
  };

  return (
    <Page color={colorPalette.eggPlant} clearOf={TOP_AND_SIDES}>
      <ScrollView
        ref={page}
        showsVerticalScrollIndicator={false}
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
        style={styles.page}
        contentContainerStyle={styles.content}
      >
        <HubHeader />
        {hasReferral && (
          <View style={styles.referral}>
            <ReferralCard source="Home Page" />
          </View>
        )}
        <GameCard edition={renewals} />
        <CuratedBlocks contents={contents} />
        <FriendsMapCard />
        {/* Comes last, so it pushes nothing down. */}
        {hasMedia ? (
          <SharedMedia edition={edition} />
        ) : (
          <LatestBuzz posts={contents.value?.latest_buzz} />
        )}
      </ScrollView>
      <UpdateAppModal
        isShowModal={isFocused && update !== null}
        isForceUpdate={update === 'forced'}
        onRequestClose={decline}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colorPalette.white },
  content: { paddingBottom: fontRatio(24) },
  referral: { marginTop: fontRatio(16), marginHorizontal: percentOfWidth(5) },
});
