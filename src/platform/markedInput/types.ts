import type { ColorValue, StyleProp, TextInputProps, TextStyle } from 'react-native';

export interface MarkedInputProps extends Pick<
  TextInputProps,
  | 'placeholder'
  | 'placeholderTextColor'
  | 'maxLength'
  | 'autoFocus'
  | 'onFocus'
  | 'onBlur'
  | 'onKeyPress'
> {
  accessibilityLabel: string;
  /** What the field holds, in pieces. */
  pieces: readonly { text: string; isMarked: boolean }[];
  markColor: ColorValue;
  onChangeText: (text: string) => void;
  /** Each new record brings the field into focus, with the cursor behind so many characters. */
  moveTo?: { position: number } | null;
  /** The cursor has moved; null while several characters are selected. */
  onCaret: (position: number | null) => void;
  /** Font, colour and padding of the text. The field grows with it up to `maxHeight`. */
  style?: StyleProp<TextStyle>;
  minHeight?: number;
  maxHeight: number;
}
