import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { fontRatio } from '@/core/tables/fontRatio';
import { percentOfWidth } from '@/core/tables/windowShare';
import { BackButton } from '@/ui/buttons/BackButton';
import { Gone } from '@/ui/frame/Gone';
import { LoadFailure } from '@/ui/frame/LoadFailure';
import { skeletonStyles } from '@/ui/skeletons/skeletonStyles';

interface Props {
  trouble: 'gone' | 'failed' | null;
  onRetry: () => void;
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
        <View accessibilityRole="progressbar" accessibilityLabel="Loading" style={styles.blocks}>
          <View style={[skeletonStyles.block, skeletonStyles.rounded, styles.name]} />
          <View style={[skeletonStyles.block, skeletonStyles.rounded, styles.line]} />
          <View style={[skeletonStyles.block, skeletonStyles.rounded, styles.line]} />
          <View style={[skeletonStyles.block, skeletonStyles.rounded, styles.card]} />
          <View style={[skeletonStyles.block, skeletonStyles.rounded, styles.pictures]} />
          <View style={[skeletonStyles.block, skeletonStyles.rounded, styles.card]} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  back: { alignSelf: 'flex-start', marginLeft: percentOfWidth(5) },
  blocks: {
    gap: fontRatio(12),
    marginTop: fontRatio(14),
    marginHorizontal: percentOfWidth(5),
    // The ground isn't white.
    opacity: 0.6,
  },
  name: { width: '60%', height: fontRatio(26) },
  line: { width: '40%', height: fontRatio(14) },
  card: { height: fontRatio(48), marginTop: fontRatio(10) },
  pictures: { height: fontRatio(160), marginTop: fontRatio(10) },
});
