import { Platform } from 'react-native';
import { useAppSelector } from '../reducers/store';
import { unsavedForms } from '../utils/unsavedForm';
import { unsentMedia } from '../utils/unsentMedia';

/** Gives the way to find out whether something typed or photographed would go with a log-out. */
export function useLostByLogOut() {
  // A browser's files end with the session, but for those that the chat service has.
  const isFileLost = useAppSelector(
    ({ messages }) => Platform.OS === 'web' && messages.uploads.some(({ status }) => status !== 'uploaded'),
  );
  return () => isFileLost || unsavedForms.areAny() || unsentMedia.areLostByLogOut();
}
