import { setInvites, updateLoadingInvites, updateSendingInvite } from '../reducers/invites';
import type { AppThunk } from '../reducers/store';
import { deleteInvite, fetchInvites, sendInviteAgain, takeInvite } from '../services/invites';
import { newestWins } from '../utils/latest';
import { logError } from '../utils/logError';

const startLoad = newestWins();

/** Loads the invitations that no customer has accepted yet. After a failure the former list stays. */
export const getInvites = (): AppThunk => async (dispatch) => {
  const isNewest = startLoad();
  dispatch(updateLoadingInvites(true));
  const invites = await fetchInvites().catch(logError);
  if (!isNewest()) return;
  if (invites) dispatch(setInvites(invites));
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

/**
 * The invitation leaves the list as soon as the platform has forgotten it. A reload follows, also after a failure:
 * only the answer may have got lost, or the customer has come meanwhile.
 */
export const cancelInvite =
  (id: number): AppThunk =>
  async (dispatch, getState) => {
    dispatch(updateLoadingInvites(true));
    if (await deleteInvite(id).then(() => true, failed))
      dispatch(setInvites(getState().invites.invites.filter((invite) => invite.id !== id)));
    dispatch(getInvites());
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
