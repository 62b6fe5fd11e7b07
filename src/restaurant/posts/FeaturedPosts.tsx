import { useNavigation } from '@react-navigation/native';

import { mayTakePart } from '@/auth/socialGate';
import type { AppNavigation } from '@/core/navigation/screens';
import { strings } from '@/core/tables/strings';
import { usePosts } from '@/feed/postRecords';

import { ContainerView } from '../page/ContainerView';
import type { RestaurantSocialDetails } from '../types';
import { FeatureInInfo } from './FeatureInInfo';
import { NudgeCreatePost } from './NudgeCreatePost';

interface Props {
  restaurant: RestaurantSocialDetails;
  /** Somebody has been away to write a post. */
  onReturn: () => void;
}

/** What people say about a restaurant, or the invitation to be the first. */
export function FeaturedPosts({ restaurant, onReturn }: Props) {
  const navigation = useNavigation<AppNavigation>();
  const posts = usePosts(restaurant.featured_data.map(({ slug }) => slug));

  const createPost = () => {
    if (!mayTakePart(navigation, { leadsBack: true })) return;
    navigation.navigate('CreatePost');
    const end = navigation.addListener('focus', () => {
      end();
      onReturn();
    });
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
