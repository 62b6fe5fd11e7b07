/*
 * Fetches the news in one effect and opens the modal for it in another, with the reply held in
 * state between them. The first needs a viewer; the second waits until nothing else claims the
 * screen. A flag outside the hook is shared by all mounts and cleared when the session ends.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import type { ScreenProps } from '@/core/navigation/screens';
import { afterReplies } from '@/core/net/afterReplies';
import { onSessionEnd, sessionNumber } from '@/core/session/sessionEnd';
import { useViewerId } from '@/core/session/viewer';
import { useAppSelector } from '@/core/store/hooks';

import { fetchJoinedFriends } from '../api';
import type { JoinedFriends } from '../types';

let hasAsked = false;
onSessionEnd(() => {
  hasAsked = false;
});

/**
 * Tells once a run who has joined through the person's invitations. The news waits until the hub is in
 * front and `mayShow`, since the backend brings it only once.
 */
export function useJoinedFriends(
  navigation: ScreenProps<'Landing'>['navigation'],
  mayShow: boolean,
): void {
  const isFocused = useIsFocused();
  const viewerId = useViewerId();
  const isOtherNews = useAppSelector(({ tokenReducer }) => tokenReducer.isTokenEarnedModalVisible);
  const [news, setNews] = useState<JoinedFriends & { for: number }>();

  useEffect(() => {
    if (viewerId === undefined || hasAsked) return;
    return afterReplies(async () => {
      // The flag is read again, since another mount may have asked while this one was waiting its
      // turn.
      if (hasAsked) return;
      hasAsked = true;
      const session = sessionNumber();
      const reply = await fetchJoinedFriends();
      // A reply that arrives after the session number has changed belongs to an earlier session
      // and is dropped.
      if (reply && session === sessionNumber()) setNews({ ...reply, for: viewerId });
    });
  }, [viewerId]);

  const isReady = isFocused && mayShow && !isOtherNews;
  const told = useRef<typeof news>(undefined);
  useEffect(() => {
    if (!news || !isReady || told.current === news) return;
    // Marked before the checks below, so news for another viewer or without friends is used up
    // too.
    told.current = news;
    const { message, total_tokens: totalTokens, friends } = news;
    if (news.for !== viewerId || friends.length === 0) return;
    navigation.navigate('JoinedFriendsModal', { message, totalTokens, friends });
  }, [news, isReady, viewerId, navigation]);
}
