/*
 * Keeps the state of the one project that is open, together with the dialogs for accepting and
 * rejecting an offer. setProject replaces the whole state with a record built by
 * projectFromServer, and the other actions change fields of that record in place. Simple updates
 * share one matcher that writes their payload straight into the state, while updates with a
 * condition or calculation have their own case. Assignees and employees are loaded separately and
 * have to be dispatched after setProject, which empties them.
 */
import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';
import dayjs, { type Dayjs } from 'dayjs';
import type { PaymentRequest, PreviewImage, ProjectAnswer } from '../services/projects';
import type { RotamintAssignees, RotamintEmployees } from '../services/rotamint';
import { PROJECT_STATUS } from '../utils/projectStatus';
import { initialProject, projectFromServer } from './projectRecord';
import { replaceFields } from './replaceFields';

export type { ProjectState } from './projectRecord';

export const setProject = createAction('SET_PROJECT', (project: ProjectAnswer) => ({ payload: { project } }));
export const updateNotes = createAction('UPDATE_NOTES', (notes: string) => ({ payload: { notes } }));
/**
 * Both fields change in one action, so no reader sees a completed project with its old status.
 */
export const markAsCompleted = createAction('MARK_AS_COMPLETED', () => ({
  payload: { completed: true, projectStatus: PROJECT_STATUS.completed },
}));
export const updateLoading = createAction('UPDATE_LOADING', (loading: boolean) => ({ payload: { loading } }));
export const updateChangeReason = createAction('SET_CHANGE_REASON', (changeReason: string) => ({ payload: { changeReason } }));
/**
 * Changes startedAt only. recordedStart keeps the server's time, so both remain available.
 */
export const updateStartedAt = createAction('SET_STARTED_AT', (startedAt: Date | Dayjs) => ({
  payload: { startedAt: dayjs(startedAt) },
}));
/**
 * Null clears the time. It bypasses dayjs, which would turn null into an invalid date object.
 */
export const updateFinishedAt = createAction('SET_FINISHED_AT', (finishedAt: Date | Dayjs | null) => ({
  payload: { finishedAt: finishedAt && dayjs(finishedAt) },
}));
export const showConfirmAcceptModal = createAction(
  'SHOW_CONFIRM_ACCEPT_MODAL',
  (projectOfferId: number, offeredProjectId: number | null = null) => ({ payload: { projectOfferId, offeredProjectId } }),
);
export const hideConfirmAcceptModal = createAction('HIDE_CONFIRM_ACCEPT_MODAL');
export const showConfirmRejectModal = createAction(
  'SHOW_CONFIRM_REJECT_MODAL',
  (projectOfferId: number, offeredProjectId: number | null = null) => ({ payload: { projectOfferId, offeredProjectId } }),
);
export const hideConfirmRejectModal = createAction('HIDE_CONFIRM_REJECT_MODAL');
export const setRotamintProjectAssignees = createAction('SET_ROTAMINT_PROJECT_ASSIGNEES', (data: RotamintAssignees) => ({
  payload: { data },
}));
export const setRotamintEmployees = createAction('SET_ROTAMINT_EMPLOYEES', (data: RotamintEmployees) => ({ payload: { data } }));
export const increaseChecklistItemsTotal = createAction('INCREASE_CHECKLIST_ITEMS_TOTAL');
export const updateCleaningImagesPreview = createAction(
  'UPDATE_PROJECT_CLEANING_IMAGES_PREVIEW',
  (previewImages: PreviewImage[], assignmentId: number) => ({ payload: { previewImages, assignmentId } }),
);
export const updatePaymentRequest = createAction('UPDATE_PAYMENT_REQUEST', (paymentRequest: PaymentRequest) => ({
  payload: { paymentRequest },
}));

/**
 * The payload keys of these actions must be names of state fields, because the matcher copies them
 * unchanged.
 */
const isFieldUpdate = isAnyOf(updateNotes, markAsCompleted, updateLoading, updateChangeReason, updateStartedAt, updateFinishedAt);

export const project = createReducer(initialProject, (on) => {
  on.addCase(setProject, (_, { payload }) => projectFromServer(payload.project));
  on.addCase(showConfirmAcceptModal, (state, { payload }) => replaceFields(state, { showConfirmAcceptModal: true, ...payload }));
  // offeredProjectId stays set after closing, until the next dialog or setProject replaces it.
  on.addCase(hideConfirmAcceptModal, (state) => replaceFields(state, { showConfirmAcceptModal: false, projectOfferId: null }));
  on.addCase(showConfirmRejectModal, (state, { payload }) => replaceFields(state, { showConfirmRejectModal: true, ...payload }));
  on.addCase(hideConfirmRejectModal, (state) => replaceFields(state, { showConfirmRejectModal: false, projectOfferId: null }));
  on.addCase(setRotamintProjectAssignees, (state, { payload }) => {
    state.rotamint_project_assignees = payload.data.assignees;
  });
  on.addCase(setRotamintEmployees, (state, { payload }) => {
    state.rotamint_employees = payload.data;
  });
  on.addCase(increaseChecklistItemsTotal, (state) => {
    // The total is a number even if the server sent none, because its row in projectRecord has 0
    // as default. Without that, undefined + 1 would give NaN.
    state.checklistItemsTotal += 1;
  });
  on.addCase(updateCleaningImagesPreview, (state, { payload: { previewImages, assignmentId } }) => {
    // Ignores images of an assignment that is no longer open. While an offer is open, assignmentId
    // is null, so no numeric id matches.
    if (assignmentId === state.assignmentId) replaceFields(state, { previewImages, imageCounter: previewImages.length });
  });
  on.addCase(updatePaymentRequest, (state, { payload: { paymentRequest } }) => {
    // With requests 1 and 2 stored, an update of 2 swaps that entry and keeps the order. A missing
    // or empty list becomes a list of just this request.
    state.paymentRequests = state.paymentRequests?.length
      ? state.paymentRequests.map((request) => (request.id === paymentRequest.id ? paymentRequest : request))
      : [paymentRequest];
  });
  // Redux Toolkit requires matchers to be added after the cases.
  on.addMatcher(isFieldUpdate, (state, { payload }) => replaceFields(state, payload));
});
