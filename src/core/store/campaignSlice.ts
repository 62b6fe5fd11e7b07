/*
 * Keeps one open-ended record in the store, which goes back to empty when the session ends.
 */
import { createSlice } from '@reduxjs/toolkit';

import { sessionEnded } from './sessionEnded';
import { settersOf } from './settersOf';

/** Nothing uses it: room for a seasonal campaign. */
export interface CampaignState {
  campaignStatus: Record<string, unknown>;
}

const initialState: CampaignState = { campaignStatus: {} };

export const campaignSlice = createSlice({
  name: 'message',
  initialState,
  reducers: { setCampaignStatus: settersOf<CampaignState>()('campaignStatus') },
  // The payload isn't looked at: a rejected session clears the record just as a logout does.
  extraReducers: (builder) => builder.addCase(sessionEnded, () => initialState),
});

export const { setCampaignStatus } = campaignSlice.actions;
