/*
 * Keeps the one marketplace offer that is open and the bid being made on it. Opening an offer
 * builds a fresh state from the server's answer, so a bid typed for another offer can't carry
 * over. Loading, sending and bid details are then written into that record by a shared matcher.
 * Clearing returns to the initial state.
 */
import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { ChargeType, OfferAnswer, OfferType } from '../services/marketplace';
import { replaceFields } from './replaceFields';
import { initialValues, readAnswer, type ServerFields, type Stored } from './serverFields';

export const setSelectedRequest = createAction('SET_REQUEST', (request: OfferAnswer) => ({ payload: { request } }));
export const cleanSelectedMarketplaceRequest = createAction('CLEAN_MARKETPLACE_REQUEST');
export const updateLoading = createAction('MARKETPLACE_UPDATE_LOADING', (loading: boolean) => ({ payload: { loading } }));
export const updateSendingBid = createAction('UPDATE_SENDING_BID', (sendingBid: boolean) => ({ payload: { sendingBid } }));
/**
 * Writes to the same fields that the server's answer fills. Opening an offer afterwards therefore
 * overwrites the entered price, message and charge type.
 */
export const updateBiddingInfo = createAction(
  'MARKETPLACE_UPDATE_BIDDING_INFO',
  (bidValue: number | string, message: string, chargeType: ChargeType) => ({ payload: { bidValue, message, chargeType } }),
);

/**
 * Maps state names to server keys, some of which differ: projectsPerMonth comes from `frequency`
 * and isOfferFromAdmin from `isCreatedByAdmin`. No row has a default, so a key missing from the
 * answer gives undefined after loading, even for bidMin with its initial '0'. Rows that start with
 * false have their flags converted: a `read` of "0" becomes false. Rows that start with null, such
 * as isLaundryRequired, keep what the server sent.
 */
const fields = {
  id: ['id', null],
  projectsPerMonth: ['frequency', null],
  isLaundryRequired: ['isLaundryRequired', null],
  areSuppliesProvided: ['areSuppliesProvided', null],
  description: ['description', null],
  bidMax: ['bidMax', '0'],
  bidMin: ['bidMin', '0'],
  /** Whether there is a suggested price range. */
  bidStatus: ['bidStatus', false],
  latitude: ['latitude', null],
  longitude: ['longitude', null],
  distance: ['distance', null],
  isDistanceInMiles: ['isDistanceInMiles', null],
  hostName: ['host_name', null],
  bedrooms: ['bedrooms', null],
  bathrooms: ['bathrooms', null],
  beds: ['beds', undefined],
  address: ['address', null],
  currency: ['currency', null],
  bidValue: ['bidValue', null],
  chargeType: ['chargeType', null],
  message: ['message', null],
  status: ['status', null],
  offerType: ['offerType', 'pending' as OfferType],
  sentAt: ['sentAt', null],
  expiresAt: ['expiresAt', null],
  bidAt: ['bidAt', null],
  acceptedAt: ['acceptedAt', undefined],
  checklist: ['checklist', null],
  cityStateOnly: ['cityStateOnly', null],
  notesFromCustomer: ['notesFromCustomer', ''],
  threadId: ['threadId', null],
  winningBidInformation: ['winningBidInformation', null],
  losingBidInformation: ['losingBidInformation', null],
  customer: ['customer', null],
  isStillConnectedToAccount: ['isStillConnectedToAccount', false],
  expired: ['expired', false],
  isOfferFromAdmin: ['isCreatedByAdmin', false],
  isUSTaxableOffer: ['isUSTaxableOffer', false],
  stateTaxFee: ['stateTaxFee', 0],
  propertyId: ['propertyId', null],
  isInstantBid: ['isInstantBid', false],
  propertyState: ['propertyState', null],
  sizeFormatted: ['sizeFormatted', null],
  customerUserId: ['account_user_id', null],
  read: ['read', false],
} satisfies ServerFields<OfferAnswer>;

/** The marketplace offer that is open, or that the cleaner is bidding on. */
export type SelectedMarketplaceRequest = Stored<OfferAnswer, typeof fields> & {
  /** In minutes. */
  estimatedProjectTime: number | null | undefined;
  /**
   * Opening an offer sets this to false, so loading ends without a separate action.
   */
  loading: boolean;
  /**
   * False at the start but absent after an offer is opened. Test whether it is truthy instead of
   * comparing it with false.
   */
  sendingBid?: boolean;
};

/**
 * Its keys come from the table, so a new row there needs no change here. A new field outside the
 * table does.
 */
const initialState: SelectedMarketplaceRequest = {
  ...initialValues(fields),
  estimatedProjectTime: null,
  loading: false,
  sendingBid: false,
};

/**
 * Only actions whose payload keys are state fields belong here; another key would be added to the
 * state unnoticed.
 */
const isFieldUpdate = isAnyOf(updateLoading, updateSendingBid, updateBiddingInfo);

export const selectedMarketplaceRequest = createReducer(initialState, (on) => {
  // Ignores the previous state and returns a complete record. The estimate is chosen with `??`: 90
  // and 60 give 90, a missing first value gives 60, and a 0 in the first place would stand.
  on.addCase(setSelectedRequest, (_, { payload: { request } }) => ({
    ...readAnswer(request, fields),
    estimatedProjectTime: request.estimateTurnoverTime ?? request.estimateZelmoverTime,
    loading: false,
  }));
  // Returns the shared initial object. That works because reducers change only Immer drafts, never
  // the object itself.
  on.addCase(cleanSelectedMarketplaceRequest, () => initialState);
  on.addMatcher(isFieldUpdate, (state, { payload }) => replaceFields(state, payload));
});
