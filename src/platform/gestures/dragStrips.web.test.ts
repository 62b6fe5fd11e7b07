/*
 * Importing the module for its effect puts its `pointerdown` listener on the window, which the
 * events here reach by bubbling.
 */
import './dragStrips';

test('a mouse drags a strip, and what it was dragged by stays closed', () => {
  document.body.innerHTML = '<div style="overflow-x: auto"><button></button></div>';
  const strip = document.body.firstElementChild!;
  const button = strip.firstElementChild!;
  // jsdom lays nothing out, so the strip gets its overflow by hand: 900 within 300.
  Object.defineProperties(strip, { scrollWidth: { value: 900 }, clientWidth: { value: 300 } });
  const open = jest.fn();
  button.addEventListener('click', open);
  const mouse = (type: string, clientX: number) =>
    button.dispatchEvent(
      Object.assign(new MouseEvent(type, { clientX, bubbles: true }), { pointerType: 'mouse' }),
    );
  const drag = (from: number, to: number) => {
    mouse('pointerdown', from);
    mouse('pointermove', to);
    mouse('pointerup', to);
    mouse('click', to);
  };
  // Five points stay below `DRAGS_AFTER`: the click goes through.
  drag(200, 195);
  expect([strip.scrollLeft, open.mock.calls.length]).toEqual([0, 1]);
  // Travel is 50 - 200 = -150, so `scrollLeft` becomes 0 + 150, and the click is swallowed.
  drag(200, 50);
  expect([strip.scrollLeft, open.mock.calls.length]).toEqual([150, 1]);
});
