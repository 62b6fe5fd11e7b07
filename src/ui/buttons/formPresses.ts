import { createContext, useContext, useState } from 'react';

import { createChannel } from '@/core/util/channel';
import { forgetError } from '@/core/util/toast';

import { notePress } from './presses';

/** What a press starts. It runs until its promise, if it gives one back, is settled. */
export type Action = () => unknown;

/** What the buttons and fields of a form share. */
export function createFormPresses() {
  let isRunning = false;
  return {
    isRunning: () => isRunning,
    /** Runs the action, unless an earlier one still runs: then the press counts for nothing. */
    run(action: Action): void {
      if (isRunning) return;
      forgetError();
      const running = action();
      if (!(running instanceof Promise)) return;
      isRunning = true;
      const end = () => {
        isRunning = false;
      };
      running.then(end, end);
    },
    /** Presses of the keyboard's return key, for the form's main button. */
    returnKey: createChannel<void>(),
  };
}

/** `KeyboardAvoidingView` makes every form one of its own. */
export const FormPresses = createContext<ReturnType<typeof createFormPresses> | null>(null);

/** The presses of the form around the component, or its own where there is none. */
export function useFormPresses() {
  const [own] = useState(createFormPresses);
  return useContext(FormPresses) ?? own;
}

/** For a field's `onSubmitEditing`: the return key presses the form's main button. */
export function useReturnKey(): () => void {
  const { returnKey } = useFormPresses();
  return () => {
    notePress();
    returnKey.send();
  };
}
