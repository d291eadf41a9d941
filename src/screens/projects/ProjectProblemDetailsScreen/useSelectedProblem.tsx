import { useEffect, useEffectEvent, useState } from 'react';
import { getSelectedProblem } from '../../../actions/problems';
import { Loader } from '../../../components/Loader';
import { LoadFailed } from '../../../components/LoadFailed';
import { useScreenRecord } from '../../../components/ScreenRecord/useScreenRecord';
import { resetSelectedProblem } from '../../../reducers/selectedProblem';
import { useAppDispatch, useAppSelector } from '../../../reducers/store';
import { logError } from '../../../utils/logError';
import { setTestId } from '../../../utils/testIds';
import { projectProblemDetailsScreenTestIds as ids } from './testIds';

/** Reloads the problem for which the screen was opened. Returns a placeholder until it has loaded. */
export function useSelectedProblem(problemId: number) {
  const dispatch = useAppDispatch();
  const selected = useAppSelector((state) => state.selectedProblem);
  const [status, setStatus] = useState<'loading' | 'loaded' | 'failed'>('loading');

  const load = async () => {
    setStatus('loading');
    const problem = await dispatch(getSelectedProblem(problemId)).catch(logError);
    setStatus(problem ? 'loaded' : 'failed');
  };
  const loadFirst = useEffectEvent(load);
  useEffect(() => {
    loadFirst();
    return () => void dispatch(resetSelectedProblem());
  }, [dispatch]);

  const record = useScreenRecord({
    item: selected,
    id: selected.id,
    screenId: problemId as number | null,
    reopen: async (id) => id && dispatch(getSelectedProblem(id)),
  });

  const placeholder = {
    loading: <Loader {...setTestId(ids.ACTIVITY_INDICATOR, false)} />,
    failed: <LoadFailed reload={load} />,
    loaded: undefined,
  }[status];
  return { problem: record.item, isReady: status === 'loaded' && record.isInStore, placeholder, cover: record.cover };
}
