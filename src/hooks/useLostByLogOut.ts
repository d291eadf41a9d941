import { Platform } from 'react-native';
import { useAppSelector } from '../reducers/store';
import { unsavedForms } from '../utils/unsavedForm';
import { unsentMedia } from '../utils/unsentMedia';

/** Returns a function that checks whether a log-out would lose typed text, photos or videos. */
export function useLostByLogOut() {
  // In a browser, files are lost at the log-out unless the chat service already has them.
  const isFileLost = useAppSelector(
    ({ messages }) => Platform.OS === 'web' && messages.uploads.some(({ status }) => status !== 'uploaded'),
  );
  return () => isFileLost || unsavedForms.areAny() || unsentMedia.areLostByLogOut();
}
