/*
 * Confirms a post that was just published or changed, knowing only its slug. The outer component
 * reads the post from the shared records through `usePost` and fetches it again in the background.
 * A post in the records is shown by `SharedPost`; without one there is a spinner while the fetch
 * runs, and the page goes back once it has ended. `SharedPost` offers editing, deleting, sharing
 * and the way to the feed.
 */
import { useIsFocused } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, Text, View } from 'react-native';

import { navigate } from '@/core/navigation/navigationRef';
import type { ScreenProps } from '@/core/navigation/screens';
import type { FeedPost } from '@/core/store/socialTypes';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { namedRestaurants } from '@/core/text/mentions';
import { onMerchantOrTagPressFromFeed } from '@/core/util/mentionPress';
import { DeletePostModel } from '@/feed/DeletePostModel';
import { fetchPost } from '@/feed/fetchPost';
import { usePost } from '@/feed/postRecords';
import { navigateToRestaurantDetails } from '@/listings/navigateToRestaurantDetails';
import { useSharePost } from '@/sharing/useSharePost';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Page } from '@/ui/frame/Page';

import { MentionedRestaurants } from './MentionedRestaurants';
import { PostPreview } from './PostPreview';
import { ShareInvitation } from './ShareInvitation';
import { TopBar } from './TopBar';

/** A post that somebody has just written. */
export default function PostSharedScreen({ navigation, route }: ScreenProps<'PostSharedScreen'>) {
  const { slug } = route.params;
  const post = usePost(slug);
  const isFocused = useIsFocused();
  const [isLoading, setIsLoading] = useState(true);

  useEffect(() => {
    const call = new AbortController();
    // The result isn't used here, because the post is read through `usePost`; the call only marks
    // the end of loading. A call aborted by leaving or by another slug must not end it, hence the
    // check.
    void fetchPost(slug, call.signal).then(() => {
      if (!call.signal.aborted) setIsLoading(false);
    });
    return () => call.abort();
  }, [slug]);

  // What the composer sent along is enough to go on with. It may go later, with the session for one.
  const isMissing = !isLoading && !post;
  // Focus is a dependency, so a post that goes while another page lies on top is dealt with when
  // this one is in front again.
  useEffect(() => {
    if (isMissing && isFocused) navigation.goBack();
  }, [isMissing, isFocused, navigation]);

  // Checked ahead of `isLoading`, so a post that is in the records already shows at once, without
  // waiting for the fetch.
  if (post) return <SharedPost post={post} navigation={navigation} />;
  return (
    <Page style={styles.loading}>
      <ActivityIndicator size="large" color={colorPalette.eggPlant} />
    </Page>
  );
}

interface Props extends Pick<ScreenProps<'PostSharedScreen'>, 'navigation'> {
  post: FeedPost;
}

/** Confirms that it is on the feed, and what can be done with it now. */
function SharedPost({ post, navigation }: Props) {
  const { slug } = post;
  // Shared between `PostPreview`, which attaches it to its outer view, and `useSharePost`, which
  // reaches that view through it.
  const preview = useRef<View>(null);
  const { share, sheet } = useSharePost(post, preview);
  const [isDeleting, setIsDeleting] = useState(false);

  const goToFeed = () => {
    // A second tap finds the page no longer in front and does nothing. Without this it would go
    // back one page too many.
    if (!navigation.isFocused()) return;
    navigation.goBack();
    // Below may lie a restaurant or the post's own page.
    navigate('FeedTab', { screen: 'Feed' });
  };
  // Empty for a post that names no restaurant. The box is then left out below, since it would draw
  // its title even so.
  const restaurants = namedRestaurants(post);

  // Editing replaces this page instead of covering it, and the composer replaces itself with this
  // page after saving, so the stack doesn't grow with each round.
  return (
    <Page>
      <TopBar
        onClose={() => navigation.goBack()}
        onDelete={() => setIsDeleting(true)}
        onEdit={() => navigation.replace('CreatePost', { isEditPost: true, slug })}
      />
      <ScrollView>
        <View style={styles.band}>
          <Image source={imageRegistry.rightIcon} style={styles.tick} />
          <Text numberOfLines={1} adjustsFontSizeToFit style={styles.done}>
            Your post is shared on the feed successfully!
          </Text>
        </View>
        <PostPreview
          ref={preview}
          post={post}
          onNamePress={(name) =>
            onMerchantOrTagPressFromFeed(navigation, post, name, navigateToRestaurantDetails)
          }
        />
        <View style={styles.separator} />
        {restaurants.length > 0 && (
          <MentionedRestaurants restaurants={restaurants} postId={post.id} />
        )}
        <ShareInvitation onPress={share} />
      </ScrollView>
      <View style={styles.foot}>
        <PrimaryButton next label="GO TO FEED" onPress={goToFeed} />
      </View>
      {sheet}
      <DeletePostModel
        isShowModal={isDeleting}
        slug={slug}
        navigation={navigation}
        isFromProfile={false}
        onRequestClose={setIsDeleting}
      />
    </Page>
  );
}

/**
 * `done` fills the width beside the tick, which gives `adjustsFontSizeToFit` a bound to shrink the
 * single line to.
 */
const styles = StyleSheet.create({
  loading: { alignItems: 'center', justifyContent: 'center' },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(8),
    paddingVertical: fontRatio(12),
    paddingHorizontal: percentOfWidth(5),
    backgroundColor: colorPalette.accentGreen,
  },
  tick: { width: fontRatio(22), height: fontRatio(22) },
  done: { ...textStyles.strongBody, flex: 1 },
  separator: { height: fontRatio(8), backgroundColor: colorPalette.ligthGrey },
  foot: { alignItems: 'center', paddingVertical: fontRatio(16) },
});
