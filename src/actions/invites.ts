import { outdateInvites, removeInvite, setInvites, updateLoadingInvites, updateSendingInvite } from '../reducers/invites';
import type { AppThunk } from '../reducers/store';
import { deleteInvite, fetchInvites, inviteCustomer, sendInviteAgain, takeInvite } from '../services/invites';
import { newestWins, upToDate } from '../utils/latest';
import { logError } from '../utils/logError';

const startLoad = newestWins();
const inviteRecords = upToDate();

/** For loads after an action, because an error message would seem to be about the action. After a new invitation, the list shows a failure itself. */
const quietly = { errorHandle: false };

/** Loads the invitations that customers haven't accepted yet. After a failure, the list stays. */
export const getInvites =
  (config?: Parameters<typeof fetchInvites>[0]): AppThunk =>
  async (dispatch) => {
    const isNewest = startLoad();
    dispatch(updateLoadingInvites(true));
    const invites = await inviteRecords.read(() => fetchInvites(config)).catch(logError);
    if (!isNewest()) return;
    if (invites) dispatch(setInvites(invites));
    dispatch(updateLoadingInvites(false));
  };

export const sendInvitation =
  (...invitation: Parameters<typeof inviteCustomer>): AppThunk =>
  async (dispatch) => {
    await inviteRecords.change(() => inviteCustomer(...invitation));
    dispatch(outdateInvites());
    dispatch(getInvites(quietly));
  };

/** Returns whether the invitation was sent again. After a failure, reloads the list, because the customer may have accepted. */
export const resendInvite =
  (id: number): AppThunk<boolean> =>
  async (dispatch) => {
    dispatch(updateSendingInvite(true));
    const isSent = await sendInviteAgain(id).then(() => true, failed);
    dispatch(updateSendingInvite(false));
    if (!isSent) dispatch(getInvites(quietly));
    return isSent;
  };

/** Removes an invitation once the server has deleted it. Always reloads the list, because the customer may have accepted. */
export const cancelInvite =
  (id: number): AppThunk =>
  async (dispatch) => {
    dispatch(updateLoadingInvites(true));
    if (await inviteRecords.change(() => deleteInvite(id)).then(() => true, failed)) dispatch(removeInvite(id));
    dispatch(getInvites(quietly));
    dispatch(updateLoadingInvites(false));
  };

/** Accepts a customer's invitation. No screen uses it yet. */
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
