import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { personForgotten } from './sessionEnded';

/** Whether a mark shows, by its name. `core/marks/marks` alone writes and reads here. */
type MarkState = Readonly<Record<string, boolean>>;

export const markSlice = createSlice({
  name: 'marks',
  initialState: {} as MarkState,
  reducers: {
    putMarks: (state, { payload }: PayloadAction<MarkState>): MarkState => ({
      ...state,
      ...payload,
    }),
  },
  extraReducers: (builder) => builder.addCase(personForgotten, (): MarkState => ({})),
});

export const { putMarks } = markSlice.actions;
