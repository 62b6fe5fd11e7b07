/*
 * Renders a mention field as an input in which mentions stand out by colour. The stored value is
 * cut into pieces that carry the shown text and a mark, while typing and caret changes go straight
 * back to the field, so no state lives here.
 */
import type { StyleProp, TextStyle } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { editorPieces } from '@/core/text/editorMarkup';
import { MarkedInput } from '@/platform/markedInput/MarkedInput';

import type { MentionField } from './useMentionField';

interface Props {
  field: MentionField;
  placeholder: string;
  onFocus?: () => void;
  onBlur?: () => void;
  style?: StyleProp<TextStyle>;
  minHeight?: number;
  maxHeight: number;
}

/** The field of `useMentionField`, with mentions in purple. */
export function MentionInput({ field, placeholder, ...look }: Props) {
  // `look` is spread last and carries the style, the heights and the focus handlers on to the
  // input.
  return (
    <MarkedInput
      accessibilityLabel={placeholder}
      placeholder={placeholder}
      placeholderTextColor={colorPalette.textPlaceHolderColor}
      markColor={colorPalette.eggPlant}
      pieces={editorPieces(field.value).map(({ shown, mention }) => ({
        text: shown,
        isMarked: mention !== undefined,
      }))}
      maxLength={field.room}
      onChangeText={field.type}
      moveTo={field.moveTo}
      onCaret={field.setCaret}
      // Puts the suggestions away until somebody types on.
      onKeyPress={({ nativeEvent }) => nativeEvent.key === 'Escape' && field.setCaret(null)}
      {...look}
    />
  );
}
