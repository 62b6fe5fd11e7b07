import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { sessionEnded } from './sessionEnded';
import type { FeedPost } from './socialTypes';

/** The posts that lists and pages show, by slug. `feed/postRecords` alone writes here. */
type PostState = Readonly<Record<string, FeedPost>>;

export const postSlice = createSlice({
  name: 'posts',
  initialState: {} as PostState,
  reducers: {
    putPosts: (state, { payload }: PayloadAction<PostState>): PostState => ({
      ...state,
      ...payload,
    }),
    dropPost: (state, { payload: slug }: PayloadAction<string>): PostState =>
      Object.fromEntries(Object.entries(state).filter(([key]) => key !== slug)),
  },
  extraReducers: (builder) => builder.addCase(sessionEnded, (): PostState => ({})),
});

export const { putPosts, dropPost } = postSlice.actions;
