/*
 * A button that shows whether a person is followed and switches it. A press goes through the
 * shared follow hook; once that reports success, a toast tells the result and the change is
 * reported.
 */
import { StyleSheet, View } from 'react-native';

import { isFollowed as isFollowedNow } from '@/core/marks/marks';
import { AlertType } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { showToastMessage } from '@/core/util/toast';
import { useFollowButton } from '@/feed/follow/useFollowButton';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { PrimaryButtonOutline } from '@/ui/buttons/PrimaryButtonOutline';

import { reportProfileFollowed } from '../profileEvents';
import type { Profile } from '../types';

/**
 * Missing names fall back step by step: `display_name` to `name`, and `seo_title` to whichever of
 * those was found. For "Ana" with username "ana1" and no `seo_title` the title reads "Followed
 * Ana" and the message "You're now following Ana(ana1)".
 */
function tell({ name, profile = {} }: Profile, isFollowed: boolean): void {
  const { display_name: shown = name, username, seo_title: title = shown } = profile;
  const whom = username ? `${shown}(${username})` : shown;
  showToastMessage({
    type: AlertType.Success,
    title: `${isFollowed ? 'Followed' : 'Unfollowed'} ${title}`,
    message: isFollowed ? `You're now following ${whom}` : `You've now unfollowed ${whom}`,
  });
}

/**
 * Shared by both looks of the button, so it keeps its size when the state flips.
 */
const size = {
  width: percentOfWidth(57),
  height: percentOfHeight(5),
  fontSize: percentOfHeight(1.6),
};

/** Follows the person whose profile is open, or ends that. */
export function FollowButton({ profile }: { profile: Profile }) {
  const { isFollowed, press } = useFollowButton(profile.id);

  // `isFollowed` keeps the value from the render in which the button was pressed, so `!isFollowed`
  // is what this press wanted, even after the wait. If the mark is back at the old value by then,
  // the toast is left out, since it would contradict what the button shows.
  const toggle = async () => {
    if (!(await press({ isEarly: true }))) return;
    // Unless they have changed their mind since.
    if (isFollowedNow(profile.id) !== isFollowed) tell(profile, !isFollowed);
    // Not tied to the check above: a press that succeeded is reported even when a later one has
    // already undone it.
    reportProfileFollowed(profile, !isFollowed);
  };
  return (
    <View style={styles.place}>
      {isFollowed ? (
        <PrimaryButtonOutline
          {...size}
          label={strings.lblFollowing.toUpperCase()}
          onPress={() => void toggle()}
        />
      ) : (
        <PrimaryButton
          {...size}
          next
          noDebounce
          label={strings.lblFollow.toUpperCase()}
          onPress={() => void toggle()}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // The two have other margins: what stands below must not move with a press.
  place: { justifyContent: 'center', height: percentOfHeight(5.4) },
});
