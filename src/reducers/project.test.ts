/*
 * Tests how a server answer becomes the state of the open project, and how later actions change
 * that state. The tests send actions through the project reducer and compare the fields they are
 * about. Besides the conversion of names, they cover what is cleared on opening a project, photo
 * previews, and the update of a payment request.
 */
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

/**
 * Gives an assignment with id 5 unless the fields say otherwise.
 */
const answer = (fields: Partial<ProjectAnswer>) => ({ id: 5, isAssignment: true, ...fields }) as ProjectAnswer;
const after = (...actions: UnknownAction[]) => stateAfter(project, ...actions);

// Each row has a name, the fields of the answer and the expected part of the state. The same id 5
// ends up in assignmentId or projectOfferId, depending on isAssignment, and the other one is null.
test.each<[string, Partial<ProjectAnswer>, object]>([
  ['an assignment has an assignmentId', {}, { assignmentId: 5, projectOfferId: null }],
  ['an offer has a projectOfferId', { isAssignment: false }, { assignmentId: null, projectOfferId: 5 }],
  ['accessCode falls back to access_code', { accessCode: '', access_code: '12#' }, { accessCode: '12#' }],
  ['the other name of a partner is accepted', { isVelmoraIntegratedContractor: true }, { isRotamintIntegratedContractor: true }],
  [
    'the server’s names are converted',
    { propertyUserID: 3, projectTags: ['paid'], priceOnly: 80 },
    { propertyUserId: 3, tags: ['paid'], price: 80 },
  ],
  ['missing notes stay undefined', {}, { notes: undefined }],
])('%s', (_, fields, expected) => {
  expect(after(setProject(answer(fields)))).toMatchObject(expected);
});

test('opening a project clears the data of the previous one', () => {
  // setProject comes last, so anything left from the actions before it would show.
  const state = after(
    updateChangeReason('late'),
    showConfirmAcceptModal(9),
    setRotamintProjectAssignees({ assignees: [{ id: 1, first_name: 'Bo', last_name: 'Li' }] }),
    setProject(answer({})),
  );
  expect(state).toMatchObject({ showConfirmAcceptModal: false, projectOfferId: null, rotamint_project_assignees: [] });
  expect(state.changeReason).toBeUndefined();
});

// The project in the state is job 5. Photos for job 6 must change neither its previews nor its
// counter.
test.each([
  [5, 1],
  [6, 0],
])('after adding a photo to job %i, job 5 has %i', (assignmentId, shown) => {
  const state = after(
    setProject(answer({ previewImages: [], imageCounter: 0 })),
    updateCleaningImagesPreview([{ small: 's', full: 'f' }], assignmentId),
  );
  expect(state.previewImages).toHaveLength(shown);
  expect(state.imageCounter).toBe(shown);
});

const request = (id: number, totalAmount: number): PaymentRequest => ({ id, totalAmount, status: { label: 'pending', token: 'Pending' } });

// Each row has the stored requests and the expected ones after request 1 arrives with an amount of
// 10. It starts the list if there is none and replaces the entry with its id, here changing 5 to
// 10. A list that has only request 2 stays as it is.
test.each([
  ['is added if it is the first', undefined, [request(1, 10)]],
  ['replaces its older version', [request(1, 5), request(2, 7)], [request(1, 10), request(2, 7)]],
  ['changes nothing if it is unknown', [request(2, 7)], [request(2, 7)]],
])('a payment request %s', (_, paymentRequests, expected) => {
  const state = after(setProject(answer({ paymentRequests })), updatePaymentRequest(request(1, 10)));
  expect(state.paymentRequests).toEqual(expected);
});
