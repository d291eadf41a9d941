import { errorWhileFetchingProblems, setProblems, updateLoading, updateSelectedProblemOnList } from '../reducers/problems';
import { setSelectedProblem, updateLoading as updateLoadingProblem } from '../reducers/selectedProblem';
import type { AppThunk } from '../reducers/store';
import { changeProblem, fetchProblem, fetchProblems, type ProblemApiModel, type ProblemDraft, reportProblem } from '../services/problems';
import { newestWins, upToDate } from '../utils/latest';
import { sendOnce } from '../utils/sendOnce';

const problems = upToDate();
const startList = newestWins();
let isCurrentList = startList();

/** Loads a page of a property's open problems. The first page restarts the list; stale responses for another list are dropped. */
export const getProblems =
  (propertyId: number, canEdit?: boolean, page = 1): AppThunk =>
  async (dispatch, getState) => {
    if (page === 1) isCurrentList = startList();
    const isCurrent = isCurrentList;
    if (getState().problems.propertyId !== propertyId)
      dispatch(setProblems({ propertyId, canEdit, problems: [], currentPage: 1, lastPage: 1, total: 0 }));
    dispatch(updateLoading(true, page));
    try {
      const { data, current_page, last_page, total } = await problems.read(() => fetchProblems(propertyId, 'unresolved,assigned', page));
      if (isCurrent())
        dispatch(setProblems({ propertyId, canEdit, problems: data, currentPage: current_page, lastPage: last_page, total }));
    } catch (error) {
      if (isCurrent()) dispatch(errorWhileFetchingProblems());
      throw error;
    } finally {
      // The first page has its own flag, which a newer load may be using.
      if (isCurrent() || page > 1) dispatch(updateLoading(false, page));
    }
  };

/** Reloads a property's problems after a change, if their list is in the store. */
export const reloadProblems =
  (propertyId: number): AppThunk =>
  async (dispatch, getState) => {
    if (getState().problems.propertyId === propertyId) await dispatch(getProblems(propertyId));
  };

const startRequest = newestWins();

/** Selects the problem in the response, unless another one was requested since. */
const select =
  (request: () => Promise<ProblemApiModel>): AppThunk<ProblemApiModel> =>
  async (dispatch) => {
    const isNewest = startRequest();
    dispatch(updateLoadingProblem(true));
    try {
      const problem = await request();
      if (isNewest()) dispatch(setSelectedProblem(problem));
      return problem;
    } finally {
      if (isNewest()) dispatch(updateLoadingProblem(false));
    }
  };

export const getSelectedProblem = (id: number) => select(() => problems.read(() => fetchProblem(id)));

/** Reports a problem of a property, without duplicates. */
export const createProblem =
  (propertyId: number, draft: ProblemDraft): AppThunk<ProblemApiModel> =>
  (dispatch, getState) => {
    const { id } = getState().contractor;
    const findReport = async () => {
      const { data } = await fetchProblems(propertyId, 'unresolved,assigned', 1);
      return data.find((problem) => problem.reporter?.id === id && isReportOf(problem, draft));
    };
    const report = () => sendOnce(`problem of ${draft.project?.id}`, () => reportProblem(draft), findReport, draft);
    return dispatch(select(() => problems.change(report)));
  };

/** Whether the server has saved the draft, with its new photos and without the removed ones. */
function isReportOf({ title, description, project, tags }: ProblemApiModel, draft: ProblemDraft) {
  const photos = tags ?? [];
  const added = photos.filter(({ value }) => !draft.tags.some((known) => known.value === value));
  return (
    title.trim() === draft.title.trim() &&
    (description ?? '').trim() === draft.description.trim() &&
    project?.id === draft.project?.id &&
    added.length === draft.images.length &&
    photos.length === added.length + draft.tags.filter(({ deleted }) => !deleted).length
  );
}

/** Changes a problem, without uploading new photos twice. */
export const updateProblem =
  (id: number, draft: ProblemDraft): AppThunk =>
  async (dispatch) => {
    const findChange = async () => {
      const problem = await fetchProblem(id);
      return isReportOf(problem, draft) && problem;
    };
    const change = () => sendOnce(`change of problem ${id}`, () => changeProblem(id, draft), findChange, draft);
    const problem = await dispatch(select(() => problems.change(change)));
    dispatch(updateSelectedProblemOnList(problem));
  };
