import { StyleSheet, Text, View } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { OrderingType } from '@/core/store/types';
import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { CardStrip } from '@/listings/cards/CardStrip';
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

  const open = ({ id, name }: Cuisine) => {
    openCuisine(id);
    void combinedEvents('cuisine_clicked', { Cuisine_name: name });
  };

  if (!cuisines) {
    return (
      <View style={[styles.section, styles.skeleton]}>
        <HomeScreenCuisine />
      </View>
    );
  }
  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" style={styles.heading}>
        What’s on your mind?
      </Text>
      <CardStrip
        data={cuisines}
        keyOf={(_, index) => index}
        itemWidth={CELL}
        gap={0}
        edge={percentOfWidth(5) - (CELL - BOX) / 2}
        hasSlider={false}
        renderItem={(cuisine) => (
          <Press onPress={() => open(cuisine)} style={styles.cell}>
            <View style={styles.box}>
              <GumletScaledImage
                source={{ uri: cuisine.image }}
                style={styles.picture}
                contentFit="cover"
              />
            </View>
            <Text numberOfLines={1} style={styles.name}>
              {cuisine.name}
            </Text>
          </Press>
        )}
      />
    </View>
  );
}

const BOX = percentOfWidth(13);
const PICTURE = percentOfWidth(11);
/** The box and the space to the next: names may use it. */
const CELL = percentOfWidth(20);
const HEADING = fontRatio(32);

const styles = StyleSheet.create({
  // As high before they come as after.
  section: { minHeight: HEADING + BOX + fontRatio(18) },
  skeleton: { justifyContent: 'center', paddingHorizontal: percentOfWidth(5) },
  heading: { minHeight: HEADING, paddingHorizontal: percentOfWidth(5), ...textStyles.heading },
  cell: { width: CELL, alignItems: 'center' },
  box: { width: BOX, height: BOX, alignItems: 'center', justifyContent: 'center' },
  picture: { width: PICTURE, height: PICTURE, borderRadius: PICTURE / 2 },
  name: { ...textStyles.detail, maxWidth: CELL - 2 },
});
