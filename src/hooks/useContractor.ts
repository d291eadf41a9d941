import { useState } from 'react';
import { changeVideoBioStatus, cleanerRecord, refreshContractor, refreshVideoBio } from '../actions/contractor';
import { useAppDispatch } from '../reducers/store';
import { type ContractorAnswer, fetchIdentifyData } from '../services/contractor';
import { deleteVideoBio, type VideoBioAnswer } from '../services/videoBio';
import { logError } from '../utils/logError';
import { useAnalytics } from './useAnalytics';

/** Loads and changes the cleaner's data in the store. These functions never reject: after a failure, the store stays as it is. */
export function useContractor() {
  const dispatch = useAppDispatch();
  const analytics = useAnalytics();
  const [contractor, setContractor] = useState<ContractorAnswer | null>();
  const [loading, setLoading] = useState(false);

  const handleGetContractor = async (): Promise<ContractorAnswer | null> => {
    setLoading(true);
    const loaded = await dispatch(refreshContractor());
    setContractor(loaded);
    setLoading(false);
    return loaded;
  };

  const getVideoBioStatus = async (): Promise<VideoBioAnswer | null> => {
    setLoading(true);
    const bio = await dispatch(refreshVideoBio());
    setLoading(false);
    return bio;
  };

  const updateVideoBioStatus = (status: string): Promise<void> => dispatch(changeVideoBioStatus(status));

  /** Returns whether the server has deleted the video. The caller has to remove it from the store. */
  const removeVideoBio = (): Promise<boolean> =>
    cleanerRecord.change(deleteVideoBio).then(
      () => true,
      (error) => {
        logError(error);
        return false;
      },
    );

  /** Sends the cleaner's data to the analytics service. `loading` is the data, if its request is already in flight. */
  const identifyUserToSegment = async (userId: number, loading = fetchIdentifyData().catch(logError)): Promise<void> => {
    const traits = await loading;
    if (traits) analytics.identify(String(userId), traits);
  };

  return { contractor, loading, handleGetContractor, getVideoBioStatus, updateVideoBioStatus, removeVideoBio, identifyUserToSegment };
}
