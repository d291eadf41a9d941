import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { type Ask, unsavedForms } from '../utils/unsavedForm';
import { type KeptDraft, useKeptDraft } from './useKeptDraft';
import { useLeaveQuestion } from './useLeaveQuestion';

/**
 * For every form: while it holds changes, whatever would close its screen asks first, be it the header, the phone's back button, a push
 * message or a link. What can open over it does. A form with a question of its own gives it as `askOwn`.
 * `kept` is what the device keeps of the changes, should the app end meanwhile.
 */
export function useUnsavedChangesGuard<Draft extends object>(hasChanges: boolean, kept: KeptDraft<Draft> | 'keepsNothing', askOwn?: Ask) {
  useKeptDraft(kept === 'keepsNothing' ? undefined : { ...kept, read: () => hasChanges && kept.read() });
  const { key } = useRoute();
  const navigation = useNavigation();
  const askToLeave = useLeaveQuestion();
  const closeQuestion = useRef<() => void>(undefined);

  const askWithCommonWords = (go: () => void) => {
    closeQuestion.current = askToLeave(go);
  };
  // The dialogs of a covered screen don't show.
  const ask = useEffectEvent((go: () => void) => (askOwn && navigation.isFocused() ? askOwn(go) : askWithCommonWords(go)));

  useEffect(() => {
    if (!hasChanges) return;
    const askNow: Ask = (go) => ask(go);
    const letGo = unsavedForms.hold(key, askNow);
    const stop = navigation.addListener('beforeRemove', (event) => {
      if (!unsavedForms.isAsking(key, askNow)) return;
      event.preventDefault();
      ask(() => navigation.dispatch(event.data.action));
    });
    return () => {
      letGo();
      stop();
      // What was typed may have been sent while the question showed.
      closeQuestion.current?.();
    };
  }, [hasChanges, key, navigation]);
}
