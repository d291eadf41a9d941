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
import { keepLocalCopy } from './keepLocalCopy';
import { isOpenAssignment } from './openProject';
import { followRefusal, jobRecord, refreshAssignment } from './projects';

/** Every save sends the whole draft, so each has to start from what the last one has left. */
const inTurn = oneAtATimeUntilLogOut();

const { DRAFT, PENDING, ACCEPTED, CANCELED } = REIMBURSEMENT_STATUS;

const isDraft = (request?: PaymentRequest): request is PaymentRequest & { status: { label: typeof DRAFT } } =>
  request?.status?.label === DRAFT;

/** Its message is for the cleaner. */
export class AlreadyAsked extends Error {}

/** The customer has it: a project gets no second one beside it. */
export const isWithCustomer = (request?: PaymentRequest) => request?.status?.label === PENDING || request?.status?.label === ACCEPTED;

/** What the cleaner has made of a request, until the platform tells of it in its own words. */
const become = (label: typeof DRAFT | typeof PENDING | typeof CANCELED) => ({
  status: { label, token: t(`reimbursementStatus.${label}`) },
});

/** For what the platform has more to tell of. What was done stays done, whether or not this arrives. */
const reload =
  (assignmentId: number): AppThunk =>
  async (dispatch) => {
    await dispatch(refreshAssignment(assignmentId)).catch(logError);
  };

/**
 * The newest request of an assignment: the store's, or the platform's while another project is open. The open one is read again first:
 * on another phone the cleaner may have added to it, or sent it.
 */
const currentRequest =
  (assignmentId: number): AppThunk<PaymentRequest | undefined> =>
  async (dispatch, getState) => {
    if (isOpenAssignment(getState(), assignmentId)) await dispatch(reload(assignmentId));
    const { project } = getState();
    const { paymentRequests } = isOpenAssignment(getState(), assignmentId) ? project : await fetchRecord(assignmentId, true);
    return paymentRequests?.at(-1);
  };

/**
 * Changes what the cleaner is going to ask for, and adds new files to it. A receipt that the camera has taken can be picked again
 * after a failure, also where the cleaner has logged out meanwhile. What the customer has got already fails with the words for that.
 */
export const savePaymentDraft =
  (assignmentId: number, change: (draft: PaymentDraft) => PaymentDraft, files: readonly NewFile[] = []): AppThunk =>
  async (dispatch, getState) => {
    const save = async () => {
      const request = await dispatch(currentRequest(assignmentId));
      // Sent from another phone, or without an answer: begun anew, the customer would be asked for the same again.
      if (isWithCustomer(request)) throw new AlreadyAsked(t('sendRequestDialog.body'));
      const draft = await jobRecord.change(() => saveDraft(assignmentId, change(request?.draft ?? {}), files));
      const begun = isDraft(request) ? request : { id: 0, ...request, ...become(DRAFT) };
      if (isOpenAssignment(getState(), assignmentId)) dispatch(updatePaymentRequest({ ...begun, draft }));
      // The first save has begun a new request, with an id and a currency of its own.
      if (begun !== request) await dispatch(reload(assignmentId));
    };
    await inTurn(save).catch((error) => {
      // Only the answer may have got lost: unseen, it would be added again, or sent though the cleaner has given it up.
      if (isOpenAssignment(getState(), assignmentId)) dispatch(reload(assignmentId));
      for (const file of files) keepLocalCopy(file);
      return dispatch(followRefusal(error));
    });
  };

const wasSent = async (assignmentId: number) => isWithCustomer((await fetchRecord(assignmentId, true)).paymentRequests?.at(-1));

/** Asks the customer for the money, once. */
export const sendPaymentRequest =
  (assignmentId: number): AppThunk =>
  async (dispatch) => {
    const sendDraft = () =>
      inTurn(async () => {
        const request = await dispatch(currentRequest(assignmentId));
        const { items = [], files = [] } = request?.draft ?? {};
        if (isWithCustomer(request)) return;
        // Sent and taken back on another phone, while the list still stood here: the customer would be asked for nothing.
        if (items.length === 0) throw new Error(t('generalError'));
        await jobRecord.change(() => send(assignmentId, { items, files }));
      });
    const sent = sendOnce(`payment request of ${assignmentId}`, sendDraft, () => wasSent(assignmentId));
    await sent.catch((error) => dispatch(followRefusal(error)));
    dispatch(showAsSent(assignmentId));
    dispatch(reload(assignmentId));
  };

/** At once: still shown as a draft it would be sent again. */
const showAsSent =
  (assignmentId: number): AppThunk =>
  async (dispatch, getState) => {
    const request = getState().project.paymentRequests?.at(-1);
    if (!isOpenAssignment(getState(), assignmentId) || !request || isWithCustomer(request)) return;
    const { items = [], files = [] } = request.draft ?? {};
    const sent = { items, files: files.map((path, id) => ({ id, path })), totalAmount: totalOf(items) };
    dispatch(updatePaymentRequest({ ...request, ...sent, ...become(PENDING), draft: null }));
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
      if (isOpenAssignment(getState(), assignmentId)) dispatch(updatePaymentRequest({ ...request, ...become(CANCELED) }));
    } finally {
      // Also after a failure: the customer may have answered meanwhile.
      dispatch(reload(assignmentId));
    }
  };

/** Back to the job, or to its details once it is done. */
export function navigateToProjectCard({ projectStatus, assignmentId, projectId }: ProjectState) {
  if (projectStatus === PROJECT_STATUS.completed) navigate('ProjectDetailsScreen', { itemId: assignmentId, projectId, isAssignment: true });
  else navigate('EditProjectScreen', undefined, { keepParams: true });
}
