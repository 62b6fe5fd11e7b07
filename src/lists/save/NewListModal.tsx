/*
 * Asks for a name in a popup and sends a new private list through `makeList`. The text and the
 * state of its sending live in a piece from `usePiece`, not in this component. After a success
 * `onMade` decides when the popup goes; after a failure the popup stays, and the person is told if
 * still here.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet, type TextInput } from 'react-native';

import type { AppNavigation } from '@/core/navigation/screens';
import { usePiece } from '@/core/outbox/usePiece';
import { knownPoint } from '@/core/session/activePoint';
import { meetUnsaved } from '@/core/session/meetUnsaved';
import type { FeedPost } from '@/core/store/socialTypes';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { useIsHere } from '@/ui/frame/useIsHere';
import { CustomInput } from '@/ui/inputs/CustomInput';
import { BottomPopup } from '@/ui/popups/BottomPopup';
import { PopupButton } from '@/ui/popups/PopupButton';
import { useFocusOnceShown } from '@/ui/popups/useFocusOnceShown';

import { bodyOfDraft, draftOfList } from '../draftRules';
import { fetchOwnLists, makeList } from '../makeList';
import type { ListPostBody } from '../types';

/**
 * Counts what is left after trimming, while `LONGEST` limits the text as typed: two letters with a
 * space on each side are 4 characters, but count as 2 and are too short.
 */
const SHORTEST = 3;
const LONGEST = 80;

/** Nobody else sees it yet. */
const emptyList = (name: string): ListPostBody => ({
  post_type: 'list',
  body: name,
  ...knownPoint(),
  tag_names: [''],
  is_public: false,
  list_mentions: {},
});

interface Props {
  /** It is there. The form waits for the promise. `list` is missing when its record can't be read. */
  onMade: (list: FeedPost | undefined) => unknown;
  onClose: () => void;
}

/** Asks for the name of a new list, and makes it. Mounted while it is open. */
export function NewListModal({ onMade, onClose }: Props) {
  const field = useRef<TextInput>(null);
  const { piece, content: name, state } = usePiece<string, FeedPost>('name of a list', () => '');
  const navigation = useNavigation<AppNavigation>();
  const isHere = useIsHere();
  useFocusOnceShown(() => field.current?.focus());

  const typed = name.trim();
  const isLongEnough = typed.length >= SHORTEST;
  // Depends on whether the name is long enough, not on the name, so typing on does not run it
  // again. It hands over the same look-up that `makeList` uses to find a list that has already
  // arrived.
  useEffect(() => {
    if (isLongEnough) piece.prepare(fetchOwnLists);
  }, [piece, isLongEnough]);

  const create = async () => {
    // The last argument serves a list that arrived although its reply was lost. If “Mornings” was
    // stored that way and the field now says “Brunch”, the stored list keeps its other settings
    // and takes the new name, and no second list is made.
    const made = await makeList(
      piece,
      emptyList(typed),
      `Your list “${typed}” could not be made. Its name is still there when you make the next one.`,
      (arrived) => ({ ...bodyOfDraft(draftOfList(arrived)), body: typed }),
    );
    if (made.isMade) await onMade(made.list);
    else if (isHere()) meetUnsaved(navigation, { title: made.message });
  };
  // The text is dropped only while it is unsent or was refused. In any other state the piece is
  // kept, and the name with it, for the next time the form opens.
  const close = () => {
    // A list that may be there is looked for before another one is made.
    if (state === 'written' || state === 'refused') piece.drop();
    onClose();
  };

  return (
    <BottomPopup heading="New List" onClose={close}>
      <CustomInput
        inputRef={field}
        value={name}
        active={name !== ''}
        accessibilityLabel="Enter list name"
        placeholder="Enter list name"
        maxLength={LONGEST}
        onChangeText={piece.write}
        style={styles.name}
      />
      <PopupButton
        noDebounce
        next
        label={strings.lblConfiemBtn.toUpperCase()}
        disabled={!isLongEnough}
        onPress={create}
      />
    </BottomPopup>
  );
}

const styles = StyleSheet.create({ name: { marginTop: fontRatio(20), textAlign: 'center' } });
