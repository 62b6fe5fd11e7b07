import type { TextInput } from 'react-native';

/** Puts the cursor where the text of a field goes on. Phones do so by themselves. */
export const focusAtEnd = (field: TextInput | null): void => field?.focus();
