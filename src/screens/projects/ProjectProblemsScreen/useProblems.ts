import { useRef } from 'react';
import { getProblems } from '../../../actions/problems';
import { useOnComeback } from '../../../hooks/useOnComeback';
import { useOnFocus } from '../../../hooks/useOnFocus';
import { useAppDispatch, useAppSelector } from '../../../reducers/store';
import { logError } from '../../../utils/logError';

export type ProblemsParams = {
  propertyId: number;
  /** Where a new problem is reported. */
  projectId: number;
  /** Whether the cleaner may report problems here, and change their own. */
  canEdit: boolean;
  /** Without it the screen before has loaded the first page already. */
  loadProblemsOnMount?: boolean;
};

/** The property's problems, page after page. Other screens fill the same place in the store with those of theirs. */
export function useProblems(params: ProblemsParams) {
  const { propertyId, canEdit, loadProblemsOnMount } = params;
  const dispatch = useAppDispatch();
  const problems = useAppSelector((state) => state.problems);
  const isInStore = problems.propertyId === propertyId;
  const isLoading = isInStore && (problems.loadingProblems || problems.loadingMoreProblems);
  const openedWith = useRef<ProblemsParams>(undefined);

  // A failing server isn't asked again and again: after a failure only a pull or a comeback loads.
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
