import { useRef } from 'react';
import { getProblems } from '../../../actions/problems';
import { useOnComeback } from '../../../hooks/useOnComeback';
import { useOnFocus } from '../../../hooks/useOnFocus';
import { useAppDispatch, useAppSelector } from '../../../reducers/store';
import { logError } from '../../../utils/logError';

export type ProblemsParams = {
  propertyId: number;
  /** Project for which new problems are reported. */
  projectId: number;
  /** Whether the cleaner can report problems here and edit their own. */
  canEdit: boolean;
  /** If not set, the previous screen has already loaded the first page. */
  loadProblemsOnMount?: boolean;
};

/** Loads the problems at a property page by page. Other screens may replace them in the store with those of another property. */
export function useProblems(params: ProblemsParams) {
  const { propertyId, canEdit, loadProblemsOnMount } = params;
  const dispatch = useAppDispatch();
  const problems = useAppSelector((state) => state.problems);
  const isInStore = problems.propertyId === propertyId;
  const isLoading = isInStore && (problems.loadingProblems || problems.loadingMoreProblems);
  const openedWith = useRef<ProblemsParams>(undefined);

  // Don't keep asking a failing server. After a failure, only a manual refresh or `useOnComeback` loads again.
  const hasMore = !problems.error && problems.page < problems.lastPage;

  const load = (page: number) => dispatch(getProblems(propertyId, canEdit, page)).catch(logError);

  useOnFocus(() => {
    const isOpening = openedWith.current !== params;
    openedWith.current = params;
    if (!isInStore || problems.canEdit !== canEdit || (isOpening && loadProblemsOnMount)) load(1);
  }, params);

  const reload = async () => {
    if (!isLoading) await load(1);
  };
  useOnComeback(() => {
    if (problems.error) reload();
  });

  return {
    ...problems,
    list: problems.error ? [] : problems.list,
    isLoadingFirst: !isInStore || problems.loadingProblems,
    reload,
    hasMore,
    loadMore: () => {
      if (!isLoading && hasMore) load(problems.page + 1);
    },
  };
}
