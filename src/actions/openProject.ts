import { updateLoading } from '../reducers/project';
import type { AppThunk, RootState } from '../reducers/store';

/** Runs work behind the open project's loader. */
export const whileProjectLoads =
  <Result>(work: AppThunk<Result>): AppThunk<Result> =>
  async (dispatch, getState, extra) => {
    dispatch(updateLoading(true));
    try {
      return await work(dispatch, getState, extra);
    } finally {
      dispatch(updateLoading(false));
    }
  };

/** Whether an assignment is still the open one, so that a late answer never shows on another. */
export const isOpenAssignment = ({ project }: RootState, assignmentId: number) => project.assignmentId === assignmentId;

export const isOpenProject = ({ project }: RootState, projectId: number) => project.projectId === projectId;
