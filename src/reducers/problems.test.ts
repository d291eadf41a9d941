/*
 * Tests the paged list of problems and the state of the selected problem, which have separate
 * reducers. Both are run through stateAfter. The updateLoading action of the second is imported
 * under another name, because both export one.
 */
import type { ProblemApiModel } from '../services/problems';
import { errorWhileFetchingProblems, problems, setProblems, updateLoading, updateSelectedProblemOnList } from './problems';
import { selectedProblem, setSelectedProblem, updateLoading as updateSelectedLoading } from './selectedProblem';
import { stateAfter } from './stateAfter';

const problem = (id: number, title = '') => ({ id, title, reporter: { id: 1, has_profile_image: true } }) as ProblemApiModel;
/**
 * Leaves out canEdit, so a test can check that a page without it keeps the stored value.
 */
const page = (currentPage: number, ...ids: number[]) => ({
  propertyId: 6,
  problems: ids.map((id) => problem(id)),
  currentPage,
  lastPage: 2,
  total: 3,
});

test('a later page is added without duplicates, and the first page replaces the list', () => {
  const first = setProblems({ ...page(1, 1, 2), canEdit: true });
  // The error between the two pages must be cleared by the second. Problem 2 is on both pages and
  // must be listed once.
  const two = stateAfter(problems, first, errorWhileFetchingProblems(), setProblems(page(2, 2, 3)));
  expect(two).toMatchObject({ list: [{ id: 1 }, { id: 2 }, { id: 3 }], canEdit: true, error: false, page: 2 });
  expect(problems(two, setProblems(page(1, 4))).list).toEqual([problem(4)]);
});

test('loading a later page doesn’t hide the list', () => {
  // Page 3 isn't the first, so only loadingMoreProblems is set.
  expect(stateAfter(problems, updateLoading(true, 3))).toMatchObject({ loadingProblems: false, loadingMoreProblems: true });
});

test('an edited problem changes in the list', () => {
  const state = stateAfter(problems, setProblems(page(1, 1, 2)), updateSelectedProblemOnList(problem(2, 'Leak')));
  expect(state.list.map(({ title }) => title)).toEqual(['', 'Leak']);
});

test('selecting a problem renames its fields and continues loading', () => {
  // Loading starts before the problem is set, to show that setting it doesn't reset the flag. The
  // renaming also reaches the nested reporter.
  const state = stateAfter(selectedProblem, updateSelectedLoading(true), setSelectedProblem({ ...problem(2), is_inventory: true }));
  expect(state).toMatchObject({ id: 2, isInventory: true, reporter: { hasProfileImage: true }, loadingSelectedProblem: true });
});
