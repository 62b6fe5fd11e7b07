/*
 * Draws a simple post's author with picture, name, username and date, and a follow button unless
 * the viewer is the author. The profile opens through the caller's `onOpenProfile`, behind a
 * sign-in check. Props that aren't read here pass straight on to `FollowAuthor`.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';

import { isSignedIn } from '@/auth/socialGate';
import { useIsViewer } from '@/core/session/viewer';
import type { FeedPost } from '@/core/store/socialTypes';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { FollowAuthor, type FollowOptions } from '@/feed/cards/FollowAuthor';
import { Press } from '@/ui/buttons/Press';
import { UserProfileImage } from '@/ui/images/UserProfileImage';

interface Props extends FollowOptions {
  /**
   * Two fields are enough, so a whole post fits as well. The date is drawn as it comes and left
   * out when empty.
   */
  profile: Pick<FeedPost, 'user_data' | 'created_date'>;
  /** Lies over a photo or video: all in white. */
  onMedia?: boolean;
  onOpenProfile: () => void;
}

/** Who wrote a simple post, on its page, and the button to follow them. */
export function PostHeader({ profile, onMedia = false, onOpenProfile, ...button }: Props) {
  const navigation = useNavigation();
  const author = profile.user_data;
  // Hooks must run on every render, so this one stands before the return for a missing author and
  // has to cope with an undefined id.
  const isOwn = useIsViewer(author?.id);
  if (!author) return null;

  // False when there is no media below; React Native skips such entries in a style array.
  const white = onMedia && styles.white;
  const moveToProfile = () => {
    // Presses on the picture and on the name both pass this check. Authors can't press their own
    // picture, but their name still leads here.
    if (isSignedIn(navigation, 'social')) onOpenProfile();
  };

  return (
    <View style={styles.row}>
      <UserProfileImage
        name={author.name}
        url={author.image_url}
        size={PICTURE}
        onPress={isOwn ? undefined : moveToProfile}
      />
      <Press
        accessibilityRole="link"
        onPress={moveToProfile}
        style={[styles.names, !isOwn && styles.besideButton]}
      >
        <Text numberOfLines={1} style={[styles.small, white, styles.line]}>
          <Text style={[styles.name, onMedia && styles.strongName]}>{author.name}</Text>
          {!!author.username && ` @${author.username.toLowerCase()}`}
        </Text>
        {!!profile.created_date && (
          <Text numberOfLines={1} style={[styles.small, white]}>
            {profile.created_date}
          </Text>
        )}
      </Press>
      {!isOwn && (
        <FollowAuthor
          {...button}
          author={author}
          isEarly
          color={onMedia ? colorPalette.pureWhite : colorPalette.eggPlant}
        />
      )}
    </View>
  );
}

/**
 * Also the least height of the names beside the picture, though never under 44: a picture of 40
 * leaves them at 44, one of 50 raises them to 50.
 */
const PICTURE = percentOfHeight(5);

/**
 * In a style array later entries win, so `white` has to follow `small` to replace its silver. The
 * name is a nested text with a style of its own, which is why it needs `strongName` over media.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  names: {
    flex: 1,
    justifyContent: 'center',
    minHeight: Math.max(PICTURE, 44),
    marginLeft: percentOfWidth(3),
  },
  /** The widest label, so that names don't move when it changes. */
  besideButton: { paddingRight: percentOfWidth(23) },
  name: { ...textStyles.body },
  /** Has room for the name, while the dots after a cut are as small as the username. */
  line: { lineHeight: fontRatio(20) },
  strongName: {
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(14),
    lineHeight: fontRatio(20),
    color: colorPalette.pureWhite,
  },
  small: {
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(10),
    lineHeight: fontRatio(15),
    color: colorPalette.silver,
  },
  white: { color: colorPalette.pureWhite },
});
