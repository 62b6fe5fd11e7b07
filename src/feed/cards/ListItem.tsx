/*
 * Fits a list of restaurants into the shared `PostCard`, with the body as text and a strip of the
 * restaurants that `namedRestaurants` finds. A press on the card and one on the strip's last tile
 * both end in `onItemClick`, which may report the opening and then opens the post. A tag leads to
 * the search instead.
 */
import { useNavigation } from '@react-navigation/native';
import { Text } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { AppNavigation } from '@/core/navigation/screens';
import { namedRestaurants } from '@/core/text/mentions';
import { memo } from '@/platform/memo';

import { postEventProperties } from '../events/postEventProperties';
import type { PostCardProps } from '../types';
import { openFromCard } from './openFromCard';
import { PostCard } from './PostCard';
import { postText } from './postText';
import { RestaurantStrip } from './RestaurantStrip';

interface Props extends PostCardProps {
  hideHeader?: boolean;
  /** What the screen of curated lists tells of itself when a list is opened. */
  eventPayload?: Readonly<Record<string, unknown>>;
}

/** A list of restaurants that somebody put together. Private ones can't be liked or shared. */
export const ListItem = memo(function ListItem({
  hideHeader = false,
  eventPayload = {},
  ...props
}: Props) {
  // `hideHeader` and `eventPayload` are already taken out, so `props` is just what `PostCard` and
  // `openFromCard` share.
  const { post, actions } = props;
  const navigation = useNavigation<AppNavigation>();
  const restaurants = namedRestaurants(post);

  const onItemClick = () => {
    // The default payload is empty, so a screen that passes none sends no event. The list's own id
    // and name come after the spread and win over equal keys.
    if (Object.keys(eventPayload).length > 0) {
      void combinedEvents('curated_list_opened', {
        ...eventPayload,
        List_id: post.id,
        List_name: post.body,
      });
    }
    openFromCard(navigation, props);
  };
  const onTagClick = (tag: string) => {
    navigation.navigate('FeedSearch', { tagData: tag });
    void combinedEvents('post_tag_clicked', {
      ...postEventProperties(post, 'listTagPressed'),
      Post_source: 'Post card',
      Tag: tag,
    });
  };

  // `PostCard` drops its own press on a rejected post, but the strip gets `onItemClick` directly,
  // so `onSeeAll` has to check the status itself.
  return (
    <PostCard
      {...props}
      type="List"
      onOpen={onItemClick}
      onTagPress={onTagClick}
      hideHeader={hideHeader}
      hideFoot={!post.is_public}
      text={<Text style={postText}>{post.body}</Text>}
      restaurants={
        restaurants.length > 0 && (
          <RestaurantStrip
            key={post.id}
            post={post}
            restaurants={restaurants}
            actions={actions}
            onSeeAll={() => post.status !== 'rejected' && onItemClick()}
          />
        )
      }
    />
  );
});
