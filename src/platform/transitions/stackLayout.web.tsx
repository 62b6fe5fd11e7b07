import type { ParamListBase, StackNavigationState } from '@react-navigation/native';
import {
  useInsertionEffect,
  useLayoutEffect,
  useRef,
  type CSSProperties,
  type ReactNode,
} from 'react';

import { focusAgain, noteFocus } from './focusOnReturn';
import { noteScreenChange } from './secondClick';
import { tellScreen } from './tellScreen';

interface Props {
  state: StackNavigationState<ParamListBase>;
  descriptors: Record<string, { options: { animation?: string; presentation?: string } }>;
  children: ReactNode;
}

/**
 * The library hides screens and tabs by `display`, which takes their size away: lists then start
 * again at the top. Hidden like this they keep their place, and cost as little.
 */
const style = document.createElement('style');
style.textContent = `
  [data-screens] > [style*='display: none'], [style*='display: none']:has([data-stack]) {
    display: flex !important;
    visibility: hidden;
    content-visibility: hidden;
  }`;
document.head.append(style);

const FADE: Keyframe[] = [{ opacity: 0 }, { opacity: 1 }];
const SLIDE: Keyframe[] = [{ transform: 'translateX(100%)' }, { transform: 'none' }];
const RISE: Keyframe[] = [
  { transform: 'translateY(15%)', opacity: 0 },
  { transform: 'none', opacity: 1 },
];
const RETURN: Keyframe[] = [
  { transform: 'translateX(-12%)', opacity: 0.5 },
  { transform: 'none', opacity: 1 },
];
const IN_SIGHT: PropertyIndexedKeyframes = {
  visibility: ['visible', 'visible'],
  contentVisibility: ['visible', 'visible'],
};
const TIMING = { duration: 220, easing: 'cubic-bezier(0.2, 0.8, 0.2, 1)' };

const isModal = (descriptor: Props['descriptors'][string] | undefined) =>
  descriptor?.options.presentation === 'transparentModal';

function entranceOf({ options }: Props['descriptors'][string]): Keyframe[] {
  return options.animation?.endsWith('from_bottom') ? RISE : SLIDE;
}

/** A browser changes screens at once: here they move as on a phone, without work for the script. */
function MovingScreens({ state, descriptors, children }: Props) {
  const frame = useRef<HTMLDivElement>(null);
  const last = useRef({ state, descriptors });
  const focused = useRef<Element>(null);

  // Fields of a new screen have taken the focus by the time it is laid out.
  useInsertionEffect(() => {
    focused.current = document.activeElement;
  }, [state]);

  useLayoutEffect(() => {
    const before = last.current;
    last.current = { state, descriptors };
    const [top, topBefore] = [state.routes.at(-1)!, before.state.routes.at(-1)!];
    if (top.key === topBefore.key || !frame.current) return;
    noteScreenChange();
    keepFocusInFront(frame.current, isModal(descriptors[top.key]));
    const isReturn = before.state.routes.some(({ key }) => key === top.key);
    const inFront = screensIn(frame.current)?.lastElementChild;
    if (isReturn) focusAgain(inFront);
    else noteFocus(inFront?.previousElementSibling, focused.current);
    const wasInSight = isReturn && isModal(before.descriptors[topBefore.key]);
    if (!wasInSight) tellScreen(inFront, isModal(descriptors[top.key]));
    // Everything was replaced, or the screen was in sight all the time.
    if (wasInSight || (!isReturn && state.routes.length === 1)) return;

    const screens = screensIn(frame.current);
    screens?.setAttribute('data-screens', '');
    const screen = screens?.lastElementChild;
    if (!screen || window.matchMedia('(prefers-reduced-motion: reduce)').matches) return;
    if (isReturn) screen.animate(RETURN, TIMING);
    else if (isModal(descriptors[top.key])) screen.animate(FADE, TIMING);
    else {
      screen.animate(entranceOf(descriptors[top.key]!), TIMING);
      keepInSight(screen.previousElementSibling as HTMLElement | null);
    }
  }, [state, descriptors]);

  return (
    <div ref={frame} data-stack style={FRAME}>
      {children}
    </div>
  );
}

/** Beside them the library has an element that measures. */
const screensIn = (frame: HTMLElement) => frame.lastElementChild;

/** The page behind a card stays in sight, but is out of reach for the keyboard. */
function keepFocusInFront(frame: HTMLElement, isCard: boolean): void {
  const screens = [...(screensIn(frame)?.children ?? [])] as HTMLElement[];
  screens.forEach((screen, position) => {
    screen.inert = isCard && position < screens.length - 1;
  });
}

/** The library hides a covered screen at once: this keeps it in sight until the new one has come in. */
function keepInSight(screen: HTMLElement | null): void {
  if (!screen) return;
  screen.inert = true;
  const free = () => (screen.inert = false);
  screen.animate(IN_SIGHT, TIMING).finished.then(free, free);
}

/** Cut off and not scrollable, or a field that takes the focus on its way in would scroll the app. */
const FRAME: CSSProperties = {
  position: 'relative',
  display: 'flex',
  flexDirection: 'column',
  flex: 1,
  minHeight: 0,
  overflow: 'clip',
};

export const stackLayout = (props: Props) => <MovingScreens {...props} />;
