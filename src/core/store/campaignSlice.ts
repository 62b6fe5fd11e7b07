import { createSlice } from '@reduxjs/toolkit';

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
});

export const { setCampaignStatus } = campaignSlice.actions;
