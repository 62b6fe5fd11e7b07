import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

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
    resetMarks: (): MarkState => ({}),
  },
});

export const { putMarks, resetMarks } = markSlice.actions;
