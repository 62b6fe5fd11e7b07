/** Phones have no such key: there the back button does the same. */
export function useEscapeKey(_onPress: () => void): void {}
