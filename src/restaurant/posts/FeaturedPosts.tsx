/*
 * Chooses between posts that feature a restaurant and a prompt to write one. The slugs in
 * `featured_data` go through `usePosts`, and the length of what it returns, not of
 * `featured_data`, decides which of the two is drawn.
 */
import { useNavigation } from '@react-navigation/native';

import { mayTakePart } from '@/auth/socialGate';
import type { AppNavigation } from '@/core/navigation/screens';
import { strings } from '@/core/tables/strings';
import { usePosts } from '@/feed/postRecords';

import { ContainerView } from '../page/ContainerView';
import type { RestaurantSocialDetails } from '../types';
import { FeatureInInfo } from './FeatureInInfo';
import { NudgeCreatePost } from './NudgeCreatePost';

/** What people say about a restaurant, or the invitation to be the first. */
export function FeaturedPosts({ restaurant }: { restaurant: RestaurantSocialDetails }) {
  const navigation = useNavigation<AppNavigation>();
  const posts = usePosts(restaurant.featured_data.map(({ slug }) => slug));

  const createPost = () => {
    // `mayTakePart` gets the navigation object and decides first; when it returns false, the press
    // doesn't lead to `CreatePost`.
    if (mayTakePart(navigation, 'page')) navigation.navigate('CreatePost');
  };
  return (
    <ContainerView title={strings.lblFeatureIn}>
      {posts.length > 0 ? (
        <FeatureInInfo posts={posts} />
      ) : (
        <NudgeCreatePost restaurantName={restaurant.name} onClickCreatePost={createPost} />
      )}
    </ContainerView>
  );
}
