import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { personForgotten, sessionEnded } from './sessionEnded';
import { settersOf } from './settersOf';
import type {
  ListDraft,
  PickedMedia,
  PostType,
  SaveListRequest,
  SaveRestaurantTarget,
  SessionInteraction,
  StandingSave,
} from './socialTypes';
import type { Id, NudgeStatus } from './types';

interface FeedState {
  postSelectedMedia: PickedMedia[];
  /** The lists being made or edited, by slug; the new one has none. `lists/draft` alone writes them. */
  reastaurantItems: Readonly<Record<string, ListDraft>>;
  /** Nothing reads it. */
  restaurantSlug: string;
  backgroundImage: string | null;
  /** The feed tab is asked to start a post of this type. */
  navigationToCreateRecooPostList: PostType | null;
  sessionInteraction: SessionInteraction | null;
  userNudgeStatus: NudgeStatus | null;
  restaurantInfo: SaveRestaurantTarget | null;
  clickSaveList: StandingSave | false;
  /** Nothing uses it. */
  openMediaPicker: boolean;
  /** The restaurant whose social page is open. */
  restaurantId: Id | null;
}

const initialState: FeedState = {
  postSelectedMedia: [],
  reastaurantItems: {},
  restaurantSlug: '',
  backgroundImage: null,
  navigationToCreateRecooPostList: null,
  sessionInteraction: null,
  userNudgeStatus: null,
  restaurantInfo: null,
  clickSaveList: false,
  openMediaPicker: false,
  restaurantId: null,
};

const set = settersOf<FeedState>();

export const feedSlice = createSlice({
  name: 'message',
  initialState,
  reducers: {
    setPostSelectedMedia: set('postSelectedMedia'),
    setRestaurantItems: set('reastaurantItems'),
    setRestaurantSlug: set('restaurantSlug'),
    setBackgroundImage: set('backgroundImage'),
    setNavigationToCreateRecooPostList: set('navigationToCreateRecooPostList'),
    setSessionInteraction: set('sessionInteraction'),
    setUserNudgeStatus: set('userNudgeStatus'),
    setRestaurantInfo: set('restaurantInfo'),
    /** Asks for the sheet that saves `restaurantInfo`, or ends that. */
    setClickSaveList(state, { payload }: PayloadAction<SaveListRequest | false>) {
      const { restaurantInfo: restaurant } = state;
      state.clickSaveList = payload && restaurant ? { ...payload, restaurant } : false;
    },
    setOpenMediaPicker: set('openMediaPicker'),
    setRestaurantId: set('restaurantId'),
  },
  extraReducers: (builder) =>
    builder
      .addCase(sessionEnded, (state, { payload: end }) => {
        const { backgroundImage, postSelectedMedia, reastaurantItems } = state;
        return {
          ...initialState,
          backgroundImage,
          // Who writes a post or makes a list just then has it still in front of them.
          ...(end === 'rejected' && { postSelectedMedia, reastaurantItems }),
        };
      })
      .addCase(personForgotten, (state) => {
        const { postSelectedMedia, reastaurantItems } = initialState;
        return { ...state, postSelectedMedia, reastaurantItems };
      }),
});

export const {
  setPostSelectedMedia,
  setRestaurantItems,
  setRestaurantSlug,
  setBackgroundImage,
  setNavigationToCreateRecooPostList,
  setSessionInteraction,
  setUserNudgeStatus,
  setRestaurantInfo,
  setClickSaveList,
  setOpenMediaPicker,
  setRestaurantId,
} = feedSlice.actions;
