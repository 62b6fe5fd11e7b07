import type { PayloadAction } from '@reduxjs/toolkit';

/** Makes actions that store their payload in one field and change nothing else. */
export function settersOf<State extends object>() {
  return <Field extends keyof State>(field: Field) =>
    (state: State, { payload }: PayloadAction<State[Field]>): void => {
      state[field] = payload;
    };
}
