import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { CoveredProps } from './types';

/** What had the focus when it was covered, or asked for it since: a browser gives it none meanwhile. */
let wanted: HTMLElement | null = null;

const { focus } = HTMLElement.prototype;
HTMLElement.prototype.focus = function (options) {
  if (this.closest('[inert]')) wanted = this;
  focus.call(this, options);
};

function cover(below: HTMLElement): () => void {
  const focused = document.activeElement;
  if (below.contains(focused)) wanted = focused as HTMLElement;
  below.inert = true;
  return () => {
    below.inert = false;
    const { activeElement, body } = document;
    const next = wanted;
    wanted = null;
    if (activeElement === body || below.contains(activeElement)) {
      next?.focus({ preventScroll: true });
    }
  };
}

export function Covered({ isCovered, children }: CoveredProps) {
  const below = useRef<View>(null);
  useLayoutEffect(() => {
    if (isCovered) return cover(below.current as unknown as HTMLElement);
  }, [isCovered]);
  return (
    <View ref={below} style={styles.room}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ room: { flexGrow: 1, flexShrink: 1 } });
