/*
 * Mounts one link and two radio controls of React Native and works them with keyboard events
 * alone, to check what `pressKeys` adds to such controls. Importing it is enough, as it starts to
 * listen on the window at once.
 */
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { Pressable } from 'react-native';

import './pressKeys';

test('links open with Enter, choices are made with the space bar and reached with arrows', () => {
  const pressed: string[] = [];
  const control = (role: 'link' | 'radio', name: string) => (
    <Pressable role={role} aria-label={name} onPress={() => pressed.push(name)} />
  );
  const frame = document.body.appendChild(document.createElement('div'));
  act(() =>
    createRoot(frame).render(
      <>
        {control('link', 'profile')}
        {control('radio', 'delivery')}
        {control('radio', 'pickup')}
      </>,
    ),
  );
  // The target is looked up anew for each event, so a keyup goes to wherever the keydown has moved
  // the focus. React listens at the root, hence `bubbles`.
  const press = (key: string) =>
    act(() => {
      for (const type of ['keydown', 'keyup']) {
        document.activeElement!.dispatchEvent(new KeyboardEvent(type, { key, bubbles: true }));
      }
    });
  const [link, delivery] = frame.querySelectorAll<HTMLElement>('[role]');
  act(() => link!.focus());
  press('Enter');
  act(() => delivery!.focus());
  press(' ');
  // From index 0 of two radios to (0 + 1) % 2 = 1. This moves the focus without a press; the Enter
  // that follows is left to the control itself, since `pressKeys` clicks radios for the space bar
  // only.
  press('ArrowRight');
  press('Enter');
  expect(pressed).toEqual(['profile', 'delivery', 'pickup']);
});
