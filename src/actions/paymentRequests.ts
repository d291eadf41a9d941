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
import { deviceEvents } from '../utils/deviceEvents';
import { oneAtATime } from '../utils/inTurn';
import { logError } from '../utils/logError';
import { navigate } from '../utils/navigation';
import { REIMBURSEMENT_STATUS } from '../utils/payments';
import { PROJECT_STATUS } from '../utils/projectStatus';
import { sendOnce } from '../utils/sendOnce';
import { isOpenAssignment } from './openProject';
import { jobRecord, refreshAssignment } from './projects';

/** Every save sends the whole draft, so each has to start from what the last one has left. */
const inTurn = oneAtATime();

const isDraft = (request?: PaymentRequest) => request?.status?.label === REIMBURSEMENT_STATUS.DRAFT;

/** The newest request of an assignment: the store's, or the platform's while another project is open. */
const currentRequest =
  (assignmentId: number): AppThunk<PaymentRequest | undefined> =>
  async (_, getState) => {
    const { project } = getState();
    const { paymentRequests } = isOpenAssignment(getState(), assignmentId) ? project : await fetchRecord(assignmentId, true);
    return paymentRequests?.at(-1);
  };

/** After a change that the platform has more to tell of. What was done stays done, whether or not this arrives. */
const reload =
  (assignmentId: number): AppThunk =>
  async (dispatch) => {
    deviceEvents.emit('RefetchProject');
    await dispatch(refreshAssignment(assignmentId)).catch(logError);
  };

/** Changes what the cleaner is going to ask for, and adds new files to it. */
export const savePaymentDraft = (
  assignmentId: number,
  change: (draft: PaymentDraft) => PaymentDraft,
  files: readonly NewFile[] = [],
): AppThunk => {
  return (dispatch, getState) =>
    inTurn(async () => {
      const request = await dispatch(currentRequest(assignmentId));
      const draft = await jobRecord.change(() => saveDraft(assignmentId, change(request?.draft ?? {}), files));
      if (isOpenAssignment(getState(), assignmentId)) dispatch(updatePaymentRequest({ ...request, draft } as PaymentRequest));
      // The first save has begun a new request, with a status and a currency of its own.
      if (!isDraft(request)) await dispatch(reload(assignmentId));
    });
};

const wasSent = async (assignmentId: number) => {
  const request = (await fetchRecord(assignmentId, true)).paymentRequests?.at(-1);
  return request !== undefined && !isDraft(request);
};

/** Asks the customer for the money, once. */
export const sendPaymentRequest =
  (assignmentId: number): AppThunk =>
  (dispatch) =>
    inTurn(async () => {
      const sendDraft = async () => {
        const { items = [], files = [] } = (await dispatch(currentRequest(assignmentId)))?.draft ?? {};
        await send(assignmentId, { items, files });
      };
      await sendOnce(`payment request of ${assignmentId}`, sendDraft, () => wasSent(assignmentId));
      await dispatch(reload(assignmentId));
    });

export const cancelPaymentRequest =
  (assignmentId: number, requestId: number): AppThunk =>
  (dispatch) =>
    // Also after a failure: the customer may have answered meanwhile.
    inTurn(() => withdraw(requestId).finally(() => dispatch(reload(assignmentId))));

/** Back to the job, or to its details once it is done. */
export function navigateToProjectCard({ projectStatus, assignmentId, projectId }: ProjectState) {
  if (projectStatus === PROJECT_STATUS.completed) navigate('ProjectDetailsScreen', { itemId: assignmentId, projectId, isAssignment: true });
  else navigate('EditProjectScreen', undefined, { keepParams: true });
}
