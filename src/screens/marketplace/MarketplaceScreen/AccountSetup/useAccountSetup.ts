import { useState } from 'react';
import { cleanerRecord, setContractorProfile } from '../../../../actions/contractor';
import { useDeviceEvent } from '../../../../hooks/useDeviceEvent';
import { useMountEffect } from '../../../../hooks/useMountEffect';
import { updateShouldSeeAccountSetupCongrats } from '../../../../reducers/contractor';
import { useAppDispatch } from '../../../../reducers/store';
import { fetchAccountSetup, type SetupRequirement } from '../../../../services/accountSetup';
import { newestWins } from '../../../../utils/latest';
import { logError } from '../../../../utils/logError';

/** Loads the account's requirements, and reloads them when one may have been completed. */
export function useAccountSetup() {
  const dispatch = useAppDispatch();
  const [requirements, setRequirements] = useState<SetupRequirement[]>([]);
  const [state, setState] = useState<'loading' | 'failed' | 'ready'>('loading');
  const [startLoad] = useState(newestWins);

  const fetchRequirements = async () => {
    const isNewest = startLoad();
    setState('loading');
    try {
      const { contractor, detailedRequirements } = await cleanerRecord.read(fetchAccountSetup);
      if (!isNewest()) return;
      // The congratulations appear with the offers, once the store has the updated record.
      if (contractor.finishedAccountSetup) dispatch(updateShouldSeeAccountSetupCongrats(true));
      await dispatch(setContractorProfile(contractor));
      if (detailedRequirements?.length) setRequirements(detailedRequirements);
      setState('ready');
    } catch (error) {
      logError(error);
      if (isNewest()) setState('failed');
    }
  };

  useMountEffect(() => void fetchRequirements());
  useDeviceEvent('ReloadRequirements', fetchRequirements);
  useDeviceEvent('CallScheduled', fetchRequirements);

  return { requirements, state, fetchRequirements };
}
