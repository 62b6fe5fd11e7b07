/*
 * Holds what the steps of a payment share, from the gateway's key and methods to the chosen method
 * and the outcome. Each setter is bound to one field, and the end of a session puts all of them
 * back to their start.
 */
import { createSlice } from '@reduxjs/toolkit';

import type { UpiApp } from '@/platform/paymentGateway/types';

import type {
  GatewayMethods,
  PaymentDowntime,
  PaymentError,
  PaymentGatewayKey,
  SelectedPaymentMethod,
  VerifyPaymentResult,
} from './paymentTypes';
import { sessionEnded } from './sessionEnded';
import { settersOf } from './settersOf';

export interface PaymentState {
  paymentGatewayKey: PaymentGatewayKey | null;
  availablePaymentMethods: GatewayMethods | null;
  selectedPaymentMethod: SelectedPaymentMethod | null;
  /** The failure that the cart page has to show. */
  errorObj: PaymentError | null;
  /**
   * Independent of `errorObj`: setting one doesn't clear the other, so both can be filled at once.
   */
  successObj: VerifyPaymentResult | null;
  upiList: UpiApp[];
  /**
   * Starts as an empty record, so a reader has to allow for absent keys.
   */
  methodsHavingDowntime: Partial<PaymentDowntime>;
}

const initialState: PaymentState = {
  paymentGatewayKey: null,
  availablePaymentMethods: null,
  selectedPaymentMethod: null,
  errorObj: null,
  successObj: null,
  upiList: [],
  methodsHavingDowntime: {},
};

const set = settersOf<PaymentState>();

export const paymentSlice = createSlice({
  name: 'message',
  initialState,
  reducers: {
    setPaymentGatewayKey: set('paymentGatewayKey'),
    setAvailablePaymentMethods: set('availablePaymentMethods'),
    setSelectedPaymentMethod: set('selectedPaymentMethod'),
    setErrorObj: set('errorObj'),
    setSuccessObj: set('successObj'),
    setUPIList: set('upiList'),
    setMethodsHavingDowntime: set('methodsHavingDowntime'),
  },
  // Only this clears the slice as a whole. `resetReduxAfterPayment` empties the cart slice's order
  // and leaves these fields alone.
  extraReducers: (builder) => builder.addCase(sessionEnded, () => initialState),
});

export const {
  setPaymentGatewayKey,
  setAvailablePaymentMethods,
  setSelectedPaymentMethod,
  setErrorObj,
  setSuccessObj,
  setUPIList,
  setMethodsHavingDowntime,
} = paymentSlice.actions;
