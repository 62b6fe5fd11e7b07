import { useLayoutEffect, useRef } from 'react';
import { ScrollView, StyleSheet, Text, TextInput, View } from 'react-native';

import type { MarkedInputProps } from './types';

/** Gives a line break at the end, or an empty text, the line that the cursor stands in. */
const LAST_LINE = '\u200b';

/**
 * A browser's text field has one colour. The text is drawn behind it, gives it its height, and all of
 * it scrolls together; of the field itself only the cursor can be seen.
 */
export function MarkedInput({
  pieces,
  markColor,
  moveTo,
  onCaret,
  style,
  minHeight,
  maxHeight,
  ...input
}: MarkedInputProps) {
  const field = useRef<TextInput>(null);
  useLayoutEffect(() => {
    const element = field.current as unknown as HTMLTextAreaElement | null;
    if (!moveTo || !element) return;
    element.focus();
    element.setSelectionRange(moveTo.position, moveTo.position);
  }, [moveTo]);
  const text = pieces.map((piece) => piece.text).join('');
  return (
    <ScrollView
      style={{ flexGrow: 0, minHeight, maxHeight }}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="always"
    >
      <View aria-hidden style={styles.mirror}>
        <Text style={style}>
          {pieces.map((piece, index) => (
            <Text key={index} style={piece.isMarked && { color: markColor }}>
              {piece.text}
            </Text>
          ))}
          {LAST_LINE}
        </Text>
      </View>
      <TextInput
        ref={field}
        multiline
        {...input}
        value={text}
        style={[style, styles.field]}
        onSelectionChange={({ nativeEvent: { selection } }) =>
          onCaret(selection.start === selection.end ? selection.end : null)
        }
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  mirror: { pointerEvents: 'none' },
  field: {
    ...StyleSheet.absoluteFill,
    overflow: 'hidden',
    color: 'transparent',
    // Only browsers know these. The box around the field shows the focus.
    ...({ caretColor: 'black', outlineStyle: 'none' } as object),
  },
});
