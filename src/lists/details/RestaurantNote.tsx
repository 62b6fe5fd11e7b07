/*
 * Shows the owner's note under a restaurant, along with a button to write it when `onEdit` is
 * given. With neither a note nor `onEdit` there is no box at all; an owner without a note sees the
 * placeholder and 'Add', and with one the text and 'Edit'.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { Press } from '@/ui/buttons/Press';

interface Props {
  /**
   * Missing and empty mean the same: no note yet.
   */
  note?: string;
  /** For the owner of the list, who writes it. */
  onEdit?: () => void;
}

/** What the owner of a list says about one of its restaurants. */
export const RestaurantNote = ({ note = '', onEdit }: Props) =>
  (note !== '' || onEdit !== undefined) && (
    <View style={styles.box}>
      <Text style={[styles.note, note === '' && styles.placeholder]}>
        {note || strings.placeholderForNote}
      </Text>
      {onEdit && <NoteActionButton label={note ? 'Edit' : 'Add'} onPress={onEdit} />}
    </View>
  );

/**
 * The short label is what one sees, while screen readers hear 'Add note' or 'Edit note'. The arrow
 * function keeps the press event away from `onPress`, which takes no argument.
 */
const NoteActionButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Press
    accessibilityLabel={`${label} note`}
    hitSlop={10}
    onPress={() => onPress()}
    style={styles.button}
  >
    <Text style={textStyles.link}>{label}</Text>
  </Press>
);

/**
 * The note takes the width left by the button and wraps within it.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(10),
    marginTop: fontRatio(10),
    paddingVertical: fontRatio(8),
    paddingHorizontal: fontRatio(10),
    borderRadius: fontRatio(8),
    backgroundColor: colorPalette.accent,
  },
  note: { ...textStyles.body, flex: 1 },
  placeholder: { color: colorPalette.slate },
  button: {
    paddingVertical: fontRatio(3),
    paddingHorizontal: fontRatio(12),
    borderWidth: 1,
    borderColor: colorPalette.eggPlant,
    borderRadius: fontRatio(6),
    backgroundColor: colorPalette.pureWhite,
  },
});
