/*
 * Tells the server that a survey was completed or closed. Failures show no message, but the
 * promise still rejects, so callers must handle that.
 */
import { http } from './http';

export async function reportCompletedSurvey(survey_id: string, visitor_id: string): Promise<void> {
  await http.post('/api/3.0/survicate/completed', { survey_id, visitor_id, answered_via: 'mobile' }, { errorHandle: false });
}

export async function reportClosedSurvey(survey_id: string, visitor_id: string): Promise<void> {
  await http.post('/api/3.0/survicate/closed', { survey_id, visitor_id }, { errorHandle: false });
}
