import { outdateInvites, removeInvite, setInvites, updateLoadingInvites, updateSendingInvite } from '../reducers/invites';
import type { AppThunk } from '../reducers/store';
import { deleteInvite, fetchInvites, inviteCustomer, sendInviteAgain, takeInvite } from '../services/invites';
import { newestWins, upToDate } from '../utils/latest';
import { logError } from '../utils/logError';

const startLoad = newestWins();
const inviteRecords = upToDate();

/** For a load after something that has worked: its failure would sound like one of that. The list shows it by itself. */
const quietly = { errorHandle: false };

/** Loads the invitations that no customer has accepted yet. After a failure the former list stays. */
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

/** Asks a customer of the cleaner to join the platform. Fails when they aren't invited. */
export const sendInvitation =
  (...invitation: Parameters<typeof inviteCustomer>): AppThunk =>
  async (dispatch) => {
    await inviteRecords.change(() => inviteCustomer(...invitation));
    dispatch(outdateInvites());
    dispatch(getInvites(quietly));
  };

/** Gives whether the invitation has gone out again. After a failure the list is loaded anew: the customer may have come. */
export const resendInvite =
  (id: number): AppThunk<boolean> =>
  async (dispatch) => {
    dispatch(updateSendingInvite(true));
    const isSent = await sendInviteAgain(id).then(() => true, failed);
    dispatch(updateSendingInvite(false));
    if (!isSent) dispatch(getInvites(quietly));
    return isSent;
  };

/** The invitation leaves the list as soon as the platform has forgotten it. A reload follows, also after a failure: the customer may have come. */
export const cancelInvite =
  (id: number): AppThunk =>
  async (dispatch) => {
    dispatch(updateLoadingInvites(true));
    if (await inviteRecords.change(() => deleteInvite(id)).then(() => true, failed)) dispatch(removeInvite(id));
    dispatch(getInvites(quietly));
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
