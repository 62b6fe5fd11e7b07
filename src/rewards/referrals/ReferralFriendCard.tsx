/*
 * Shows one friend's picture, which opens the profile, and under it a button to follow them.
 * Whether the friend is followed comes from the follow hook, while a short-lived flag of this card
 * keeps the button in place just after a success so that it can say so. The width is exported for
 * the strip that lays the cards out.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { openProfile } from '@/core/navigation/openProfile';
import type { AppNavigation } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { countFollowing } from '@/feed/follow/countFollowing';
import { useFollowButton } from '@/feed/follow/useFollowButton';
import { Press } from '@/ui/buttons/Press';
import { useBriefly } from '@/ui/frame/useBriefly';
import { UserProfileImage } from '@/ui/images/UserProfileImage';

import type { ReferredFriend } from '../types';

/**
 * The screen's test lets 2000 ms pass before it expects the button to be gone, so a clearly longer
 * time here would fail it.
 */
const SAYS_FOLLOWING_MS = 2000;

/** Somebody who joined with the person's code, to be followed back. */
export function ReferralFriendCard({ item }: { item: ReferredFriend }) {
  const navigation = useNavigation<AppNavigation>();
  const { isFollowed, press } = useFollowButton(item.user_id);
  // Tells a friend followed just now from one followed earlier: the latter never sets it, and so
  // has no button from the start.
  const [isNew, sayFollowing] = useBriefly(SAYS_FOLLOWING_MS);

  // The label's delay, the count and the analytics event all wait for a truthy result of `press`,
  // so a follow that did not go through leaves them untouched.
  const follow = async () => {
    if (!(await press())) return;
    sayFollowing();
    countFollowing(1);
    void combinedEvents('profile_followed', {
      Profile_ID: item.user_id,
      Display_name: item.name,
      Follow_source: 'Referral details',
      Status: 'Follow',
    });
  };

  // Three states follow: not followed gives an enabled "Follow", just followed a disabled
  // "Following", and followed for longer no button. This button therefore cannot unfollow.
  const label = isFollowed ? 'Following' : 'Follow';
  return (
    <View style={styles.card}>
      <View style={styles.ring}>
        <UserProfileImage
          name={item.name}
          url={item.image_url}
          size={FACE}
          onPress={() => openProfile(navigation, item.user_id)}
        />
      </View>
      {(!isFollowed || isNew) && (
        <Press
          accessibilityLabel={`${label} ${item.name}`}
          disabled={isFollowed}
          hitSlop={{ top: 4, bottom: 14, left: 4, right: 4 }}
          onPress={follow}
          style={styles.button}
        >
          <Text numberOfLines={1} style={styles.label}>
            {label}
          </Text>
        </Press>
      )}
    </View>
  );
}

/**
 * The strip must use this same width for its items, or the cards and their places would drift
 * apart.
 */
export const FRIEND_WIDTH = fontRatio(55);
const FACE = fontRatio(36);

/**
 * The card's height is fixed, so nothing moves when the button goes. The negative margin lifts the
 * button over the lower edge of the ring.
 */
const styles = StyleSheet.create({
  card: { width: FRIEND_WIDTH, height: fontRatio(58), alignItems: 'center' },
  ring: {
    padding: 1,
    borderWidth: 1,
    borderColor: colorPalette.newLightGrey,
    borderRadius: FACE,
  },
  button: {
    marginTop: -fontRatio(6),
    paddingHorizontal: fontRatio(5),
    borderWidth: 1,
    borderColor: colorPalette.eggPlant,
    borderRadius: fontRatio(4),
    backgroundColor: colorPalette.pureWhite,
  },
  label: {
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(9),
    lineHeight: fontRatio(15),
    color: colorPalette.eggPlant,
  },
});
