import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import type { AppNavigation } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';

import type { RestaurantSocialDetails } from '../types';

type Tags = RestaurantSocialDetails['post_tags_with_count'];

const ROW_SPLITS_FROM = 6;

/** One row, or two of about the same length that scroll together. */
const rowsOf = (tags: Tags): Tags[] => {
  const half = tags.length < ROW_SPLITS_FROM ? tags.length : Math.ceil(tags.length / 2);
  return [tags.slice(0, half), tags.slice(half)].filter((row) => row.length > 0);
};

/** What posts about a restaurant are tagged with. A press searches the feed for the tag. */
export function RestaurantTags({ tags }: { tags: Tags }) {
  const navigation = useNavigation<AppNavigation>();
  if (tags.length === 0) return null;
  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" style={styles.title}>
        What’s the hype ?
      </Text>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.rows}
      >
        {rowsOf(tags).map((row, index) => (
          <View key={index} style={styles.row}>
            {row.map(({ id, name, count }) => (
              <Press
                key={id}
                hitSlop={{ top: ROOM, bottom: ROOM }}
                style={styles.chip}
                onPress={() => navigation.navigate('FeedSearch', { tagData: name })}
              >
                <Text numberOfLines={1} style={styles.name}>
                  {name}
                </Text>
                <Text style={styles.count}>{count}</Text>
              </Press>
            ))}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const ROW_GAP = percentOfWidth(3);
/** How far a finger may miss a chip: half the way to the next row. */
const ROOM = ROW_GAP / 2;

const styles = StyleSheet.create({
  section: { gap: percentOfWidth(3) },
  title: { ...textStyles.cardTitle, marginHorizontal: percentOfWidth(5) },
  // It would cut off the touches that miss a chip a little.
  strip: { marginVertical: -ROOM },
  rows: {
    flexDirection: 'column',
    gap: ROW_GAP,
    paddingVertical: ROOM,
    paddingHorizontal: percentOfWidth(5),
  },
  row: { flexDirection: 'row', gap: percentOfWidth(2) },
  chip: {
    flexDirection: 'row',
    gap: percentOfWidth(1),
    paddingHorizontal: percentOfWidth(2),
    paddingVertical: percentOfWidth(1),
    borderRadius: fontRatio(4),
    backgroundColor: colorPalette.ligthGrey,
  },
  name: { ...textStyles.body, lineHeight: fontRatio(16) },
  count: { ...textStyles.body, lineHeight: fontRatio(16), color: colorPalette.slate },
});
