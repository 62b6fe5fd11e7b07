/*
 * Fills the page of a restaurant while there are no details to show. One value picks among three
 * bodies: a notice that the restaurant is gone, a failure with a retry, or a grey outline of the
 * page to come. The back button is drawn above them in each case, and the outline is built from
 * one small block that takes its size from the styles below.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { percentOfWidth } from '@/core/tables/windowShare';
import { BackButton } from '@/ui/buttons/BackButton';
import { Gone } from '@/ui/frame/Gone';
import { LoadFailure } from '@/ui/frame/LoadFailure';
import { skeletonStyles } from '@/ui/skeletons/skeletonStyles';

import { PHOTO_SIDE } from '../photos/PhotoTile';

interface Props {
  /**
   * Null means that loading is still under way, not that it has succeeded: it brings up the
   * outline. The parent swaps this component out once the details arrive.
   */
  trouble: 'gone' | 'failed' | null;
  onRetry: () => void;
  /**
   * Serves both the back button and the way out offered by the notice that the restaurant is gone.
   */
  onPressBack: () => void;
}

/** Stands on the page of a restaurant until its details are there. The way back stays open. */
export function PendingRestaurant({ trouble, onRetry, onPressBack }: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: top || percentOfWidth(2) }]}>
      <View style={styles.back}>
        <BackButton isShadow onPress={onPressBack} />
      </View>
      {trouble === 'gone' && <Gone title="This restaurant is gone." onLeave={onPressBack} />}
      {trouble === 'failed' && <LoadFailure onRetry={onRetry} />}
      {!trouble && (
        <View accessibilityRole="progressbar" accessibilityLabel="Loading" style={styles.fill}>
          <View style={[styles.blocks, styles.head]}>
            <Block style={styles.name} />
            <Block style={styles.line} />
            <Block style={styles.line} />
            <View style={styles.buttons}>
              <Block style={styles.button} />
              <Block style={styles.button} />
            </View>
          </View>
          <View style={[styles.blocks, styles.rest]}>
            <Block style={styles.offer} />
            <Block style={styles.heading} />
            <View style={styles.tags}>
              <Block style={styles.tag} />
              <Block style={styles.tag} />
              <Block style={styles.tag} />
            </View>
            <Block style={styles.heading} />
            <View style={styles.photos}>
              <Block style={styles.photo} />
              <Block style={styles.photo} />
              <Block style={styles.photo} />
            </View>
          </View>
        </View>
      )}
    </View>
  );
}

/**
 * The passed style comes last, so a caller can replace the colour of the skeleton as well as set a
 * size. The offer and the two buttons do so.
 */
const Block = ({ style }: { style: ViewStyle }) => (
  <View style={[skeletonStyles.block, skeletonStyles.rounded, style]} />
);

/**
 * Order matters where styles are combined: rest follows blocks in its array, so its gap of 14
 * replaces the 12. Photos take PHOTO_SIDE from the real tile and so keep its size when that
 * changes. Three tags of 22 percent and two gaps of 3 take 72 percent of the width, within the 90
 * that the side padding leaves.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  back: { alignSelf: 'flex-start', marginLeft: percentOfWidth(5) },
  fill: { flex: 1, overflow: 'hidden' },
  blocks: { gap: fontRatio(12), paddingHorizontal: percentOfWidth(5) },
  head: { paddingTop: fontRatio(11), paddingBottom: fontRatio(21) },
  name: { width: '60%', height: fontRatio(20) },
  line: { width: '40%', height: fontRatio(10) },
  buttons: { flexDirection: 'row', gap: percentOfWidth(4), marginTop: fontRatio(4) },
  button: { flex: 1, height: fontRatio(44), backgroundColor: colorPalette.pureWhite },
  rest: {
    flex: 1,
    gap: fontRatio(14),
    paddingTop: fontRatio(20),
    backgroundColor: colorPalette.pureWhite,
  },
  offer: { height: fontRatio(48), backgroundColor: colorPalette.accent },
  heading: { width: '50%', height: fontRatio(14), marginTop: fontRatio(10) },
  tags: { flexDirection: 'row', gap: percentOfWidth(3) },
  tag: { width: percentOfWidth(22), height: fontRatio(22) },
  photos: { flexDirection: 'row', gap: percentOfWidth(2) },
  photo: { width: PHOTO_SIDE, height: PHOTO_SIDE },
});
