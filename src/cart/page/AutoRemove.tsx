import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { BottomPopup } from '@/ui/popups/BottomPopup';

import type { CartInfo } from '../cartTypes';

interface Props {
  visible: boolean;
  /** The reply that took dishes out; its message names them. */
  data: CartInfo | null;
  onClose: () => void;
}

/** Tells which dishes are no longer in the cart, because they can't be had. */
export function AutoRemove({ visible, data, onClose }: Props) {
  useEffect(() => {
    if (!visible) return;
    void combinedEvents('pop_up_shown', {
      Pop_up_type: 'Auto remove item - popup',
      Pop_up_page: 'Restaurant Screen',
    });
  }, [visible]);

  if (!visible) return null;
  const names = Array.isArray(data?.message) ? data.message : [];
  return (
    <BottomPopup heading={strings.lblYourCartUpdated} onClose={onClose}>
      <View style={styles.texts}>
        <Text style={textStyles.body}>{strings.lblItemRemoveFromCart}</Text>
        {names.map((name, place) => (
          <Text key={place} style={textStyles.strongBody}>{` • ${name} `}</Text>
        ))}
      </View>
      <PrimaryButton
        label={strings.btnGotIt.toUpperCase()}
        width={percentOfWidth(86)}
        onPress={onClose}
      />
    </BottomPopup>
  );
}

const styles = StyleSheet.create({
  texts: { gap: fontRatio(6), paddingVertical: fontRatio(14) },
});
