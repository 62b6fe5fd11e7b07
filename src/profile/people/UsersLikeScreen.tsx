/*
 * Shows who likes the post with the slug of the route, page by page, with buttons to follow them.
 * Loading has three outcomes: a page, a failure, or a post that no longer exists. The last one
 * sets a flag that swaps the whole list for a notice whose button leads back.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { ScreenProps } from '@/core/navigation/screens';
import { usePagedList } from '@/core/paging/usePagedList';
import { colorPalette } from '@/core/tables/colors';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight } from '@/core/tables/windowShare';
import { postOf } from '@/feed/postRecords';
import { Gone } from '@/ui/frame/Gone';
import { ScreenContainer } from '@/ui/frame/ScreenContainer';

import type { FollowUser } from '../types';
import { fetchLikers } from './api';
import { followEvent } from './followEvent';
import { PeopleList } from './PeopleList';

/** Who likes a post. */
export default function UsersLikeScreen({ navigation, route }: ScreenProps<'UsersLike'>) {
  const { slug } = route.params;
  // Never set back to false here: once the post is gone, the notice stays as long as the screen is
  // mounted.
  const [isGone, setIsGone] = useState(false);
  const list = usePagedList<FollowUser>({
    query: slug,
    // The paged list knows only pages and null, so "gone" is kept in the state and null is
    // returned in its place. Without the flag a deleted post would look like any other failed
    // load.
    async load(page, signal) {
      const found = await fetchLikers(slug, page, signal);
      if (found !== 'gone') return found;
      setIsGone(true);
      return null;
    },
    keyOf: ({ id }) => id,
  });

  // The handler reports follows and unfollows alike, told apart by Status. Post_ID has to come
  // after the spread, since followEvent sets an empty one that would otherwise win; it stays empty
  // when postOf finds no post for the slug.
  return (
    <ScreenContainer withHeaderShadow withPadding={false} title="Likes">
      {isGone ? (
        <Gone title="This post is gone." onLeave={navigation.goBack} />
      ) : (
        <PeopleList
          list={list}
          fetchesAhead={0.1}
          onFollowChange={(person, isFollowed) =>
            void combinedEvents('profile_followed', {
              ...followEvent(person, 'Liked users page', isFollowed),
              Post_ID: postOf(slug)?.id ?? '',
            })
          }
          empty={
            <View style={styles.nobody}>
              <Text style={styles.hint}>{strings.lblNoLikedUser}</Text>
            </View>
          }
        />
      )}
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  nobody: { height: percentOfHeight(75), alignItems: 'center', justifyContent: 'center' },
  hint: { ...textStyles.body, color: colorPalette.eggPlant },
});
