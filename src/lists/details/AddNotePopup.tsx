import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { AppNavigation } from '@/core/navigation/screens';
import { usePiece } from '@/core/outbox/usePiece';
import { meetUnsaved } from '@/core/session/meetUnsaved';
import { viewer } from '@/core/session/viewer';
import type { FeedPost } from '@/core/store/socialTypes';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import type { MentionedRestaurant } from '@/core/text/mentions';
import { BottomPopup } from '@/ui/popups/BottomPopup';
import { PopupButton } from '@/ui/popups/PopupButton';
import { useFocusOnceShown } from '@/ui/popups/useFocusOnceShown';

import { CustomTextArea } from '../CustomTextArea';
import { saveNote } from './saveNote';

/** By then the row below has the new note. */
const CLOSES_AFTER_MS = 1000;

interface Props {
  list: FeedPost;
  /** Of the list. */
  restaurant: MentionedRestaurant;
  onClose: () => void;
}

/** Asks the owner of a list what to say about one of its restaurants. Mounted while it is open. */
export function AddNotePopup({ list, restaurant, onClose }: Props) {
  const navigation = useNavigation<AppNavigation>();
  const { name, restaurant_notes: note } = restaurant;
  const { piece, content, state } = usePiece(
    `note ${list.id} ${restaurant.id}`,
    () => note?.body ?? '',
  );
  const [hasFocus, setHasFocus] = useState(false);
  const [isSaved, setIsSaved] = useState(false);
  const isClosed = useRef(false);
  useFocusOnceShown(() => setHasFocus(true));

  const closeSaved = useEffectEvent(onClose);
  useEffect(() => {
    if (!isSaved) return;
    const timer = setTimeout(() => closeSaved(), CLOSES_AFTER_MS);
    return () => clearTimeout(timer);
  }, [isSaved]);

  const save = async () => {
    const sent = await saveNote(piece, list, restaurant);
    if (sent.state === 'arrived') return setIsSaved(true);
    // Who has closed the form knows by now where the note waits.
    if (isClosed.current) return;
    // The form would lie over the sign-in. What it holds is there when it next opens.
    if (!viewer()) onClose();
    const message = sent.message || strings.lblSomethingWent;
    meetUnsaved(navigation, { title: strings.lblAlert, message });
  };
  const close = () => {
    isClosed.current = true;
    // What is on its way goes on without the form, and waits for its writer should that fail.
    if (state !== 'sending') piece.drop();
    onClose();
  };
  const isBusy = isSaved || state === 'sending';

  return (
    <BottomPopup heading={strings.titleAddANote} subtitle={name} onClose={close}>
      <View style={styles.field}>
        <CustomTextArea
          autoFocus={hasFocus}
          accessibilityLabel={strings.titleAddANote}
          placeholder={strings.placeholderForNote}
          value={content}
          onChangeText={piece.write}
        />
      </View>
      <PopupButton
        next
        label={strings.btnSaveNote}
        loading={isBusy}
        disabled={isBusy}
        onPress={save}
      />
    </BottomPopup>
  );
}

const styles = StyleSheet.create({
  field: { marginTop: fontRatio(12) },
});
