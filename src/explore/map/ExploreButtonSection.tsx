/*
 * Draws two round buttons in the lower right corner and, beside them, a hint if one is due.
 * `useCoachMark` tells which button the hint is for, and from this follow the card's words and
 * where card and buttons stand. A press first reports an event and then opens a screen.
 * `BUTTONS_REACH` gives other code the height to keep free.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View, type ImageRequireSource } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { EVENT_NAME_FOR_SCREEN_NAME } from '@/core/analytics/pageNames';
import type { AppNavigation } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { useRoom } from '@/core/tables/room';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';
import { SolidShadowWrapper } from '@/ui/buttons/SolidShadowWrapper';
import { SmallPicture } from '@/ui/images/SmallPicture';

import { CoachMarkCard, type Hint } from './CoachMarkCard';
import { useCoachMark } from './useCoachMark';

const FRIENDS: Hint = {
  title: 'Friends know best',
  text: 'Add your friends and see where they love to eat. Let’s find your next favourite together.',
};
const RESTAURANTS: Hint = {
  title: 'Add Restaurants, Find Your Food  Circle',
  text: "Share your favourites, and we'll connect you with people who love the similar spots.",
};
const OWN_PICKS: Hint = {
  title: 'Your Picks, Their Next Find',
  text: 'Share the places you love so your friends can discover the best spots too.',
};

/**
 * `PLACE` goes along with each press as its source. `TRACKING` is the title reported for the
 * restaurant button, which therefore differs from the label on it.
 */
const { ExploreMapListScreen: PLACE, TrackRestaurant: TRACKING } = EVENT_NAME_FOR_SCREEN_NAME;

/**
 * The result is dropped, so the navigation that follows doesn't await it.
 */
const tellOfPress = (Button_title: string) =>
  void combinedEvents('button_clicked', { Button_title, Button_source: PLACE });

/** Adds friends to the map, and restaurants to one's own. A hint speaks of each until it was used. */
export function ExploreButtonSection({ noPinnedFriends }: { noPinnedFriends: boolean }) {
  const navigation = useNavigation<AppNavigation>();
  const { right, bottom } = useSafeAreaInsets();
  const { isTurned } = useRoom();
  const coachMark = useCoachMark();
  // Also false when no hint is due: the buttons then stand where they do for the hint about
  // restaurants.
  const isOfFriends = coachMark === 'friends';
  // Picked even when no hint is due, as the card below is rendered only if `coachMark` is set. The
  // second button has two hints: without pinned friends it speaks of the person's own picks,
  // otherwise of finding a food circle.
  const hint = isOfFriends ? FRIENDS : noPinnedFriends ? OWN_PICKS : RESTAURANTS;

  // The key on the card matters: when the hint moves on to the other button, a new card mounts and
  // its entrance plays from the start. Without it the words would just change in place.
  return (
    <View
      style={[
        styles.section,
        { right: right + percentOfWidth(5), bottom: bottom + FOOT },
        isTurned && styles.turned,
      ]}
    >
      <View style={[styles.hint, !isOfFriends && styles.low]}>
        {coachMark && <CoachMarkCard key={coachMark} {...hint} />}
      </View>
      <View style={[styles.column, isOfFriends && styles.lowered]}>
        <RoundButton
          label="Add friends"
          icon={imageRegistry.addFriends}
          color={colorPalette.pureWhite}
          onPress={() => {
            tellOfPress('Add/Select Friends');
            navigation.navigate('ExploreFriendsScreen');
          }}
        />
        <RoundButton
          label="Add restaurants"
          icon={imageRegistry.plusBlack}
          color={colorPalette.newYellow}
          onPress={() => {
            tellOfPress(TRACKING);
            navigation.navigate('TrackRestaurant');
          }}
        />
      </View>
    </View>
  );
}

interface ButtonProps {
  label: string;
  icon: ImageRequireSource;
  color: string;
  onPress: () => void;
}

const RoundButton = ({ label, icon, color, onPress }: ButtonProps) => (
  <SolidShadowWrapper shadowRadius={ROUND / 2} shadowWidth={fontRatio(3)}>
    <Press
      accessibilityLabel={label}
      onPress={onPress}
      // It looks the same while a finger rests on it.
      style={() => [styles.round, { backgroundColor: color }]}
    >
      <SmallPicture source={icon} style={styles.icon} />
    </Press>
  </SolidShadowWrapper>
);

/**
 * At a scale of 1, `BUTTONS_REACH` comes to 44 + 2 * 56 + 24 = 180. The safe area's bottom inset
 * is not part of it: the section adds that to `FOOT` by itself, so whoever uses the number has to
 * count the inset separately.
 */
const ROUND = fontRatio(56);
const GAP = fontRatio(24);
const FOOT = fontRatio(44);
/** So much of the foot of the screen the buttons may cover. */
export const BUTTONS_REACH = FOOT + 2 * ROUND + GAP;

/**
 * The section spans the width, so `box-none` has to let touches on its empty parts through to what
 * lies behind. `low` moves the card to the foot of the row, level with the second button.
 * `lowered` is a transform: it shifts the column by 40 on the screen but leaves the layout, and
 * with it the card's place, untouched.
 */
const styles = StyleSheet.create({
  section: {
    position: 'absolute',
    left: percentOfWidth(5),
    flexDirection: 'row',
    pointerEvents: 'box-none',
  },
  /** Beside the note. */
  turned: { left: 'auto', width: percentOfWidth(90) },
  /** The card itself takes presses: none may reach what it hides. */
  hint: { flex: 1, pointerEvents: 'box-none' },
  low: { justifyContent: 'flex-end' },
  column: { gap: GAP },
  lowered: { transform: [{ translateY: fontRatio(40) }] },
  round: {
    width: ROUND,
    height: ROUND,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: colorPalette.black,
    borderRadius: ROUND / 2,
  },
  icon: { width: fontRatio(25), height: fontRatio(25) },
});
