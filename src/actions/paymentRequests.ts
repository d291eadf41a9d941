import { ownFiles } from '../platform/ownFiles';
import { type ProjectState, updatePaymentRequest } from '../reducers/project';
import type { AppThunk } from '../reducers/store';
import {
  type NewFile,
  type PaymentDraft,
  savePaymentDraft as saveDraft,
  sendPaymentRequest as send,
  cancelPaymentRequest as withdraw,
} from '../services/paymentRequests';
import { fetchProjectData as fetchRecord, type PaymentRequest } from '../services/projects';
import { oneAtATimeUntilLogOut } from '../utils/inTurn';
import { logError } from '../utils/logError';
import { navigate } from '../utils/navigation';
import { totalOf } from '../utils/paymentRequests';
import { REIMBURSEMENT_STATUS } from '../utils/payments';
import { PROJECT_STATUS } from '../utils/projectStatus';
import { sendOnce } from '../utils/sendOnce';
import { t } from '../utils/translation';
import { keepReceipt } from './keepLocalCopy';
import { isOpenAssignment } from './openProject';
import { followRefusal, jobRecord, refreshAssignment } from './projects';

/** Each save sends the whole draft, so it has to wait for the result of the previous one. */
const inTurn = oneAtATimeUntilLogOut();

const { DRAFT, PENDING, ACCEPTED, CANCELED } = REIMBURSEMENT_STATUS;

const isDraft = (request?: PaymentRequest): request is PaymentRequest & { status: { label: typeof DRAFT } } =>
  request?.status?.label === DRAFT;

/** Error whose message is shown to the cleaner. */
export class AlreadyAsked extends Error {}

/** Whether the customer has received the request. A project can't have a second one then. */
export const isWithCustomer = (request?: PaymentRequest) => request?.status?.label === PENDING || request?.status?.label === ACCEPTED;

/** Status that is shown until the server sends its own text. */
const localStatus = (label: typeof DRAFT | typeof PENDING | typeof CANCELED) => ({
  status: { label, token: t(`reimbursementStatus.${label}`) },
});

/** Reloads the assignment for details that only the server knows. Never rejects, because the cleaner's action doesn't depend on it. */
const reload =
  (assignmentId: number): AppThunk =>
  async (dispatch) => {
    await dispatch(refreshAssignment(assignmentId)).catch(logError);
  };

/**
 * Returns the newest request of an assignment, from the server if another project is open. The open one is reloaded first, because the
 * cleaner may have changed or sent the request on another device.
 */
const currentRequest =
  (assignmentId: number): AppThunk<PaymentRequest | undefined> =>
  async (dispatch, getState) => {
    if (isOpenAssignment(getState(), assignmentId)) await dispatch(reload(assignmentId));
    const isOpen = isOpenAssignment(getState(), assignmentId);
    const { paymentRequests } = isOpen ? getState().project : await dispatch(() => fetchRecord(assignmentId, true));
    return paymentRequests?.at(-1);
  };

/**
 * Changes the draft of a request, and uploads new files. After a failure, photos from the camera are saved to the photo library, even if
 * the cleaner has logged out. Rejects with `AlreadyAsked` if the customer already has the request.
 */
export const savePaymentDraft =
  (assignmentId: number, change: (draft: PaymentDraft) => PaymentDraft, files: readonly NewFile[] = []): AppThunk =>
  async (dispatch, getState) => {
    const save = async () => {
      const request = await dispatch(currentRequest(assignmentId));
      // It was sent from another device, or its response was lost. A new draft would ask the customer for the same money again.
      if (isWithCustomer(request)) throw new AlreadyAsked(t('sendRequestDialog.body'));
      const draft = await dispatch(() => jobRecord.change(() => saveDraft(assignmentId, change(request?.draft ?? {}), files)));
      for (const { uri } of files) ownFiles.ofReceipts.remove(uri);
      const begun = isDraft(request) ? request : { id: 0, ...request, ...localStatus(DRAFT) };
      if (isOpenAssignment(getState(), assignmentId)) dispatch(updatePaymentRequest({ ...begun, draft }));
      // The first save has created a request, with its own id and currency. If a log-out prevents the reload, the save hasn't failed.
      if (begun !== request) await dispatch(reload(assignmentId)).catch(logError);
    };
    await inTurn(save).catch((error) => {
      // If only the response was lost, show the saved draft. Otherwise the cleaner might add an item twice, or send one that they gave up.
      if (isOpenAssignment(getState(), assignmentId)) dispatch(reload(assignmentId));
      files.forEach(keepReceipt);
      return dispatch(followRefusal(error));
    });
  };

const wasSent = async (assignmentId: number) => isWithCustomer((await fetchRecord(assignmentId, true)).paymentRequests?.at(-1));

/** Sends the request to the customer, without duplicates. */
export const sendPaymentRequest =
  (assignmentId: number): AppThunk =>
  async (dispatch) => {
    const sendDraft = () =>
      inTurn(async () => {
        const request = await dispatch(currentRequest(assignmentId));
        const { items = [], files = [] } = request?.draft ?? {};
        if (isWithCustomer(request)) return;
        // Another device has sent and cancelled the request, so there is nothing left to ask for.
        if (items.length === 0) throw new Error(t('generalError'));
        await dispatch(() => jobRecord.change(() => send(assignmentId, { items, files })));
      });
    const sent = sendOnce(`payment request of ${assignmentId}`, sendDraft, () => wasSent(assignmentId));
    await sent.catch((error) => dispatch(followRefusal(error)));
    dispatch(showAsSent(assignmentId));
    dispatch(reload(assignmentId));
  };

/** Shows the request as sent before the reload ends, because a draft could be sent again. */
const showAsSent =
  (assignmentId: number): AppThunk =>
  async (dispatch, getState) => {
    const request = getState().project.paymentRequests?.at(-1);
    if (!isOpenAssignment(getState(), assignmentId) || !request || isWithCustomer(request)) return;
    const { items = [], files = [] } = request.draft ?? {};
    const sent = { items, files: files.map((path, id) => ({ id, path })), totalAmount: totalOf(items) };
    dispatch(updatePaymentRequest({ ...request, ...sent, ...localStatus(PENDING), draft: null }));
  };

export const cancelPaymentRequest =
  (assignmentId: number, request: PaymentRequest): AppThunk =>
  async (dispatch, getState) => {
    const isCanceled = async () => {
      const { paymentRequests } = await fetchRecord(assignmentId, true);
      return paymentRequests?.some(({ id, status }) => id === request.id && status?.label === CANCELED);
    };
    try {
      await jobRecord.change(() => sendOnce(`end of payment request ${request.id}`, () => withdraw(request.id), isCanceled));
      if (isOpenAssignment(getState(), assignmentId)) dispatch(updatePaymentRequest({ ...request, ...localStatus(CANCELED) }));
    } finally {
      // Reload even after a failure, because the customer may have answered.
      dispatch(reload(assignmentId));
    }
  };

/** Goes back to the job, or to its details if it is completed. */
export function navigateToProjectCard({ projectStatus, assignmentId, projectId }: ProjectState) {
  if (projectStatus === PROJECT_STATUS.completed) navigate('ProjectDetailsScreen', { itemId: assignmentId, projectId, isAssignment: true });
  else navigate('EditProjectScreen', undefined, { keepParams: true });
}
