import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { type Ask, unsavedForms } from '../utils/unsavedForm';
import { type KeptDraft, useKeptDraft } from './useKeptDraft';
import { useLeaveQuestion } from './useLeaveQuestion';

/**
 * Protects a form with unsaved changes: the header, the back button, a push message or a link has to ask before it closes the screen. Other
 * screens may open above it. `kept` describes the draft on the device, in case the app ends. `askOwn` asks another question than the
 * standard one, and returns a function that closes it.
 */
export function useUnsavedChangesGuard<Draft extends object>(
  hasChanges: boolean,
  kept: KeptDraft<Draft> | 'keepsNothing',
  askOwn?: (go: () => void) => () => void,
) {
  useKeptDraft(kept === 'keepsNothing' ? undefined : { ...kept, read: () => hasChanges && kept.read() });
  const { key } = useRoute();
  const navigation = useNavigation();
  const askToLeave = useLeaveQuestion();
  const closeQuestion = useRef<() => void>(undefined);

  const ask = useEffectEvent((go: () => void) => {
    // A covered screen can't show its own dialogs.
    closeQuestion.current = askOwn && navigation.isFocused() ? askOwn(go) : askToLeave(go);
  });

  useEffect(() => {
    if (!hasChanges) return;
    const askNow: Ask = (go) => ask(go);
    const unregister = unsavedForms.hold(key, askNow);
    const stop = navigation.addListener('beforeRemove', (event) => {
      if (!unsavedForms.isAsking(key, askNow)) return;
      event.preventDefault();
      ask(() => navigation.dispatch(event.data.action));
    });
    return () => {
      unregister();
      stop();
      // The form may have been submitted while the question was open.
      closeQuestion.current?.();
    };
  }, [hasChanges, key, navigation]);
}
