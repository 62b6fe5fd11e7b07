import { useEffect } from 'react';
import { StyleSheet, Text } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { BottomPopup } from '@/ui/popups/BottomPopup';

/** Before a payment can begin. `desc` says what is being waited for. */
export function WaitPopup({ desc }: { desc: string }) {
  useEffect(() => {
    void combinedEvents('pop_up_shown', {
      Pop_up_type: 'Payment processing - popup',
      Pop_up_page: 'Payment Options Screen',
    });
  }, []);
  return (
    <BottomPopup heading={strings.lblWait}>
      <Text style={styles.desc}>{desc}</Text>
    </BottomPopup>
  );
}

const styles = StyleSheet.create({
  desc: { ...textStyles.detail, paddingVertical: fontRatio(16) },
});
