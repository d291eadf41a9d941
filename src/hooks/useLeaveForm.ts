import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { type Ask, unsavedForms } from '../utils/unsavedForm';
import { useGenericModal } from './useGenericModal';
import { useT } from './useT';

/**
 * For every form: while it holds changes, whatever would close its screen asks first, be it the header, the phone's back button, a push
 * message or a link. What can open over it does. A form with a question of its own gives it as `askOwn`.
 */
export function useLeaveForm(hasChanges: boolean, askOwn?: Ask) {
  const t = useT();
  const { key } = useRoute();
  const navigation = useNavigation();
  const { openModal, closeModal } = useGenericModal();
  const closeQuestion = useRef<() => void>(undefined);

  const askWithCommonWords = (go: () => void) => {
    const leave = () => {
      closeModal();
      go();
    };
    closeQuestion.current = openModal({
      title: t('confirmLeaveAlert.title'),
      description: t('confirmLeaveAlert.subTitle'),
      buttons: [
        { label: t('buttons.keepEditing'), action: closeModal, textProps: { color: 'gray' } },
        { label: t('confirmLeaveAlert.confirmText'), action: leave, textProps: { color: 'main' } },
      ],
    });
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
