import { useAppSelector } from '../reducers/store';
import { hasUnsavedWork } from '../reducers/unsavedWork';
import { unsavedForms } from '../utils/unsavedForm';
import { unsentMedia } from '../utils/unsentMedia';

/** Gives the way to find out whether something typed, counted or photographed would go with the session. */
export function useLostByLogOut() {
  const isWorkLost = useAppSelector(hasUnsavedWork);
  return () => isWorkLost || unsavedForms.areAny() || unsentMedia.areLostByLogOut();
}
