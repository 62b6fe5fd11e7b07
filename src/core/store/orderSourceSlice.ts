import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { sessionEnded } from './sessionEnded';
import type { Id } from './types';

/** The post, comment or recommendation that led the user to the restaurant. */
export interface OrderSourceState {
  id: Id | null;
  type: 'Feed::Post' | 'Feed::Comment' | 'Feed::QuestionRecommendation' | null;
}

const initialState: OrderSourceState = { id: null, type: null };

export const orderSourceSlice = createSlice({
  name: 'orderSource',
  initialState,
  reducers: {
    setOrderSource: (_, { payload }: PayloadAction<OrderSourceState>) => ({
      id: payload.id,
      type: payload.type,
    }),
    resetOrderSource: () => initialState,
  },
  extraReducers: (builder) =>
    // Who signs in again still orders because of that post.
    builder.addCase(sessionEnded, (state, { payload: end }) =>
      end === 'rejected' ? state : initialState,
    ),
});

export const { setOrderSource, resetOrderSource } = orderSourceSlice.actions;
