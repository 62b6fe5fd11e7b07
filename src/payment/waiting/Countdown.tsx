import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';

import { ProgressRing } from './ProgressRing';

const FULL_RING = 60;

/** Counts the seconds down to 0. Mounted anew for each number to begin with. */
export function Countdown({ from }: { from: number }) {
  const [left, setLeft] = useState(from);
  // A phone stops counting while the person pays in another app.
  const [end] = useState(() => Date.now() + from * 1000);
  useEffect(() => {
    const tick = () => setLeft(Math.max(0, Math.round((end - Date.now()) / 1000)));
    const clock = setInterval(tick, 1000);
    return () => clearInterval(clock);
  }, [end]);
  return (
    <View style={styles.row}>
      <ProgressRing share={Math.min(1, left / FULL_RING)} />
      <Text style={textStyles.heading}>{`${left} seconds left`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: fontRatio(16) },
});
