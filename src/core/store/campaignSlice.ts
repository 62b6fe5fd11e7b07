import { createSlice } from '@reduxjs/toolkit';

import { sessionEnded } from './sessionEnded';
import { settersOf } from './settersOf';

/** Room for a seasonal campaign; none runs at present. */
export interface CampaignState {
  campaignStatus: Record<string, unknown>;
}

const initialState: CampaignState = { campaignStatus: {} };

export const campaignSlice = createSlice({
  name: 'message',
  initialState,
  reducers: { setCampaignStatus: settersOf<CampaignState>()('campaignStatus') },
  extraReducers: (builder) => builder.addCase(sessionEnded, () => initialState),
});

export const { setCampaignStatus } = campaignSlice.actions;
