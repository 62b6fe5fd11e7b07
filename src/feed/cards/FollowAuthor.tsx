import { StyleSheet, Text, type ColorValue } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { Author } from '@/core/store/socialTypes';
import type { Id } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { AlertType } from '@/core/tables/enums';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { percentOfHeight } from '@/core/tables/windowShare';
import { showToastMessage } from '@/core/util/toast';
import { Press } from '@/ui/buttons/Press';

import { useFollowButton } from '../follow/useFollowButton';
import { Bounce } from './Bounce';

/** What the header of a post hands on to the button in its corner. */
export interface FollowOptions {
  /** The author has been followed, or isn't any more. */
  onFollowPress?: () => void;
  /** Where the header stands, for analytics. */
  profileID: string;
  followSource: string;
  postID: Id;
  /** The post asks to follow its author. */
  shouldPulse?: boolean;
  /** Turning on makes the button bounce, if the post asks for it. */
  toggleNudge?: boolean;
  onStopNudge?: () => void;
}

interface Props extends FollowOptions {
  author: Author;
  /** Follows before the backend has answered; a refusal takes it back. */
  isEarly?: boolean;
  /** Of the button in both states, without a ground of its own. */
  color?: ColorValue;
}

function thank({ name, username }: Author, wasFollowed: boolean): void {
  const whom = username ? `${name}(${username})` : name;
  showToastMessage({
    type: AlertType.Success,
    title: `${wasFollowed ? 'Unfollowed' : 'Followed'} ${name}`,
    message: wasFollowed ? `You've now unfollowed ${whom}` : `You're now following ${whom}`,
  });
}

/** The button in the corner of a post's header. */
export function FollowAuthor({
  author,
  isEarly = false,
  color,
  onFollowPress,
  profileID,
  followSource,
  postID,
  shouldPulse = false,
  toggleNudge = false,
  onStopNudge,
}: Props) {
  const { isFollowed, isSending, press } = useFollowButton(author.id);

  const onFollowUser = async () => {
    const isDone = await press({
      isEarly,
      onShown() {
        onFollowPress?.();
        thank(author, isFollowed);
      },
    });
    if (!isDone) return;
    void combinedEvents('profile_followed', {
      Profile_ID: profileID,
      Display_name: author.name,
      Username: author.username,
      Follow_source: followSource,
      Post_ID: postID,
      Comment_ID: '',
      Verified_type: author.verification_type,
      Status: isFollowed ? 'Unfollow' : 'Follow',
      is_nudged: shouldPulse,
    });
  };

  const isWaiting = isSending && !isEarly;
  const isOn = isFollowed || isWaiting;
  const button = (
    <Press
      accessibilityLabel={`${isOn ? 'Following' : 'Follow'} ${author.name}`}
      aria-busy={isSending}
      disabled={isWaiting}
      onPress={() => void onFollowUser()}
      style={[styles.target, !shouldPulse && styles.corner, isWaiting && styles.asking]}
    >
      <Text
        style={[
          styles.label,
          isOn && styles.on,
          color && { color, borderColor: color, backgroundColor: 'transparent' },
        ]}
      >
        {isOn ? 'Following' : 'Follow'}
      </Text>
    </Press>
  );
  if (!shouldPulse) return button;
  return (
    <Bounce isOn={toggleNudge} height={REST} onEnd={onStopNudge} style={styles.corner}>
      {button}
    </Bounce>
  );
}

const REST = percentOfHeight(1);
const REACH = 10;

const styles = StyleSheet.create({
  corner: { position: 'absolute', top: REST - REACH, right: -REACH },
  target: { padding: REACH },
  asking: { opacity: 0.3 },
  label: {
    paddingHorizontal: fontRatio(8),
    paddingVertical: fontRatio(3),
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colorPalette.eggPlant,
    borderRadius: fontRatio(4),
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(10),
    lineHeight: fontRatio(15),
    color: colorPalette.eggPlant,
    backgroundColor: colorPalette.pureWhite,
  },
  on: { borderColor: colorPalette.newLightGrey, color: colorPalette.silver },
});
