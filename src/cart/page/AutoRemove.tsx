/*
 * Shows a bottom popup with the given dish names, one bulleted line each, below a text that they
 * were removed. It keeps no state of its own: the popup's closing and the button both call the
 * same onClose, so the caller decides when it goes away.
 */
import { StyleSheet, Text, View } from 'react-native';

import { usePopupShown } from '@/core/analytics/usePopupShown';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { BottomPopup } from '@/ui/popups/BottomPopup';

interface Props {
  /**
   * The same name may occur twice: the rows are keyed by their place in the list, not by name.
   */
  names: readonly string[];
  onClose: () => void;
}

/** Tells which dishes are no longer in the cart, because they can't be had. */
export function AutoRemove({ names, onClose }: Props) {
  usePopupShown('Auto remove item - popup', 'Restaurant Screen');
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
