import { useEffect, type RefObject } from 'react';
import type { ScrollView } from 'react-native';

/**
 * Keeps the Tab key out of the pages beside the one in view: the browser would scroll to them. They
 * are closed only while the key finds its way, for what is inert takes no swipes.
 */
export function useTabInView(strip: RefObject<ScrollView | null>, index: number): void {
  useEffect(() => {
    const element = strip.current?.getScrollableNode() as HTMLElement | undefined;
    const skipOthers = ({ key }: KeyboardEvent) => {
      if (key !== 'Tab') return;
      const pages = [...(element?.firstElementChild?.children ?? [])] as HTMLElement[];
      const others = pages.filter((_, position) => position !== index);
      others.forEach((page) => (page.inert = true));
      setTimeout(() => others.forEach((page) => (page.inert = false)));
    };
    // Text fields let no key out.
    window.addEventListener('keydown', skipOthers, true);
    return () => window.removeEventListener('keydown', skipOthers, true);
  }, [strip, index]);
}
