/*
 * Asks the server about the feedback on a welcome call, sends it, or postpones it. The two checks
 * and the sending share one reading of the answer, which turns it into a plain boolean, while
 * postponing ignores the answer. No state is kept here, so each call is a new request, and a
 * failed request rejects instead of returning false.
 */
import { http } from './http';

/**
 * Both levels are optional, so an answer without `data` or without `status` still fits the type
 * and is handled by `isYes`.
 */
type StatusAnswer = { data?: { status?: boolean } };

/**
 * Only the boolean true counts as yes. A missing `data`, a missing `status`, and values such as 1
 * or "true" all give false, so an incomplete answer is never taken as consent or success.
 */
const isYes = ({ data }: { data: StatusAnswer }) => data.data?.status === true;

export const hasSentWelcomeCallFeedback = async (): Promise<boolean> =>
  isYes(await http.get<StatusAnswer>('/api/3.0/welcome-call-feedback/check-already-sent', { answer: 'record' }));

export const canRemindLaterOfWelcomeCallFeedback = async (): Promise<boolean> =>
  isYes(await http.get<StatusAnswer>('/api/3.0/welcome-call-feedback/check-can-remind-later', { answer: 'record' }));

/** Returns whether the server accepted it. */
export const sendWelcomeCallFeedback = async (feedback: number, experience: string): Promise<boolean> =>
  isYes(await http.post<StatusAnswer>('/api/3.0/welcome-call-feedback/send-feedback', { feedback, experience }, { answer: 'record' }));

/**
 * Resolves once the request succeeds, without looking at any `status` in the answer, unlike the
 * sending of feedback above.
 */
export async function remindLaterOfWelcomeCallFeedback(): Promise<void> {
  await http.post('/api/3.0/welcome-call-feedback/remind-me-later');
}
