import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { sameId } from '@/core/sameId';

import { personForgotten } from './sessionEnded';
import type { Author, FeedPost } from './socialTypes';

/** The posts that lists and pages show, by slug. Posts come and change through `feed/postRecords` alone. */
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
    /** Somebody has another name or picture now, also on what they wrote before. */
    putAuthor: (state, { payload: author }: PayloadAction<Author>): PostState =>
      Object.fromEntries(
        Object.entries(state).map(([slug, post]) => [
          slug,
          sameId(post.user_data?.id, author.id)
            ? { ...post, user_data: { ...post.user_data, ...author } }
            : post,
        ]),
      ),
  },
  extraReducers: (builder) => builder.addCase(personForgotten, (): PostState => ({})),
});

export const { putPosts, dropPost, putAuthor } = postSlice.actions;
