import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { settersOf } from './settersOf';
import type {
  AddNotePopupState,
  ListDraft,
  PickedMedia,
  PostType,
  SaveListRequest,
  SaveRestaurantTarget,
  SelectedRestaurant,
  SessionInteraction,
  UploadedMedia,
} from './socialTypes';
import type { Id, NudgeStatus } from './types';

interface FeedState {
  postSelectedMedia: PickedMedia[];
  /** The list being made or edited. */
  reastaurantItems: ListDraft;
  restaurantSlug: string;
  backgroundImage: string | null;
  /** The list that the list page shows, in the form of a draft. */
  postReastaurantItems: ListDraft;
  /** The feed tab is asked to start a post of this type. */
  navigationToCreateRecooPostList: PostType | null;
  sessionInteraction: SessionInteraction | null;
  userNudgeStatus: NudgeStatus | null;
  restaurantInfo: SaveRestaurantTarget | null;
  clickSaveList: SaveListRequest | false;
  openMediaPicker: boolean;
  preSignedUrl: UploadedMedia | null;
  successMsgForRestaurant: string | null;
  addNotePopup: AddNotePopupState;
  selectedRestaurantsForList: Id[];
  selectedRestaurantsForListWithDetails: SelectedRestaurant[];
  /** The restaurant whose social page is open. */
  restaurantId: Id | null;
}

const emptyList: ListDraft = {
  post_type: 'list',
  body: '',
  lat: '',
  lon: '',
  tag_names: [],
  is_public: true,
  list_mentions: { Restaurant: {} },
};

const initialState: FeedState = {
  postSelectedMedia: [],
  reastaurantItems: { ...emptyList, description: '' },
  restaurantSlug: '',
  backgroundImage: null,
  postReastaurantItems: { ...emptyList, slug: '' },
  navigationToCreateRecooPostList: null,
  sessionInteraction: null,
  userNudgeStatus: null,
  restaurantInfo: null,
  clickSaveList: false,
  openMediaPicker: false,
  preSignedUrl: null,
  successMsgForRestaurant: null,
  addNotePopup: { merchantId: '', merchantName: '', visible: false, note: '', noteId: '' },
  selectedRestaurantsForList: [],
  selectedRestaurantsForListWithDetails: [],
  restaurantId: null,
};

const set = settersOf<FeedState>();

function forgetDraft(state: FeedState): void {
  state.reastaurantItems = emptyList;
}

export const feedSlice = createSlice({
  name: 'message',
  initialState,
  reducers: {
    setPostSelectedMedia: set('postSelectedMedia'),
    setRestaurantItems: set('reastaurantItems'),
    setRestaurantSlug: set('restaurantSlug'),
    setBackgroundImage: set('backgroundImage'),
    setPostReastaurantItems: set('postReastaurantItems'),
    setNavigationToCreateRecooPostList: set('navigationToCreateRecooPostList'),
    setSessionInteraction: set('sessionInteraction'),
    setUserNudgeStatus: set('userNudgeStatus'),
    setRestaurantInfo: set('restaurantInfo'),
    setClickSaveList: set('clickSaveList'),
    setOpenMediaPicker: set('openMediaPicker'),
    setUploadedSignedUrl: set('preSignedUrl'),
    setSuccessMsgForRestaurant: set('successMsgForRestaurant'),
    setAddNotePopup: set('addNotePopup'),
    setRestaurantId: set('restaurantId'),
    setSelectedRestaurantsForList(
      state,
      { payload }: PayloadAction<{ ids: Id[]; items: SelectedRestaurant[] }>,
    ) {
      state.selectedRestaurantsForList = payload.ids;
      state.selectedRestaurantsForListWithDetails = payload.items;
    },
    resetReduxAfterCreateList: forgetDraft,
    resetReduxAfterUpdateList: forgetDraft,
  },
});

export const {
  setPostSelectedMedia,
  setRestaurantItems,
  setRestaurantSlug,
  setBackgroundImage,
  setPostReastaurantItems,
  setNavigationToCreateRecooPostList,
  setSessionInteraction,
  setUserNudgeStatus,
  setRestaurantInfo,
  setClickSaveList,
  setOpenMediaPicker,
  setUploadedSignedUrl,
  setSuccessMsgForRestaurant,
  setAddNotePopup,
  setRestaurantId,
  setSelectedRestaurantsForList,
  resetReduxAfterCreateList,
  resetReduxAfterUpdateList,
} = feedSlice.actions;
