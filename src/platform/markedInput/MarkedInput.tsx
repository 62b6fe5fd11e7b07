import { useLayoutEffect, useRef } from 'react';
import { Platform, Text, TextInput } from 'react-native';

import type { MarkedInputProps } from './types';

/** Android moves the cursor before it shows the text that was drawn along with the move. */
const MOVES_AFTER_MS = 50;

/** A text field of several lines in which some of the text has a colour of its own. */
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
    if (!moveTo) return;
    const move = () => field.current?.setSelection(moveTo.position, moveTo.position);
    field.current?.focus();
    if (Platform.OS !== 'android') return move();
    const timer = setTimeout(move, MOVES_AFTER_MS);
    return () => clearTimeout(timer);
  }, [moveTo]);
  return (
    <TextInput
      ref={field}
      multiline
      textAlignVertical="top"
      {...input}
      style={[style, { minHeight, maxHeight }]}
      onSelectionChange={({ nativeEvent: { selection } }) =>
        onCaret(selection.start === selection.end ? selection.end : null)
      }
    >
      {/* Stays when there is no text: a field without children keeps what it held. */}
      <Text>
        {pieces.map(({ text, isMarked }, index) => (
          <Text key={index} style={isMarked && { color: markColor }}>
            {text}
          </Text>
        ))}
      </Text>
    </TextInput>
  );
}
