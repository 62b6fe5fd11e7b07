import { combineReducers, configureStore } from '@reduxjs/toolkit';

import { addressSlice } from './addressSlice';
import { campaignSlice } from './campaignSlice';
import { cartSlice } from './cartSlice';
import { feedSlice } from './feedSlice';
import { filterSlice } from './filterSlice';
import { homeSlice } from './homeSlice';
import { markSlice } from './markSlice';
import { orderSourceSlice } from './orderSourceSlice';
import { paymentSlice } from './paymentSlice';
import { postSlice } from './postSlice';
import { tokenSlice } from './tokenSlice';
import { eventLogger } from './tokenTotals';

/**
 * State that more than one screen shares. Nothing here outlives the run. Seven slices share the
 * action prefix "message", so an action's name must not appear in two of them.
 */
const rootReducer = combineReducers({
  cartReducer: cartSlice.reducer,
  addressReducer: addressSlice.reducer,
  filterReducer: filterSlice.reducer,
  paymentReducer: paymentSlice.reducer,
  homeReducer: homeSlice.reducer,
  feedReducer: feedSlice.reducer,
  postReducer: postSlice.reducer,
  markReducer: markSlice.reducer,
  christmasReducer: campaignSlice.reducer,
  tokenReducer: tokenSlice.reducer,
  orderSourceReducer: orderSourceSlice.reducer,
});

export type RootState = ReturnType<typeof rootReducer>;

export const store = configureStore({
  reducer: rootReducer,
  // The development checks walk the whole state at every action, which a long feed makes slow.
  // Stored records are frozen anyway, so a write to one still throws.
  middleware: (standard) =>
    standard({ immutableCheck: false, serializableCheck: false }).concat(eventLogger),
});

export type AppDispatch = typeof store.dispatch;
