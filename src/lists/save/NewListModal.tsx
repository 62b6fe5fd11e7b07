import { useRef, useState } from 'react';
import { StyleSheet, type TextInput } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { CustomInput } from '@/ui/inputs/CustomInput';
import { BottomPopup } from '@/ui/popups/BottomPopup';
import { PopupButton } from '@/ui/popups/PopupButton';
import { useFocusOnceShown } from '@/ui/popups/useFocusOnceShown';

const SHORTEST = 3;
const LONGEST = 80;

interface Props {
  /** The form waits for its promise. After a refusal the name is still there. */
  onCreateList: (name: string) => Promise<unknown>;
  onClose: () => void;
}

/** Asks for the name of a new list. Mounted while it is open. */
export function NewListModal({ onCreateList, onClose }: Props) {
  const field = useRef<TextInput>(null);
  const [name, setName] = useState('');
  const [isLoading, setIsLoading] = useState(false);
  useFocusOnceShown(() => field.current?.focus());

  const typed = name.trim();
  const create = async () => {
    setIsLoading(true);
    await onCreateList(typed);
    setIsLoading(false);
  };

  return (
    <BottomPopup heading="New List" onClose={onClose}>
      <CustomInput
        inputRef={field}
        value={name}
        active={name !== ''}
        accessibilityLabel="Enter list name"
        placeholder="Enter list name"
        maxLength={LONGEST}
        onChangeText={setName}
        style={styles.name}
      />
      <PopupButton
        noDebounce
        next
        label={strings.lblConfiemBtn.toUpperCase()}
        disabled={typed.length < SHORTEST}
        loading={isLoading}
        onPress={create}
      />
    </BottomPopup>
  );
}

const styles = StyleSheet.create({ name: { marginTop: fontRatio(20), textAlign: 'center' } });
