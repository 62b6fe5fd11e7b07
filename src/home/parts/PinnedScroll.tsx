import { createContext, useContext, type ReactNode, type Ref } from 'react';
import { ScrollView, View, type ScrollViewProps } from 'react-native';

interface Parts {
  /** Scrolls away with the list. */
  above: ReactNode;
  /** Follows it up to the top edge and stays there. */
  pinned: ReactNode;
}

export const PinnedParts = createContext<Parts>({ above: null, pinned: null });

const PINNED = [1];

/**
 * The scroll view of a list whose head stays pinned. The list's own way draws the pinned row twice
 * and moves it by script; here the system, or the browser, holds the one there is.
 */
export function PinnedScroll({ children, ...props }: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  const { above, pinned } = useContext(PinnedParts);
  return (
    <ScrollView {...props} stickyHeaderIndices={PINNED}>
      <View>{above}</View>
      <View>{pinned}</View>
      {children}
    </ScrollView>
  );
}
