import { setInvites, updateLoadingInvites, updateSendingInvite } from '../reducers/invites';
import type { AppThunk } from '../reducers/store';
import { deleteInvite, fetchInvites, sendInviteAgain, takeInvite } from '../services/invites';
import { logError } from '../utils/logError';

/** Loads the invitations that no customer has accepted yet. After a failure the former list stays. */
export const getInvites = (): AppThunk => async (dispatch) => {
  dispatch(updateLoadingInvites(true));
  await fetchInvites().then((invites) => dispatch(setInvites(invites)), logError);
  dispatch(updateLoadingInvites(false));
};

/** Gives whether the invitation has gone out again. */
export const resendInvite =
  (id: number): AppThunk<boolean> =>
  async (dispatch) => {
    dispatch(updateSendingInvite(true));
    const isSent = await sendInviteAgain(id).then(() => true, failed);
    dispatch(updateSendingInvite(false));
    return isSent;
  };

/** The invitation leaves the list with the reload that follows. */
export const cancelInvite =
  (id: number): AppThunk =>
  async (dispatch) => {
    dispatch(updateLoadingInvites(true));
    if (await deleteInvite(id).then(() => true, failed)) dispatch(getInvites());
    dispatch(updateLoadingInvites(false));
  };

export const acceptInvite =
  (invitationToken: string): AppThunk =>
  async (dispatch) => {
    dispatch(updateLoadingInvites(true));
    await takeInvite(invitationToken).catch(logError);
    dispatch(updateLoadingInvites(false));
  };

function failed(error: unknown) {
  logError(error);
  return false;
}
