import { useState } from 'react';
import { changeVideoBioStatus, cleanerRecord, refreshContractor, refreshVideoBio } from '../actions/contractor';
import { useAppDispatch } from '../reducers/store';
import { type ContractorAnswer, fetchIdentifyData } from '../services/contractor';
import { deleteVideoBio, type VideoBioAnswer } from '../services/videoBio';
import { logError } from '../utils/logError';
import { useAnalytics } from './useAnalytics';

/** Brings what the store knows of the signed-in cleaner up to date. Nothing here throws: after a failure the store keeps what it has. */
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

  /** Gives whether the platform has removed it. The store keeps the video until its caller takes it away. */
  const removeVideoBio = (): Promise<boolean> =>
    cleanerRecord.change(deleteVideoBio).then(
      () => true,
      (error) => {
        logError(error);
        return false;
      },
    );

  /** Tells the analytics service who this is. Nobody needs to know when it can't be told. */
  const identifyUserToSegment = async (userId: number): Promise<void> => {
    const traits = await fetchIdentifyData().catch(logError);
    if (traits) analytics.identify(String(userId), traits);
  };

  return { contractor, loading, handleGetContractor, getVideoBioStatus, updateVideoBioStatus, removeVideoBio, identifyUserToSegment };
}
