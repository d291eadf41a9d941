import type { UnknownAction } from '@reduxjs/toolkit';
import type { PaymentRequest, ProjectAnswer } from '../services/projects';
import {
  project,
  setProject,
  setRotamintProjectAssignees,
  showConfirmAcceptModal,
  updateChangeReason,
  updateCleaningImagesPreview,
  updatePaymentRequest,
} from './project';
import { stateAfter } from './stateAfter';

const answer = (fields: Partial<ProjectAnswer>) => ({ id: 5, isAssignment: true, ...fields }) as ProjectAnswer;
const after = (...actions: UnknownAction[]) => stateAfter(project, ...actions);

test.each<[string, Partial<ProjectAnswer>, object]>([
  ['an assignment', {}, { assignmentId: 5, projectOfferId: null }],
  ['an offer', { isAssignment: false }, { assignmentId: null, projectOfferId: 5 }],
  ['an empty access code', { accessCode: '', access_code: '12#' }, { accessCode: '12#' }],
  ['the other name of a partner', { isVelmoraIntegratedContractor: true }, { isRotamintIntegratedContractor: true }],
  ['names of the server', { propertyUserID: 3, projectTags: ['paid'], priceOnly: 80 }, { propertyUserId: 3, tags: ['paid'], price: 80 }],
  ['notes that are missing', {}, { notes: undefined }],
])('%s', (_, fields, expected) => {
  expect(after(setProject(answer(fields)))).toMatchObject(expected);
});

test('a project brings nothing of the one that was open before', () => {
  const state = after(
    updateChangeReason('late'),
    showConfirmAcceptModal(9),
    setRotamintProjectAssignees({ assignees: [{ id: 1, first_name: 'Bo', last_name: 'Li' }] }),
    setProject(answer({})),
  );
  expect(state).toMatchObject({ showConfirmAcceptModal: false, projectOfferId: null, rotamint_project_assignees: [] });
  expect(state.changeReason).toBeUndefined();
});

test.each([
  [5, 1],
  [6, 0],
])('photos of assignment %i show on assignment 5: %i', (assignmentId, shown) => {
  const state = after(
    setProject(answer({ previewImages: [], imageCounter: 0 })),
    updateCleaningImagesPreview([{ small: 's', full: 'f' }], assignmentId),
  );
  expect(state.previewImages).toHaveLength(shown);
  expect(state.imageCounter).toBe(shown);
});

const request = (id: number, totalAmount: number): PaymentRequest => ({ id, totalAmount, status: { label: 'pending', token: 'Pending' } });

test.each([
  ['the first one is added', undefined, [request(1, 10)]],
  ['a known one is replaced', [request(1, 5), request(2, 7)], [request(1, 10), request(2, 7)]],
  ['an unknown one changes nothing', [request(2, 7)], [request(2, 7)]],
])('payment requests: %s', (_, paymentRequests, expected) => {
  const state = after(setProject(answer({ paymentRequests })), updatePaymentRequest(request(1, 10)));
  expect(state.paymentRequests).toEqual(expected);
});
