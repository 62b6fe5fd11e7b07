import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AlertType } from '@/core/tables/enums';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { showToastMessage } from '@/core/util/toast';
import { BottomPopup } from '@/ui/popups/BottomPopup';
import { PopupButton } from '@/ui/popups/PopupButton';
import { useFocusOnceShown } from '@/ui/popups/useFocusOnceShown';

import { CustomTextArea } from '../CustomTextArea';

/** By then the row below has the new note. */
const CLOSES_AFTER_MS = 1000;

interface Props {
  merchantName: string;
  note?: string;
  /** Resolves to what went wrong, if anything did. */
  onSave: (note: string) => Promise<{ refusal: string } | undefined>;
  onClose: () => void;
}

/** Asks the owner of a list what to say about one of its restaurants. Mounted while it is open. */
export function AddNotePopup({ merchantName, note = '', onSave, onClose }: Props) {
  const [text, setText] = useState(note);
  const [hasFocus, setHasFocus] = useState(false);
  const [state, setState] = useState<'editing' | 'saving' | 'saved'>('editing');
  useFocusOnceShown(() => setHasFocus(true));

  const close = useEffectEvent(onClose);
  useEffect(() => {
    if (state !== 'saved') return;
    const timer = setTimeout(() => close(), CLOSES_AFTER_MS);
    return () => clearTimeout(timer);
  }, [state]);

  const saveNote = async () => {
    setState('saving');
    const failure = await onSave(text);
    setState(failure ? 'editing' : 'saved');
    if (!failure) return;
    showToastMessage({
      type: AlertType.Error,
      title: strings.lblAlert,
      message: failure.refusal || strings.lblSomethingWent,
    });
  };

  return (
    <BottomPopup heading={strings.titleAddANote} subtitle={merchantName} onClose={onClose}>
      <View style={styles.field}>
        <CustomTextArea
          autoFocus={hasFocus}
          accessibilityLabel={strings.titleAddANote}
          placeholder={strings.placeholderForNote}
          value={text}
          onChangeText={setText}
        />
      </View>
      <PopupButton
        next
        label={strings.btnSaveNote}
        loading={state !== 'editing'}
        disabled={state !== 'editing'}
        onPress={saveNote}
      />
    </BottomPopup>
  );
}

const styles = StyleSheet.create({
  field: { marginTop: fontRatio(12) },
});
