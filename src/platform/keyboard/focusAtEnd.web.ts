import type { TextInput } from 'react-native';

/** A browser begins before the text. */
export function focusAtEnd(field: TextInput | null): void {
  const element = field as unknown as HTMLTextAreaElement | null;
  element?.focus();
  element?.setSelectionRange(element.value.length, element.value.length);
}
