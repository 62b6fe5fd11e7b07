/*
 * Fills the search page before a text is typed, with ideas read from a feature flag. Posts and
 * people come first, for those who arrive from the feed, then cuisines, then restaurants; a
 * section without entries leaves out its heading too. If no section remains, a picture and an
 * invitation to search take their place. Presses go to the callbacks, so navigation is left to the
 * caller.
 */
import { Image } from 'expo-image';
import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { FEATURE_FLAG_KEY } from '@/core/analytics/flags';
import { useFlagValue } from '@/core/analytics/useFlag';
import type { Id } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { HitRow } from '@/feed/search/HitRow';
import type { FeedSearchHit } from '@/feed/search/hits';
import type { ListingMerchant } from '@/listings/merchantTypes';
import { Press } from '@/ui/buttons/Press';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';

import { readIdeas, type SearchedFrom } from '../searchTypes';
import { SearchRow } from './SearchRow';

interface Props {
  isFrom: SearchedFrom;
  onCuisine: (id: Id) => void;
  onMerchant: (merchant: ListingMerchant) => void;
  /** `position` counts from 0. */
  onHit: (hit: FeedSearchHit, position: number) => void;
}

/** What the search page offers before anything is typed; to who comes from the feed, talk as well. */
export function SearchIdeas({ isFrom, onCuisine, onMerchant, onHit }: Props) {
  const ideas = readIdeas(useFlagValue(FEATURE_FLAG_KEY.search_zero_state));
  // The flag may yield no ideas at all, or ideas with some lists left out; both end as empty
  // arrays, so the lengths below can be read without checks.
  const { cuisines = [], restaurants: merchants = [], feeds = [], people = [] } = ideas ?? {};
  // Filtered before the count below. With posts as the only ideas, somebody who comes from food
  // therefore gets the invitation, not a blank page.
  const talk = [
    { heading: 'Popular posts', hits: feeds },
    { heading: 'People to follow', hits: people },
  ].filter(({ hits }) => isFrom === 'feed' && hits.length > 0);

  if (cuisines.length + merchants.length + talk.length === 0) {
    return (
      <View style={styles.invitation}>
        <Image source={imageRegistry.dishSearch} style={styles.animation} contentFit="contain" />
        <Text style={styles.question}>{strings.lblSearchDish.trim()}</Text>
      </View>
    );
  }
  // Positions start again at 0 under each heading, so a first post and a first person both report
  // 0. For restaurants the picture ends in `null`, not `undefined`: SearchRow would take
  // `undefined` for a text to search for and draw a magnifying glass.
  return (
    <>
      {talk.map(({ heading, hits }) => (
        <Fragment key={heading}>
          <Text accessibilityRole="header" style={styles.heading}>
            {heading}
          </Text>
          <View style={styles.hits}>
            {hits.map((hit, position) => (
              <HitRow key={position} hit={hit} term="" onPress={() => onHit(hit, position)} />
            ))}
          </View>
        </Fragment>
      ))}
      {cuisines.length > 0 && (
        <>
          <Text accessibilityRole="header" style={styles.heading}>
            Popular cuisines
          </Text>
          <View style={styles.cuisines}>
            {cuisines.map(({ id, name, image }) => (
              <Press key={id} onPress={() => onCuisine(id)} style={styles.cuisine}>
                <GumletScaledImage
                  source={{ uri: image }}
                  defaultSource={imageRegistry.cuisineFallback}
                  style={styles.picture}
                  contentFit="cover"
                />
                <Text numberOfLines={1} style={styles.name}>
                  {name}
                </Text>
              </Press>
            ))}
          </View>
        </>
      )}
      {merchants.length > 0 && (
        <>
          <Text accessibilityRole="header" style={styles.heading}>
            Popular restaurants
          </Text>
          {merchants.map((merchant) => (
            <SearchRow
              key={merchant.id}
              name={merchant.name}
              image={merchant.background_image_url || merchant.image || null}
              detail={merchant.cuisines?.join(', ')}
              onPress={() => onMerchant(merchant)}
            />
          ))}
        </>
      )}
    </>
  );
}

/**
 * Four cells of 25% share a row that is widened by REACH on both sides, and each picture is
 * centred in its cell. REACH is chosen to equal the space beside a picture. On a window 400 wide,
 * SIDE is 64 and REACH is (360 - 256) / 6, about 17.3. The row is then about 394.7 wide and a cell
 * 98.7, which leaves 17.3 on either side of the picture, just what the negative margin takes away.
 */
const SIDE = Math.round(percentOfWidth(16));
/** How far the row reaches past the page's margins, so that its outer pictures stand on them. */
const REACH = (percentOfWidth(90) - 4 * SIDE) / 6;

/**
 * The negative margins of `hits` and `cuisines` count on a page margin of 5% of the width at each
 * side; change them together with it.
 */
const styles = StyleSheet.create({
  invitation: { alignItems: 'center', paddingTop: percentOfHeight(8) },
  animation: { width: percentOfWidth(45), height: percentOfWidth(45) },
  question: {
    marginTop: fontRatio(12),
    textAlign: 'center',
    ...textStyles.heading,
  },
  heading: {
    marginTop: fontRatio(14),
    marginBottom: fontRatio(8),
    ...textStyles.cardTitle,
  },
  /** The rows reach the edges of the screen. */
  hits: { marginHorizontal: -percentOfWidth(5) },
  cuisines: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: fontRatio(14),
    marginHorizontal: -REACH,
  },
  cuisine: { width: '25%', alignItems: 'center' },
  picture: { width: SIDE, height: SIDE, borderRadius: SIDE / 2 },
  name: {
    marginTop: fontRatio(5),
    paddingHorizontal: 2,
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(10.5),
    lineHeight: fontRatio(15),
    color: colorPalette.black,
  },
});
