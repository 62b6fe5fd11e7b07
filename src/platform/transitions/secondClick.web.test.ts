/*
 * Sends events through the window's capturing listeners, which importing the module adds.
 */
import { noteScreenChange } from './secondClick';

test('a double click on what leads to another screen neither presses nor selects anything there', () => {
  const page = document.body.appendChild(document.createElement('p'));
  const reach = jest.fn();
  page.addEventListener('click', reach);
  const send = (type: string, clientX = 100) =>
    page.dispatchEvent(new MouseEvent(type, { clientX, bubbles: true, cancelable: true }));
  send('click');
  noteScreenChange();
  // What was prevented says so.
  expect([send('mousedown'), send('click')]).toEqual([false, false]);
  // 200 pixels from the click at 100, beyond the 12 that count as near.
  expect([send('mousedown', 300), send('click', 300)]).toEqual([true, true]);

  noteScreenChange();
  // The last click was at 300: without this key, the next one there would be swallowed.
  page.dispatchEvent(new KeyboardEvent('keydown', { key: '6', bubbles: true }));
  expect([send('mousedown', 300), send('click', 300)]).toEqual([true, true]);
  expect(reach).toHaveBeenCalledTimes(3);
});
