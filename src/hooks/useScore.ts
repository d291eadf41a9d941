import { setCleanerProfile } from '../actions/profile';
import { useAppDispatch, useAppSelector } from '../reducers/store';

/** Returns the loading status of the cleaner's score, and a function that retries. The home screen loads the score. */
export function useScore() {
  const dispatch = useAppDispatch();
  const scoreStatus = useAppSelector((state) => state.cleanerProfile.scoreStatus);
  return { scoreStatus, loadScore: () => void dispatch(setCleanerProfile()) };
}
