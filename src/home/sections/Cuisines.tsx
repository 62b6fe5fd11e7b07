/*
 * Shows a horizontal strip of round cuisine pictures, each leading to the restaurants of that
 * cuisine. While the cuisines are undefined a skeleton stands in for it, within the same minimum
 * height. At first only the beginning of the list is rendered, and the first scroll event brings
 * in the rest.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { OrderingType } from '@/core/store/types';
import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { useFilterActions } from '@/listings/filters/useFilterActions';
import { Press } from '@/ui/buttons/Press';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';
import { HomeScreenCuisine } from '@/ui/skeletons/HomeScreenCuisine';

import type { Cuisine } from './sectionsApi';

interface Props {
  /** Undefined while they are on their way. */
  cuisines: readonly Cuisine[] | undefined;
  orderType: OrderingType;
}

/** What to eat: every cuisine opens its restaurants. */
export function Cuisines({ cuisines, orderType }: Props) {
  const { openCuisine } = useFilterActions(orderType);
  // Goes from false to true once and stays there while the component is mounted; further scroll
  // events set the same value and change nothing.
  const [isWhole, setIsWhole] = useState(false);

  const open = ({ id, name }: Cuisine) => {
    openCuisine(id);
    void combinedEvents('cuisine_clicked', { Cuisine_name: name });
  };

  // Only a missing list shows the skeleton. An empty one draws the heading above an empty strip.
  if (!cuisines) {
    return (
      <View style={[styles.section, styles.skeleton]}>
        <HomeScreenCuisine />
      </View>
    );
  }
  // With 20 cuisines, slice(0, 7) renders seven cells; after a scroll the end is undefined, and
  // slice then returns all 20.
  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" style={styles.heading}>
        What’s on your mind?
      </Text>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={100}
        onScroll={() => setIsWhole(true)}
        contentContainerStyle={styles.strip}
      >
        {cuisines.slice(0, isWhole ? undefined : AT_FIRST).map((cuisine, index) => (
          <Press key={index} onPress={() => open(cuisine)} style={styles.cell}>
            <GumletScaledImage
              source={{ uri: cuisine.image }}
              style={styles.picture}
              contentFit="cover"
            />
            <Text numberOfLines={1} style={styles.name}>
              {cuisine.name}
            </Text>
          </Press>
        ))}
      </ScrollView>
    </View>
  );
}

/** More than a screen shows. The others come once somebody scrolls. */
const AT_FIRST = 7;

/**
 * BOX is the height a picture takes up with its margins. If 13 and 11 percent come to 52 and 44,
 * the margins are (52 - 44) / 2 = 4 above and below, and 44 + 4 + 4 makes 52 again. The section's
 * minimum height counts on this sum.
 */
const BOX = percentOfWidth(13);
const PICTURE = percentOfWidth(11);
const HEADING = fontRatio(32);

const styles = StyleSheet.create({
  // As high before they come as after.
  section: { minHeight: HEADING + BOX + fontRatio(18) },
  skeleton: { justifyContent: 'center', paddingHorizontal: percentOfWidth(5) },
  heading: { minHeight: HEADING, paddingHorizontal: percentOfWidth(5), ...textStyles.heading },
  strip: { gap: percentOfWidth(7), paddingHorizontal: percentOfWidth(5) },
  cell: { minWidth: BOX, maxWidth: percentOfWidth(24), alignItems: 'center' },
  picture: {
    width: PICTURE,
    height: PICTURE,
    marginVertical: (BOX - PICTURE) / 2,
    borderRadius: PICTURE / 2,
  },
  name: textStyles.detail,
});
