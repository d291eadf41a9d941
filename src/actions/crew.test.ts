/*
 * Runs the crew thunks against a real store with the Rotamint service mocked, so each test decides
 * when and how a request ends. One test overlaps two loads, the other fails an assignment and
 * expects a reload. Both first open project 7 as an assignment, because the thunks store a crew
 * only while that project is open.
 */
import { setProject } from '../reducers/project';
import { createStore } from '../reducers/store';
import type { ProjectAnswer } from '../services/projects';
import { assignEmployees, fetchAssignees } from '../services/rotamint';
import { assignRotamintEmployeesToProject, fetchRotamintAssignees } from './crew';

jest.mock('../services/rotamint', () => ({ assignEmployees: jest.fn(), fetchAssignees: jest.fn() }));

const crewOf = (id: number) => ({ assignees: [{ id, first_name: 'Ana', last_name: 'Lopez' }] });

test("a stale response doesn't replace the latest crew", async () => {
  const store = createStore();
  store.dispatch(setProject({ id: 7, isAssignment: true } as ProjectAnswer));
  let answerFirst = (_: ReturnType<typeof crewOf>) => {};
  jest
    .mocked(fetchAssignees)
    .mockReturnValueOnce(new Promise((resolve) => (answerFirst = resolve)))
    .mockResolvedValueOnce(crewOf(2));
  // This load stays pending while the next one stores crew 2. When crew 1 arrives late, `isNewest`
  // is already false for it.
  const first = store.dispatch(fetchRotamintAssignees(7, 1, 'token'));
  await store.dispatch(fetchRotamintAssignees(7, 1, 'token'));
  answerFirst(crewOf(1));
  await first;
  expect(store.getState().project.rotamint_project_assignees).toEqual(crewOf(2).assignees);
});

test('after a lost response to a change, the crew is loaded again', async () => {
  const store = createStore();
  store.dispatch(setProject({ id: 7, isAssignment: true } as ProjectAnswer));
  jest.mocked(assignEmployees).mockRejectedValueOnce(new Error('Network Error'));
  jest.mocked(fetchAssignees).mockResolvedValueOnce(crewOf(3));
  // The reload starts in the `finally` block, and the error still reaches the caller.
  await expect(store.dispatch(assignRotamintEmployeesToProject(7, 1, [3], 'token'))).rejects.toThrow('Network Error');
  expect(store.getState().project.rotamint_project_assignees).toEqual(crewOf(3).assignees);
});
