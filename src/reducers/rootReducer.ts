/*
 * Combines the reducers of all slices into the one for the store and adds the reset on logout. An
 * action normally goes to each slice with its current state. For resetStore, the slices get the
 * initial state instead, so no slice needs its own logout case.
 */
import { combineReducers, createAction, type UnknownAction } from '@reduxjs/toolkit';
import { checklist } from './checklist';
import { cleanerProfile } from './cleanerProfile';
import { cleaningImages } from './cleaningImages';
import { contractor } from './contractor';
import { customers } from './customers';
import { interactiveVideos } from './interactiveVideos';
import { inventory } from './inventory';
import { invites } from './invites';
import { keyNestStores } from './keyNestStores';
import { message } from './message';
import { messages } from './messages';
import { navigation } from './navigation';
import { notification } from './notification';
import { offers } from './offers';
import { payment } from './payment';
import { priceChangeRequests } from './priceChangeRequests';
import { problems } from './problems';
import { project } from './project';
import { projectTypes } from './projectTypes';
import { review } from './review';
import { reviewFilter } from './reviewFilter';
import { selectedMarketplaceRequest } from './selectedMarketplaceRequest';
import { selectedProblem } from './selectedProblem';
import { serverTranslation } from './serverTranslation';
import { serviceAreaMKTApplication } from './serviceAreaMKTApplication';

/** Resets the whole store, so that the next cleaner finds no data of the last one. */
export const resetStore = createAction('LOG_OUT');

/**
 * These keys are the paths under which selectors find each slice. Renaming one changes RootState
 * as well, as that type is derived from here. A slice added here is included in the reset.
 */
const slices = combineReducers({
  contractor,
  message,
  notification,
  checklist,
  selectedMarketplaceRequest,
  review,
  payment,
  project,
  navigation,
  problems,
  selectedProblem,
  keyNestStores,
  reviewFilter,
  offers,
  cleanerProfile,
  priceChangeRequests,
  customers,
  invites,
  inventory,
  cleaningImages,
  projectTypes,
  messages,
  serviceAreaMKTApplication,
  serverTranslation,
  interactiveVideos,
});

export type RootState = ReturnType<typeof slices>;

/**
 * Given undefined, each slice returns its initial state. This is computed once, when the module
 * loads, and reused for each logout.
 */
const resetState = slices(undefined, { type: '' });

/**
 * The logout action still passes through the slices after the swap, so a slice that handled it
 * would start from its initial state. On the store's first action the state is undefined, and the
 * slices fill in their own.
 */
export const rootReducer = (state: RootState | undefined, action: UnknownAction): RootState =>
  slices(resetStore.match(action) ? resetState : state, action);
