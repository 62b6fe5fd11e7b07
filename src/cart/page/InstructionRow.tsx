/*
 * Shows the cart's note in one line, or a hint with an icon when there is none. Pressing the row
 * asks the parent to open the editor, and the cross, there only with a note, asks it to clear the
 * text; nothing is changed here.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { IconButton } from '@/ui/buttons/IconButton';
import { Press } from '@/ui/buttons/Press';

import { useNote } from './useNote';

const MOST_LETTERS = 35;

interface Props {
  onEdit: () => void;
  onClear: () => void;
}

/** The note to the kitchen, or the invitation to write one. */
export function InstructionRow({ onEdit, onClear }: Props) {
  const note = useNote();
  // A note of 35 letters stays whole, while one of 40 shows its first 35 and three dots. On a
  // narrow screen numberOfLines may cut it sooner.
  const short = note.length > MOST_LETTERS ? `${note.slice(0, MOST_LETTERS)}...` : note;
  // Screen readers get the full note, not the shortened one. Without a note the label is
  // undefined, so the visible hint is what gets read.
  return (
    <View style={styles.row}>
      <Press
        accessibilityLabel={note ? `Change the instructions: ${note}` : undefined}
        onPress={onEdit}
        style={styles.note}
      >
        {!note && (
          <Image source={imageRegistry.cartInstruction} style={styles.icon} contentFit="contain" />
        )}
        <Text numberOfLines={1} style={[styles.text, !note && styles.hint]}>
          {short || strings.lblInstructionForChef}
        </Text>
      </Press>
      {!!note && (
        <IconButton
          label="Remove the instructions"
          icon={imageRegistry.imgClose}
          size={fontRatio(12)}
          onPress={onClear}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: fontRatio(10),
    paddingHorizontal: fontRatio(12),
    borderRadius: fontRatio(8),
    backgroundColor: colorPalette.palePurple,
  },
  note: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(8),
    paddingVertical: fontRatio(11),
  },
  icon: { width: fontRatio(16), height: fontRatio(16) },
  text: { ...textStyles.body, flex: 1 },
  hint: { color: colorPalette.slate },
});
