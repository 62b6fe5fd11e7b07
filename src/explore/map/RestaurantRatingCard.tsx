/*
 * Lays out one restaurant, for a row of a list as well as for the card over the map. The exported
 * component chooses between the skeleton, the bare content, and the content in front of a button
 * that fills the card. Content then decides from the data which parts appear, so a record with
 * little more than an id can still be drawn.
 */
import { StyleSheet, Text, View } from 'react-native';

import { useHasBeenTo } from '@/core/marks/marks';
import type { PageId } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { getTimeDistanceColor } from '@/listings/cards/deliveryColors';
import { TrackActions } from '@/lists/save/TrackActions';
import { SocialValidationCard } from '@/restaurant/friends/SocialValidationCard';
import { RatingBubble } from '@/restaurant/page/RatingBubble';
import type { RestaurantRatingView } from '@/restaurant/rating/transformRestaurantData';
import { Press } from '@/ui/buttons/Press';
import { RatingBadge } from '@/ui/rating/RatingBadge';
import { DotSeparatedChildren } from '@/ui/widgets/DotSeparatedChildren';

import { RatingCardSkeleton } from './RatingCardSkeleton';

interface Props {
  /** Of a restaurant that can't be had only the id is known. */
  data: Partial<Omit<RestaurantRatingView, 'merchantId'>> & { merchantId: PageId };
  isLoading?: boolean;
  /**
   * Without it the card as a whole can't be pressed, and only the controls inside respond.
   */
  onPress?: () => void;
  /** The bubble that explains the rating, or unlocks it. */
  isNudgeOpened?: boolean;
  /**
   * Called when the rating badge is pressed; whoever renders the card keeps the open state.
   */
  toggleNudge?: () => void;
  /** The buttons are icons beside the friends, not words below them. */
  inlineTrackActions?: boolean;
  /** The friends are those who saved the restaurant. */
  isWishlistMode?: boolean;
  /** The name of the page, for reports. */
  source?: string;
}

/** A restaurant with its score, what friends think of it, and buttons to save it or tell of a visit. */
export function RestaurantRatingCard({ isLoading = false, onPress, ...props }: Props) {
  // Comes first, so while loading neither the data nor onPress matters.
  if (isLoading) return <RatingCardSkeleton />;
  if (!onPress) return <Content {...props} />;
  // The button is positioned absolutely and so adds no height: the content alone sets the size of
  // both. It holds no text of its own, hence the name as its label.
  return (
    <View>
      {/* Beside the card's own buttons, not around them: a button holds no other one. */}
      <Press
        accessibilityLabel={props.data.name}
        onPress={onPress}
        style={StyleSheet.absoluteFill}
      />
      <Content {...props} />
    </View>
  );
}

function Content({
  data,
  isNudgeOpened = false,
  toggleNudge,
  inlineTrackActions = false,
  isWishlistMode = false,
  source = 'Restaurant Page',
}: Omit<Props, 'isLoading' | 'onPress'>) {
  // The defaults spare the buttons and the bubble an undefined name or outlet. They step in for
  // undefined only, not for null.
  const { merchantId, name = '', outletName = '', ratingBadgeData: badge, nudgeData } = data;
  const { socialData } = data;
  const wasTold = useHasBeenTo({ restaurant_id: merchantId });
  // Either source is enough: the loaded record, or a mark found by useHasBeenTo, which hides the
  // buttons even where the record doesn't say so. An undefined tracked counts as not tracked.
  const isTracked = data.tracked === true || wasTold;
  // False once the restaurant is tracked, otherwise the buttons. The one value is placed either
  // beside the friends or below them, and since false renders nothing, it can serve as a condition
  // as well.
  const track = !isTracked && (
    <TrackActions
      isSelfProfile
      withText={!inlineTrackActions}
      place={source}
      item={{
        name,
        id: merchantId,
        restaurant_id: merchantId,
        location: outletName,
        distance: data.distance,
        cuisines: data.cuisines,
      }}
    />
  );

  // The bubble needs both the open state and something to say. The row of friends is drawn without
  // social data, too, if buttons go into it: the empty friends view then still stretches and holds
  // them at the far end.
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          {!!data.cuisines && (
            <Text numberOfLines={1} style={textStyles.detail}>
              {data.cuisines}
            </Text>
          )}
          <Facts {...data} />
        </View>
        {badge && (
          <View style={styles.badge}>
            <RatingBadge
              rating={badge.value}
              isLocked={badge.isLocked}
              isInverted={badge.isInverted}
              label={badge.subtitle}
              onPress={toggleNudge}
            />
          </View>
        )}
      </View>
      {isNudgeOpened && nudgeData && (
        <RatingBubble nudge={nudgeData} merchant={{ id: merchantId, name, location: outletName }} />
      )}
      {(socialData || (track && inlineTrackActions)) && (
        <View style={styles.row}>
          <View style={styles.friends}>
            {socialData && (
              <SocialValidationCard
                merchantId={merchantId}
                merchantName={name}
                socialData={socialData}
                wishlistedOnly={isWishlistMode}
              />
            )}
          </View>
          {inlineTrackActions && track}
        </View>
      )}
      {!inlineTrackActions && track}
    </View>
  );
}

/**
 * A fact that is missing, empty or zero is left out. The double negation matters, because a bare 0
 * or empty string could end up outside a Text, which React Native doesn't allow. A distance of 2.5
 * reads "2.5 km", and the same words go to getTimeDistanceColor to choose the colour.
 */
const Facts = ({ outletName, distance, costForTwo }: Props['data']) => (
  <DotSeparatedChildren fontStyle={styles.dot}>
    {!!outletName && (
      <Text numberOfLines={1} style={textStyles.detail}>
        {outletName}
      </Text>
    )}
    {!!distance && (
      <Text
        style={[
          textStyles.detail,
          { color: getTimeDistanceColor(`${distance} km`, 'km', 'distance') },
        ]}
      >
        {distance} km
      </Text>
    )}
    {!!costForTwo && <Text style={textStyles.detail}>₹{costForTwo} for two</Text>}
  </DotSeparatedChildren>
);

/**
 * With box-none a view ignores touches itself but lets its children have them. Each container on
 * the way needs it, since a single one without it would catch presses meant for the button behind.
 * The texts use none, which rules out their children as well, so a press on the name reaches that
 * button, while the badge and the friends keep their own touches.
 */
const styles = StyleSheet.create({
  // Touches go through to the button below.
  card: { gap: percentOfWidth(3), pointerEvents: 'box-none' },
  top: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: percentOfWidth(3),
    pointerEvents: 'box-none',
  },
  texts: { flex: 1, gap: fontRatio(2), pointerEvents: 'none' },
  name: {
    fontFamily: fontFamilies.sofiaExtraBold,
    fontSize: fontRatio(18),
    lineHeight: fontRatio(24),
    color: colorPalette.black,
  },
  dot: { fontSize: fontRatio(10) },
  badge: { pointerEvents: 'box-none' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: percentOfWidth(3),
    pointerEvents: 'box-none',
  },
  friends: { flex: 1, pointerEvents: 'box-none' },
});
