/*
 * Draws the button at the end of a member's row: FOLLOW at first, then PIN or UNPIN once the
 * person is followed. A successful follow also marks them as pinned locally, so the button that
 * takes over matches what the backend has done. Both paths call onPinned when the person has come
 * onto the map. While a request runs, its button is faint and takes no press.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { markPinned, useIsPinned } from '@/core/marks/marks';
import type { Id } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { AlertType } from '@/core/tables/enums';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { showToastMessage } from '@/core/util/toast';
import { countFollowing } from '@/feed/follow/countFollowing';
import { useFollowButton } from '@/feed/follow/useFollowButton';
import { Press } from '@/ui/buttons/Press';

import { togglePin } from '../togglePin';
import type { ShownPerson } from './shownPerson';

interface Props {
  person: ShownPerson;
  /** They are on the map from now on. */
  onPinned: () => Promise<void>;
}

/** Follows a member, and then puts them on the map or takes them off. */
export function MemberAction({ person, onPinned }: Props) {
  const { isFollowed, isSending, press } = useFollowButton(person.id);

  const follow = async () => {
    // A falsy answer ends it here, so a follow that didn't happen is neither marked, counted nor
    // reported.
    if (!(await press({ followType: person.kind }))) return;
    // The backend pins whomever a person follows from here.
    markPinned(person.id, true)(true);
    countFollowing(1);
    // Not awaited, so that whatever onPinned does can't delay the analytics event.
    void onPinned();
    void combinedEvents('profile_followed', {
      Profile_ID: person.reported,
      Display_name: person.displayName,
      Follow_source: person.kind === 'friend' ? 'Your friends' : 'Morsle foodies',
      Status: 'Follow',
    });
  };

  if (isFollowed) return <PinButton person={person} onPinned={onPinned} />;
  return (
    <Press
      accessibilityLabel={`Follow ${person.title}`}
      aria-busy={isSending}
      disabled={isSending}
      hitSlop={8}
      onPress={() => void follow()}
      style={[styles.follow, isSending && styles.faint]}
    >
      <Text style={styles.label}>FOLLOW</Text>
    </Press>
  );
}

function PinButton({ person, onPinned }: Props) {
  const isPinned = useIsPinned(person.id);
  // Holds an id rather than a flag because a list may reuse this component for another person
  // during a request. If 5 was asked for and the row now shows 6, isSending is false and the
  // button for 6 works.
  const [asked, setAsked] = useState<Id>();
  const isSending = asked === person.id;

  const press = async () => {
    setAsked(person.id);
    const isPinnedNow = await togglePin(person.id);
    // Clears only its own request. If the reply for 5 comes after 6 has been pressed, now is 6 and
    // that button stays busy.
    setAsked((now) => (now === person.id ? undefined : now));
    // Taking somebody off the map ends here; the tip and the toast are only for a new pin.
    if (!isPinnedNow) return;
    void onPinned();
    showToastMessage({
      type: AlertType.Success,
      title: 'Alert',
      message: `${person.title} has been pinned to your map. Now you can see their activity.`,
    });
  };

  // Names what a press will do, not the present state: somebody who is pinned gets UNPIN.
  const label = isPinned ? 'UNPIN' : 'PIN';
  return (
    <Press
      accessibilityLabel={`${isPinned ? 'Unpin' : 'Pin'} ${person.title}`}
      aria-busy={isSending}
      disabled={isSending}
      hitSlop={8}
      onPress={() => void press()}
      style={[styles.pin, isSending && styles.faint]}
    >
      <Image
        source={isPinned ? imageRegistry.pinFriend : imageRegistry.unPinFriend}
        contentFit="contain"
        style={styles.icon}
      />
      <Text style={styles.label}>{label}</Text>
    </Press>
  );
}

/**
 * Both buttons share this width, so the name beside them doesn't shift when FOLLOW gives way to
 * PIN. PinTip also works out its tail's position from it.
 */
export const ACTION_WIDTH = fontRatio(68);

const styles = StyleSheet.create({
  follow: {
    width: ACTION_WIDTH,
    height: fontRatio(30),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colorPalette.eggPlant,
    borderRadius: fontRatio(6),
  },
  pin: { width: ACTION_WIDTH, alignItems: 'center', gap: fontRatio(2) },
  icon: { width: fontRatio(20), height: fontRatio(20) },
  label: {
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(11),
    lineHeight: fontRatio(15),
    color: colorPalette.eggPlant,
  },
  faint: { opacity: 0.4 },
});
