/*
 * Shows up to three faces of a group in a row and reads them out as a single picture with the
 * number of people.
 */
import { StyleSheet, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';

import { OverlappedImage } from './OverlappedImage';

const MOST_SHOWN = 3;

interface Props {
  images: readonly string[];
  /** How many people the row stands for. */
  totalCount: number;
}

/** The first few faces of a group. */
export function OverlappedImages({ images, totalCount }: Props) {
  if (images.length === 0) return null;
  // The faces get the length of this list, not the limit: with two addresses for five people, the
  // second face is the last and says +4.
  const shown = images.slice(0, MOST_SHOWN);
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={totalCount === 1 ? '1 person' : `${totalCount} people`}
      style={styles.row}
    >
      {shown.map((url, index) => (
        <OverlappedImage
          key={index}
          url={url}
          position={index + 1}
          shownCount={shown.length}
          totalCount={totalCount}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', paddingLeft: fontRatio(4) } });
