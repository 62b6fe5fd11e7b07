import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { CoveredProps } from './types';

/**
 * What had the focus in each covered element, or has asked for it since, such as a field on the next
 * screen: a browser gives it none meanwhile.
 */
const wanted = new WeakMap<Element, HTMLElement>();

const { focus } = HTMLElement.prototype;
HTMLElement.prototype.focus = function (options) {
  const below = this.closest('[data-covered]');
  if (below) wanted.set(below, this);
  focus.call(this, options);
};

function cover(below: HTMLElement): void {
  const { activeElement } = document;
  if (below.contains(activeElement)) wanted.set(below, activeElement as HTMLElement);
  below.inert = true;
  below.dataset.covered = '';
}

function uncover(below: HTMLElement): void {
  const { activeElement, body } = document;
  const next = wanted.get(below);
  wanted.delete(below);
  delete below.dataset.covered;
  below.inert = false;
  if (activeElement === body || below.contains(activeElement)) next?.focus({ preventScroll: true });
}

export function Covered({ isCovered, children }: CoveredProps) {
  const place = useRef<View>(null);
  useLayoutEffect(() => {
    const below = place.current as unknown as HTMLElement;
    if (isCovered) cover(below);
    else uncover(below);
  }, [isCovered]);
  return (
    <View ref={place} style={styles.room}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ room: { flexGrow: 1, flexShrink: 1 } });
