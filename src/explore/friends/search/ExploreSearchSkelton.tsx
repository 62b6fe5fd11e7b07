/*
 * Draws one placeholder row out of plain blocks: a round one, two stacked bars and one at the end.
 * It takes no props and loads nothing; `SearchHits` hands it to the foot of its list.
 */
import { StyleSheet, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { skeletonStyles } from '@/ui/skeletons/skeletonStyles';

/** A person who is still to come. */
export const ExploreSearchSkelton = () => (
  <View style={styles.row}>
    <View style={[skeletonStyles.block, styles.face]} />
    <View style={styles.texts}>
      <View style={[skeletonStyles.block, styles.name]} />
      <View style={[skeletonStyles.block, styles.detail]} />
    </View>
    <View style={[skeletonStyles.block, styles.action]} />
  </View>
);

/**
 * The face is a circle because its radius is half its side, 24 of 48. `texts` takes the width that
 * is left over, which pushes the action block to the end of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: fontRatio(12) },
  face: { width: fontRatio(48), height: fontRatio(48), borderRadius: fontRatio(24) },
  texts: { flex: 1, gap: fontRatio(2) },
  name: { width: fontRatio(120), height: fontRatio(18), borderRadius: fontRatio(3) },
  detail: { width: fontRatio(120), height: fontRatio(15), borderRadius: fontRatio(3) },
  action: { width: fontRatio(60), height: fontRatio(30), borderRadius: fontRatio(6) },
});
