/*
 * Renders `Press` into a real page to tell two states apart: busy, where the element stays enabled
 * and is only marked, and plainly disabled.
 */
import { act } from 'react';
import { createRoot } from 'react-dom/client';

import { Press } from './Press';

test('a button that is busy keeps the focus and takes no press, and one that is off loses both', () => {
  const press = jest.fn();
  const page = document.body.appendChild(document.createElement('div'));
  const root = createRoot(page);
  const draw = (state: { 'aria-busy'?: boolean; disabled?: boolean }) =>
    act(() => root.render(<Press {...state} onPress={press} />));
  draw({});
  const button = page.querySelector('button')!;
  // The element's own `disabled` beside its `aria-disabled` mark: a held button gives false and
  // 'true'.
  const tell = () => [button.disabled, button.getAttribute('aria-disabled')];
  act(() => button.focus());

  draw({ 'aria-busy': true, disabled: true });
  act(() => button.click());
  expect(press).not.toHaveBeenCalled();
  expect(document.activeElement).toBe(button);
  expect(tell()).toEqual([false, 'true']);

  draw({ 'aria-busy': false, disabled: false });
  act(() => button.click());
  expect(press).toHaveBeenCalledTimes(1);
  expect(tell()).toEqual([false, null]);

  // Passes through busy first, so the mark must outlast the change from `markDisabled`, whose ref
  // removes it, to plain `disabled`.
  draw({ 'aria-busy': true, disabled: true });
  draw({ 'aria-busy': false, disabled: true });
  expect(tell()).toEqual([true, 'true']);
});
