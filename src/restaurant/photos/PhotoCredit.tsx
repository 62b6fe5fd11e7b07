/*
 * Draws a half-transparent card over the lower edge of a photo, with the user who added it, the
 * post it belongs to, or both. A press on the user opens a profile, and one on the post opens the
 * feed at that post. The card measures itself and passes its height up through onHeight, since the
 * length of the post and the inset of the screen change it.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { mayTakePart } from '@/auth/socialGate';
import { openProfile } from '@/core/navigation/openProfile';
import type { AppNavigation } from '@/core/navigation/screens';
import { isViewer } from '@/core/session/viewer';
import type { FeedPost } from '@/core/store/socialTypes';
import type { Id } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { strings } from '@/core/tables/strings';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { getSmartBoldWithCustomColors } from '@/core/text/smartBold';
import { usePost } from '@/feed/postRecords';
import { Press } from '@/ui/buttons/Press';
import { UserProfileImage } from '@/ui/images/UserProfileImage';

import { reportPostOfPhoto } from '../restaurantEvents';
import type { RestaurantPhoto } from './createCustomImageArray';

interface Props {
  photo: RestaurantPhoto;
  restaurantId: Id;
  /** Longer posts take more room. */
  onHeight: (height: number) => void;
}

/** Who added a photo, or the post that it belongs to. Both lead on. */
export function PhotoCredit({ photo, restaurantId, onHeight }: Props) {
  // Either of user and post may be missing, and its half of the card then stays away.
  const { user, createDate, post } = photo;
  const navigation = useNavigation<AppNavigation>();
  const { bottom } = useSafeAreaInsets();

  // The person's own profile opens without the gate. For anybody else's, mayTakePart has to agree
  // first, and nothing opens when it doesn't.
  const openUser = (id: Id) => {
    if (isViewer(id)) navigation.navigate('OwnProfile');
    else if (mayTakePart(navigation, 'page')) openProfile(navigation, id);
  };
  // The post is certain to be there, because PostOfPhoto is drawn only with one. A push puts a new
  // feed on top even if another one is already open below.
  const openPost = ({ slug }: FeedPost) => {
    reportPostOfPhoto(post!, restaurantId);
    navigation.dispatch(StackActions.push('HorizontalFeed', { type: 'simple_post', slug }));
  };

  // The inset is part of the padding, so the height reported covers the strip at the bottom edge
  // as well: an inset of 34 adds 34 to it.
  return (
    <View
      style={[styles.card, { paddingBottom: bottom + fontRatio(14) }]}
      onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
    >
      {user && (
        <Press style={styles.user} onPress={() => openUser(user.id)}>
          <UserProfileImage name={user.name} url={user.image_url} size={percentOfHeight(5)} />
          <View style={styles.names}>
            <Text numberOfLines={1} style={styles.name}>
              {user.name || user.username}
              {!!user.username && <Text style={styles.detail}> @{user.username}</Text>}
            </Text>
            <Text style={styles.detail}>{createDate}</Text>
          </View>
        </Press>
      )}
      {post && <PostOfPhoto post={post} onPress={openPost} />}
    </View>
  );
}

interface PostProps {
  post: FeedPost;
  onPress: (post: FeedPost) => void;
}

function PostOfPhoto({ post: atFirst, onPress }: PostProps) {
  // The record kept under the slug goes before the copy that came with the photo, so a change in
  // the record shows here. Without a record the copy serves.
  const post = usePost(atFirst.slug) ?? atFirst;
  // No comments draw no line, 1 takes the singular and 2 the plural. The comparison matters: a
  // bare 0 before && would be rendered outside a Text, which React Native refuses.
  const { total_comments: comments } = post;
  return (
    <Press style={styles.post} onPress={() => onPress(post)}>
      {post.body !== '' && (
        <Text numberOfLines={3} style={styles.body}>
          {getSmartBoldWithCustomColors(post, { boldColor: MENTION })}
        </Text>
      )}
      {comments > 0 && (
        <Text style={styles.detail}>
          {comments} {comments > 1 ? strings.lblComments : strings.lblComment}
        </Text>
      )}
    </Press>
  );
}

/** The purple of other texts can't be read on black. */
const MENTION = '#D9A6F2';

/**
 * Both rows are at least 44 high, which keeps them easy to hit even when a post has no text and
 * just one short line of comments.
 */
const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    gap: fontRatio(4),
    paddingTop: fontRatio(14),
    paddingHorizontal: percentOfWidth(5),
    borderTopLeftRadius: fontRatio(8),
    borderTopRightRadius: fontRatio(8),
    backgroundColor: '#00000080',
  },
  user: { flexDirection: 'row', alignItems: 'center', gap: percentOfWidth(2), minHeight: 44 },
  names: { flex: 1 },
  name: {
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(12),
    lineHeight: fontRatio(18),
    color: colorPalette.white,
  },
  detail: {
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(10),
    lineHeight: fontRatio(15),
    color: colorPalette.white,
  },
  post: { gap: percentOfHeight(1), minHeight: 44, justifyContent: 'center' },
  body: { lineHeight: fontRatio(20) },
});
