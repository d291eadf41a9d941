import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useBackHandler } from './useBackHandler';
import { useGenericModal } from './useGenericModal';
import { useT } from './useT';

/** The way back out of a form: what was typed goes only after a question. */
export function useWayOut(hasChanges: boolean) {
  const t = useT();
  const navigation = useNavigation();
  const mayAsk = useIsFocused() && hasChanges;
  const { modalProps, openModal, closeModal } = useGenericModal();

  // What was typed may be sent while the question shows, and lead on.
  const closeQuestion = useEffectEvent(() => {
    if (modalProps.title === t('confirmLeaveAlert.title')) closeModal();
  });
  useEffect(() => (mayAsk ? () => closeQuestion() : undefined), [mayAsk]);

  const leave = () => {
    closeModal();
    navigation.goBack();
  };
  return () => {
    if (!hasChanges) return navigation.goBack();
    openModal({
      title: t('confirmLeaveAlert.title'),
      description: t('confirmLeaveAlert.subTitle'),
      buttons: [
        { label: t('buttons.keepEditing'), action: closeModal, textProps: { color: 'gray' } },
        { label: t('confirmLeaveAlert.confirmText'), action: leave, textProps: { color: 'main' } },
      ],
    });
  };
}

/** The same for the phone's own button. */
export function useLeaveForm(hasChanges: boolean) {
  const goBack = useWayOut(hasChanges);
  useBackHandler(goBack);
  return goBack;
}
