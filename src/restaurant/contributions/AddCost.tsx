/*
 * Shows a sheet with one numeric field and a button that saves. It keeps no cost itself: each
 * change goes up through `onChange` and comes back as `cost`, so the text outlives the sheet if
 * the parent keeps it.
 */
import { useRef } from 'react';
import { StyleSheet, type TextInput } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { CustomInput } from '@/ui/inputs/CustomInput';
import { BottomPopup } from '@/ui/popups/BottomPopup';
import { PopupButton } from '@/ui/popups/PopupButton';
import { useFocusOnceShown } from '@/ui/popups/useFocusOnceShown';

interface Props {
  restaurantName: string;
  /** Digits. */
  cost: string;
  /**
   * Gets the text with all but digits removed: "1,200" arrives as "1200".
   */
  onChange: (cost: string) => void;
  onSaveClick: () => void;
  onClose: () => void;
}

/** Asks what two people pay at a restaurant. Mounted while it is open. */
export function AddCost({ restaurantName, cost, onChange, onSaveClick, onClose }: Props) {
  const field = useRef<TextInput>(null);
  // The field exists only after the first render, so the ref is read when the callback runs.
  useFocusOnceShown(() => field.current?.focus());

  // The button is off for a cost of zero: '' and '000' both become 0 through `Number`.
  return (
    <BottomPopup heading={strings.lblAddCostForTwo} subtitle={restaurantName} onClose={onClose}>
      <CustomInput
        inputRef={field}
        value={cost}
        active={cost !== ''}
        accessibilityLabel={strings.lblAddCostForTwo}
        placeholder={strings.lblAddCostForTwo}
        inputMode="numeric"
        returnKeyType="done"
        onChangeText={(text) => onChange(text.replace(/\D/g, ''))}
        style={styles.cost}
      />
      <PopupButton
        next
        label={strings.lblAddCostForTwo.toUpperCase()}
        disabled={Number(cost) === 0}
        onPress={onSaveClick}
      />
    </BottomPopup>
  );
}

const styles = StyleSheet.create({ cost: { marginTop: fontRatio(20) } });
