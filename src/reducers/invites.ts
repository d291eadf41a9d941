import { createAction, createReducer } from '@reduxjs/toolkit';
import type { Invite } from '../services/invites';

export const setInvites = createAction<Invite[]>('SET_INVITES');
export const removeInvite = createAction<number>('REMOVE_INVITE');
/** Marks the list as incomplete: there is a new invitation, and only the server knows its code. */
export const outdateInvites = createAction('OUTDATE_INVITES');
export const updateLoadingInvites = createAction('UPDATE_LOADING_INVITES', (loading: boolean) => ({ payload: { loading } }));
export const updateSendingInvite = createAction('UPDATE_SENDING_INVITE', (sending: boolean) => ({ payload: { sending } }));

type InvitesState = {
  invites: Invite[];
  loadingInvites: boolean;
  sendingInvite: boolean;
  /** Whether the list is complete, so that an empty one means no invitations. */
  areInvitesKnown: boolean;
};

const initialState: InvitesState = { invites: [], loadingInvites: false, sendingInvite: false, areInvitesKnown: false };

export const invites = createReducer(initialState, (on) => {
  on.addCase(setInvites, (state, { payload }) => {
    state.invites = payload;
    state.areInvitesKnown = true;
  });
  on.addCase(removeInvite, (state, { payload }) => {
    state.invites = state.invites.filter(({ id }) => id !== payload);
  });
  on.addCase(outdateInvites, (state) => {
    state.areInvitesKnown = false;
  });
  on.addCase(updateLoadingInvites, (state, { payload }) => {
    state.loadingInvites = payload.loading;
  });
  on.addCase(updateSendingInvite, (state, { payload }) => {
    state.sendingInvite = payload.sending;
  });
});
