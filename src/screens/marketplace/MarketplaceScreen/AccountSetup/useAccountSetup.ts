/*
 * Passes each load through fetchRequirements, which writes the contractor to the store and keeps
 * the detailed steps in local state. Mounting, returning to the screen and two device events start
 * loads, so they can overlap, and a newest-load check decides which one may write.
 */
import { useState } from 'react';
import { cleanerRecord, setContractorProfile } from '../../../../actions/contractor';
import { useDeviceEvent } from '../../../../hooks/useDeviceEvent';
import { useMountEffect } from '../../../../hooks/useMountEffect';
import { useOnReturn } from '../../../../hooks/useOnReturn';
import { updateShouldSeeAccountSetupCongrats } from '../../../../reducers/contractor';
import { useAppDispatch } from '../../../../reducers/store';
import { fetchAccountSetup, type SetupRequirement } from '../../../../services/accountSetup';
import { isRefreshDue } from '../../../../utils/askToRefresh';
import { newestWins } from '../../../../utils/latest';
import { logError } from '../../../../utils/logError';

/** Loads the account's requirements, and reloads them when one may have been completed. */
export function useAccountSetup() {
  const dispatch = useAppDispatch();
  const [requirements, setRequirements] = useState<SetupRequirement[]>([]);
  const [state, setState] = useState<'loading' | 'failed' | 'ready'>('loading');
  // React calls newestWins once as the initializer, so the loads of one mounted hook share the
  // same tracker.
  const [startLoad] = useState(newestWins);

  /** With `isQuiet`, the steps stay usable, and a failure shows no message. */
  const fetchRequirements = async ({ isQuiet = false } = {}) => {
    // Taken before the first await, so loads are ranked by when they start, not by when they
    // answer.
    const isNewest = startLoad();
    if (!isQuiet) setState('loading');
    try {
      const { contractor, detailedRequirements } = await cleanerRecord.read(() => fetchAccountSetup({ errorHandle: !isQuiet }));
      // An overtaken load stops here, before it touches the store, and leaves the state to the
      // newer one.
      if (!isNewest()) return;
      // The congratulations appear with the offers, once the store has the updated record.
      if (contractor.finishedAccountSetup) dispatch(updateShouldSeeAccountSetupCongrats(true));
      await dispatch(setContractorProfile(contractor));
      // An empty or missing list keeps the steps already shown.
      if (detailedRequirements?.length) setRequirements(detailedRequirements);
      setState('ready');
    } catch (error) {
      logError(error);
      if (isNewest()) setState('failed');
    }
  };

  useMountEffect(() => void fetchRequirements());
  useOnReturn(() => {
    if (state !== 'loading' && !isRefreshDue) fetchRequirements({ isQuiet: true });
  });
  useDeviceEvent('ReloadRequirements', fetchRequirements);
  useDeviceEvent('CallScheduled', fetchRequirements);

  return { requirements, state, fetchRequirements };
}
