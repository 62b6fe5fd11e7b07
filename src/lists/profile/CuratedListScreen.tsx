/*
 * Shows the lists of one person as feed cards, under a title with their number. `useCuratedList`
 * brings the lists in page by page, and `usePostActions` brings what cards can do, of which
 * liking, comments and opening a restaurant are replaced here. The same paging state decides the
 * title, the loading at the end, and the foot with its skeletons or its invitation to make a first
 * list.
 */
import { StyleSheet, View } from 'react-native';

import { mayTakePart } from '@/auth/socialGate';
import type { ScreenProps } from '@/core/navigation/screens';
import { useEndReached } from '@/core/paging/useEndReached';
import { colorPalette } from '@/core/tables/colors';
import { strings } from '@/core/tables/strings';
import { percentOfHeight } from '@/core/tables/windowShare';
import { FeedLoader } from '@/feed/cards/FeedLoader';
import { ListItem } from '@/feed/cards/ListItem';
import { toggleLike } from '@/feed/toggleLike';
import type { PostActions, PostHost } from '@/feed/types';
import { unlessRejected } from '@/feed/unlessRejected';
import { usePostActions } from '@/feed/usePostActions';
import { navigateToRestaurantDetails } from '@/listings/navigateToRestaurantDetails';
import { LongList } from '@/platform/longList/LongList';
import { showRefusal } from '@/post/comments/showRefusal';
import { ScreenContainer } from '@/ui/frame/ScreenContainer';
import { ListFoot } from '@/ui/loader/ListFoot';

import { trackPostLikedEvent, useCuratedList } from './useCuratedList';
import { ZeroStateCuratedList } from './ZeroStateCuratedList';

/** All lists that a person has made. */
export default function CuratedListScreen({
  navigation,
  route: { params },
}: ScreenProps<'CuratedList'>) {
  // The person's id goes along because the pager that a card opens gets it as `profileId`, to go
  // on with lists of the same person.
  const host: PostHost = {
    screenName: 'own profile',
    isFromProfile: true,
    profileId: params.userId,
  };
  // `list.items` holds slugs, while `curatedList` holds the posts that are still there for them.
  // The foot is therefore given `curatedList` as its `items`: it has to judge by what is shown.
  const { curatedList, count, ...list } = useCuratedList(params);
  const { actions, question } = usePostActions(host);
  const onEndReached = useEndReached(list);
  // The number is left out while the first page loads, and after a failure with nothing to show,
  // when a 0 would be mere guesswork. A failure on a later page keeps it.
  const isCounted = list.loading !== 'first' && !(list.failed && curatedList.length === 0);

  // The shared actions are spread first, so that the ones named after them win.
  const cardActions: PostActions = {
    ...actions,
    like: unlessRejected((post) => {
      // Whoever may not take part is stopped here, before a like is sent or reported.
      if (!mayTakePart(navigation)) return;
      void toggleLike(post.slug, {
        onLiked: trackPostLikedEvent,
        // The default steps in when a refusal brings no message of its own.
        onRefused: (message = strings.lblSomethingWent) => showRefusal(message),
      });
    }),
    openComments: unlessRejected(actions.openComments),
    openRestaurant: unlessRejected((post, restaurant) =>
      navigateToRestaurantDetails(
        navigation,
        { restaurantId: restaurant.id, merchantData: restaurant },
        { id: post.id, type: 'Feed::Post' },
      ),
    ),
  };

  return (
    <ScreenContainer
      withHeaderShadow
      withPadding={false}
      title={isCounted ? `Curated List (${count})` : 'Curated List'}
    >
      <LongList
        data={curatedList}
        keyExtractor={({ slug }) => slug}
        renderItem={({ item, index }) => (
          <View style={[styles.card, index > 0 && styles.bar]}>
            <ListItem
              hideHeader
              post={item}
              index={index}
              host={host}
              actions={cardActions}
              eventPayload={params.eventPayload}
            />
          </View>
        )}
        below={
          <ListFoot
            list={{ ...list, items: curatedList }}
            skeleton={<FeedLoader />}
            firstSkeletons={2}
            empty={<ZeroStateCuratedList />}
          />
        }
        onEndReached={onEndReached}
        onEndReachedThreshold={0.7}
      />
      {question}
    </ScreenContainer>
  );
}

/**
 * The bar is a top border on every card but the first, so three cards have two bars and none lies
 * right under the title.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: percentOfHeight(2) },
  bar: { borderTopWidth: percentOfHeight(1.5), borderTopColor: colorPalette.ligthGrey },
});
