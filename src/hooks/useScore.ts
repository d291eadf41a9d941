import { setCleanerProfile } from '../actions/profile';
import { useAppDispatch, useAppSelector } from '../reducers/store';

/** Whether the cleaner's score is known, which the home screen loads, and the way to try again. */
export function useScore() {
  const dispatch = useAppDispatch();
  const scoreStatus = useAppSelector((state) => state.cleanerProfile.scoreStatus);
  return { scoreStatus, loadScore: () => void dispatch(setCleanerProfile()) };
}
