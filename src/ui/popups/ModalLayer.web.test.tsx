/*
 * Checks in a browser document how `ModalLayer` shares the back button and the keyboard focus with
 * what lies beneath. Layers are rendered directly, and a `popstate` event plays the back button.
 */
import { act, type ReactNode } from 'react';
import { createRoot } from 'react-dom/client';

import { leaveScreensWithBackButton } from '@/platform/backButton/backButton';

import { ModalLayer } from './ModalLayer';

test('the back button closes the layer on top, and leaves the screen once there is none', () => {
  const closed: string[] = [];
  const layer = (name: string, isLeaving = false) => (
    <ModalLayer key={name} isLeaving={isLeaving} onClose={() => closed.push(name)}>
      {null}
    </ModalLayer>
  );
  const root = createRoot(document.createElement('div'));
  const draw = (...layers: ReactNode[]) => act(() => root.render(layers));
  const pressBack = () => act(() => void window.dispatchEvent(new PopStateEvent('popstate')));
  // `push` returns the new length, so this notes the press and returns true in one expression.
  leaveScreensWithBackButton(() => closed.push('screen') > 0);

  // Kept as one element, so React skips it in the second draw and only the sheet gets a new
  // `onClose`. If the sheet registered afresh for that, it would land above the tooltip and take
  // the first press.
  const tooltip = layer('tooltip');
  draw(layer('sheet'), tooltip);
  // Drawn again with another action, the sheet stays below.
  draw(layer('sheet'), tooltip);
  pressBack();
  draw(layer('sheet'));
  pressBack();
  // It takes a moment to slide out.
  draw(layer('sheet', true));
  // The leaving sheet is still mounted but has dropped its listener, so the press reaches the
  // screen.
  pressBack();
  draw();
  expect(closed).toEqual(['tooltip', 'sheet', 'screen']);
});

test('the keyboard goes on from where a pop-up was opened, also when its button has gone', () => {
  jest.useFakeTimers();
  const page = document.body.appendChild(document.createElement('div'));
  const root = createRoot(page);
  const draw = (button: string, popup?: ReactNode) =>
    act(() =>
      root.render(
        <div id="dish">
          <button key={button}>{button}</button>
          {popup}
        </div>,
      ),
    );
  const popup = (
    <ModalLayer onClose={() => undefined}>
      <button>ADD ITEM</button>
    </ModalLayer>
  );
  draw('ADD');
  page.querySelector('button')!.focus();
  draw('ADD', popup);
  expect(document.activeElement?.closest('[role="dialog"]')).not.toBeNull();
  // The label is also the key, so this replaces the button that had the focus before the pop-up.
  // Once the pop-up has gone, the focus goes to the parent that is left, `dish`.
  draw('1', popup);
  draw('1');
  act(() => jest.runAllTimers());
  expect(document.activeElement?.id).toBe('dish');
  jest.useRealTimers();
});
