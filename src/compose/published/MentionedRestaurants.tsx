/*
 * Draws a titled box with a row for each restaurant: its picture, name, number of mentions and a
 * control to save it. It keeps no state and doesn't check for an empty list, which would still
 * draw the title, so the caller decides whether to show it at all.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import type { MentionedRestaurant } from '@/core/text/mentions';
import { SaveRestaurant } from '@/listings/SaveRestaurant';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';

interface Props {
  restaurants: readonly MentionedRestaurant[];
  /** The post that names them. */
  postId: number;
}

/** The restaurants that a post names, with how often others have named them, and the way to save them. */
export const MentionedRestaurants = ({ restaurants, postId }: Props) => (
  <View style={styles.box}>
    <Text accessibilityRole="header" style={textStyles.label}>
      Add mentioned restaurant to a list
    </Text>
    {restaurants.map((restaurant) => {
      // A `count` of 0 or none leaves the mentions out. The `!!` matters: a bare 0 would be
      // rendered as text outside a `Text`, which React Native doesn't allow. A count of 1 reads "1
      // mention", 2 reads "2 mentions".
      const { id, name, image_url: uri, mentioned_count: count } = restaurant;
      // The id is the row's key, so it has to be unique within the list. In `merchantData`,
      // `postId` and `type` follow the spread and so replace fields of the same name.
      return (
        <View key={id} style={styles.row}>
          <GumletScaledImage source={{ uri }} style={styles.picture} />
          <View style={styles.facts}>
            <Text numberOfLines={1} style={textStyles.label}>
              {name}
            </Text>
            {!!count && (
              <View style={styles.mentions}>
                <Image source={imageRegistry.imgLighting} style={styles.lightning} />
                <Text style={textStyles.detail}>{`${count} mention${count > 1 ? 's' : ''}`}</Text>
              </View>
            )}
          </View>
          <SaveRestaurant merchantData={{ ...restaurant, postId, type: 'list' }} />
        </View>
      );
    })}
  </View>
);

/**
 * `facts` takes the width that the picture and the save control leave, so a long name is cut short
 * instead of pushing the control out.
 */
const styles = StyleSheet.create({
  box: {
    gap: fontRatio(12),
    margin: percentOfWidth(5),
    marginBottom: 0,
    padding: fontRatio(14),
    borderWidth: 1,
    borderColor: colorPalette.newLightGrey,
    borderRadius: fontRatio(8),
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: fontRatio(10) },
  picture: { width: fontRatio(36), height: fontRatio(36), borderRadius: fontRatio(6) },
  facts: { flex: 1 },
  mentions: { flexDirection: 'row', alignItems: 'center', gap: fontRatio(2) },
  lightning: { width: fontRatio(14), height: fontRatio(14) },
});
