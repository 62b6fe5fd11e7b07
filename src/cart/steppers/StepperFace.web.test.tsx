/*
 * Renders `StepperFace` into a real page with a parent that keeps the count, and follows where
 * keyboard focus is after each press.
 */
import { act, useState } from 'react';
import { createRoot } from 'react-dom/client';

import { StepperFace } from './StepperFace';

function Dish() {
  const [count, setCount] = useState(0);
  const add = () => setCount(count + 1);
  const remove = () => setCount(count - 1);
  return (
    <StepperFace
      name="Idli"
      count={count}
      isCustomisable={false}
      onAdd={add}
      onPlus={add}
      onMinus={remove}
    />
  );
}

test('keys that add a dish or take the last one out can go on from there', () => {
  // An element can take focus only while it is part of the document.
  const page = document.body.appendChild(document.createElement('div'));
  act(() => createRoot(page).render(<Dish />));
  const focused = () => document.activeElement?.getAttribute('aria-label');
  // Nobody has pressed anything.
  expect(focused()).toBeNull();

  const press = (name: string) => {
    const button = page.querySelector<HTMLElement>(`[aria-label="${name}"]`)!;
    // `click()` alone moves no focus, so the button gets it first, as it would from the keyboard.
    act(() => button.focus());
    act(() => button.click());
  };
  // The count goes from 0 to 1 and back to 0, so each press removes the very button that was
  // focused.
  press('Add Idli');
  expect(focused()).toBe('Add one more Idli');
  press('Remove one Idli');
  expect(focused()).toBe('Add Idli');
});
