/*
 * Checks when route parameters count as the project in the store, which is offer 7 of project 5 in
 * each case.
 */
import { setProject } from '../../../reducers/project';
import { createStore } from '../../../reducers/store';
import type { ProjectAnswer } from '../../../services/projects';
import { isRouteProject, type ProjectDetailsParams } from './routeProject';

const store = createStore();
store.dispatch(setProject({ id: 7, isAssignment: false, projectId: 5 } as ProjectAnswer));

// Project id 5 matches just with `fromDeepLink`; otherwise item id 9 decides against it. A missing
// `isAssignment` counts as false, like the string 'false'.
test.each<[ProjectDetailsParams, boolean]>([
  [{ itemId: 7, isAssignment: false }, true],
  [{ itemId: '7', isAssignment: 'false', fromDeepLink: true }, true],
  [{ itemId: 7, projectId: 9 }, true],
  [{ itemId: 7, isAssignment: true }, false],
  [{ itemId: 9, projectId: 5 }, false],
  [{ itemId: 9, projectId: '5', fromDeepLink: true }, true],
  [{ itemId: 7, projectId: '9', fromDeepLink: true }, false],
  [{}, false],
])('%j matches the open offer: %s', (params, expected) => {
  expect(isRouteProject(params, store.getState().project)).toBe(expected);
});
