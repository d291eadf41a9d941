import { updateLoading } from '../reducers/project';
import type { AppThunk, RootState } from '../reducers/store';

/** Shows the open project as loading while `work` runs. */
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

/** Whether this assignment is still the open one. If not, a late response must not be shown. */
export const isOpenAssignment = ({ project }: RootState, assignmentId: number) => project.assignmentId === assignmentId;

export const isOpenProject = ({ project }: RootState, projectId: number) => project.projectId === projectId;
