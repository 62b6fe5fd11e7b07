/*
 * Draws a placeholder for one person, a round block beside two bars, sized by percentOfHeight;
 * PeopleList hands it to ListFoot as the skeleton.
 */
import { StyleSheet, View } from 'react-native';

import { percentOfHeight } from '@/core/tables/windowShare';
import { skeletonStyles } from '@/ui/skeletons/skeletonStyles';

/** A person of a list that loads. */
export const FollowingFollowerLoder = () => (
  <View style={styles.person}>
    <View style={[skeletonStyles.block, styles.face]} />
    <View style={styles.words}>
      <View style={[skeletonStyles.block, styles.line]} />
      <View style={[skeletonStyles.block, styles.line, styles.short]} />
    </View>
  </View>
);

/**
 * Has to stand above the styles, which read it while the module loads. As a radius it is twice the
 * half side that a circle needs.
 */
const FACE = percentOfHeight(5);

const styles = StyleSheet.create({
  person: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  face: { width: FACE, height: FACE, borderRadius: FACE },
  words: { flex: 1, gap: percentOfHeight(1) },
  line: { width: '75%', height: percentOfHeight(1), borderRadius: 4 },
  short: { width: '45%' },
});
