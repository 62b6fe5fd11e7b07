/*
 * Draws the head of a restaurant's page: name, outlet, facts and score, then the card about
 * friends and the actions for saving. It keeps no state of its own. The restaurant, its ratings
 * and whether the bubble is open come in through `restaurant`, and the name's place and opacity
 * follow the scroll position. For a chain as a whole, the parts that need one particular outlet
 * are left out.
 */
import { Animated, StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { TrackActions } from '@/lists/save/TrackActions';
import { Press } from '@/ui/buttons/Press';
import { SmallPicture } from '@/ui/images/SmallPicture';
import { RatingBadge } from '@/ui/rating/RatingBadge';

import { RestaurantFacts } from '../contributions/RestaurantFacts';
import { SocialValidationCard } from '../friends/SocialValidationCard';
import { followScroll, Y_THRESHOLD } from './collapse';
import { RatingBubble } from './RatingBubble';
import type { ShownRestaurant } from './useRestaurantPage';

interface Props {
  restaurant: ShownRestaurant;
  /**
   * Read here to move and fade the name. If the threshold were 100, the name would slide aside
   * between 0 and 50, stay fully visible until 80 and be gone at 100.
   */
  yValue: Animated.Value;
  onPressOutlets: () => void;
}

/** What stands on top of a restaurant's page: its name, where it is, and what friends and oneself think. */
export function NameBlock({ restaurant, yValue, onPressOutlets }: Props) {
  // The badge toggles the bubble, but whether it is open is kept in `restaurant`.
  const { restaurantId, details, ratings, isNudgeOpened, toggleNudge } = restaurant;
  const { name, locality: location, all_outlet_location: outlets } = details;
  // The page's id is made a number for the strict comparison with the outlets' ids. If none
  // matches, the label for all outlets stands in for the locality.
  const outlet = outlets.find(({ id }) => id === Number(restaurantId));
  const { ratingBadgeData: badge, socialData } = ratings;
  // A chain is recognised by its locality, which then equals the label for all outlets, whatever
  // the case. The label is thus more than display text: changing it changes which restaurants
  // count as chains.
  const isChain = location.toLowerCase() === strings.lblAllOutLet.toLowerCase();

  // A chain loses the badge, the bubble and the actions, but keeps the card about friends. The
  // actions are also left out for a restaurant whose `list_type` is already "been_to". In their
  // `item` the ids stand after the spread, so that the page's id wins over the one in `details`.
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Animated.Text accessibilityRole="header" style={[styles.name, followNameAway(yValue)]}>
            {name}
          </Animated.Text>
          {outlets.length > 0 && (
            <Press hitSlop={10} style={styles.outlet} onPress={onPressOutlets}>
              <Text numberOfLines={1} style={styles.outletName}>
                {outlet?.locality ?? strings.lblAllOutLet}
              </Text>
              <SmallPicture source={imageRegistry.imgDownArrow} style={styles.arrow} />
            </Press>
          )}
          <RestaurantFacts restaurant={details} />
        </View>
        {!isChain && (
          <View>
            <RatingBadge
              rating={badge.value}
              label={badge.subtitle}
              isInverted={badge.isInverted}
              isLocked={badge.isLocked}
              onPress={toggleNudge}
            />
          </View>
        )}
      </View>
      {!isChain && isNudgeOpened && (
        <RatingBubble nudge={ratings.nudgeData} merchant={{ id: restaurantId, name, location }} />
      )}
      {socialData && (
        <SocialValidationCard
          merchantId={restaurantId}
          merchantName={name}
          socialData={socialData}
        />
      )}
      {!isChain && details.list_type !== 'been_to' && (
        <TrackActions
          withText
          isSelfProfile
          place="Restaurant Page"
          item={{ ...details, id: restaurantId, restaurant_id: restaurantId, location }}
        />
      )}
    </View>
  );
}

/** Beside the back button, where the header's own name then takes its place. */
const followNameAway = (yValue: Animated.Value) => ({
  opacity: followScroll(yValue, [0.8 * Y_THRESHOLD, Y_THRESHOLD], [1, 0]),
  transform: [{ translateX: followScroll(yValue, [0, 0.5 * Y_THRESHOLD], [0, fontRatio(54)]) }],
});

/**
 * `overflow` clips the name as it slides, which keeps it from running across the badge. The
 * outlet's press area is as wide as its contents, up to the full width; beyond that the locality
 * shrinks and is cut, so the arrow remains visible.
 */
const styles = StyleSheet.create({
  block: {
    gap: percentOfWidth(4),
    paddingHorizontal: percentOfWidth(5),
    paddingBottom: percentOfWidth(5),
    backgroundColor: colorPalette.accent,
  },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: percentOfWidth(3) },
  // The name slides to the side.
  texts: { flex: 1, gap: fontRatio(4), overflow: 'hidden' },
  name: textStyles.pageTitle,
  outlet: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(6),
  },
  outletName: { ...textStyles.strongBody, flexShrink: 1 },
  arrow: { width: fontRatio(10), height: fontRatio(10) },
});
