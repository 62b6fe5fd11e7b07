/*
 * Lists posts three at a time and opens a pressed one in HorizontalFeed. The pages state alone
 * decides how many are visible and whether SEE MORE remains, and it only grows while the component
 * is mounted.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { AppNavigation } from '@/core/navigation/screens';
import type { FeedPost } from '@/core/store/socialTypes';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';
import { SmallPicture } from '@/ui/images/SmallPicture';

import { PostFeatureCell } from './PostFeatureCell';

/**
 * Both the first batch and the step of each press. The test beside this component expects 3, 6 and
 * 7 from seven posts, so it depends on this number.
 */
const PAGE = 3;

/** Posts that speak of a restaurant, a few at first. */
export function FeatureInInfo({ posts }: { posts: readonly FeedPost[] }) {
  const navigation = useNavigation<AppNavigation>();
  // Counts batches, not posts. With seven posts, page 3 asks for 9; slice stops at 7, and as 7 > 9
  // is false the button disappears.
  const [pages, setPages] = useState(1);

  // On top of the restaurant, also when somebody came here from that very post.
  const open = ({ post_type: type, slug, id }: FeedPost) =>
    navigation.dispatch(
      StackActions.push('HorizontalFeed', {
        type,
        slug,
        ...(type === 'question' && { feedId: id }),
      }),
    );

  // Each post's id serves as its key, so ids must not repeat within posts. Only a question passes
  // its id on as feedId; for other types the spread of false adds no such param.
  return (
    <View style={styles.posts}>
      {posts.slice(0, pages * PAGE).map((post) => (
        <PostFeatureCell key={post.id} post={post} onPress={() => open(post)} />
      ))}
      {posts.length > pages * PAGE && (
        <Press hitSlop={12} style={styles.more} onPress={() => setPages(pages + 1)}>
          <Text style={styles.moreLabel}>SEE MORE</Text>
          <SmallPicture source={imageRegistry.imgDownArrow} style={styles.arrow} />
        </Press>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  posts: {
    gap: percentOfWidth(4),
    marginTop: percentOfHeight(1),
    marginHorizontal: percentOfWidth(5),
  },
  more: { flexDirection: 'row', alignSelf: 'center', alignItems: 'center', gap: percentOfWidth(1) },
  moreLabel: textStyles.link,
  arrow: { width: fontRatio(8), height: fontRatio(8) },
});
