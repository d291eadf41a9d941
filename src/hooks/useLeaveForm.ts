import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { guardForm } from '../utils/unsavedForm';
import { useBackHandler } from './useBackHandler';
import { useGenericModal } from './useGenericModal';
import { useT } from './useT';

/** The way out of a form, back or to where `lead` leads: what was typed goes only after a question. */
export function useWayOut(hasChanges: boolean, lead?: () => void) {
  const t = useT();
  const navigation = useNavigation();
  const goOut = lead ?? navigation.goBack;
  const mayAsk = useIsFocused() && hasChanges;
  const { modalProps, openModal, closeModal } = useGenericModal();

  // What was typed may be sent while the question shows, and lead on.
  const closeQuestion = useEffectEvent(() => {
    if (modalProps.title === t('confirmLeaveAlert.title')) closeModal();
  });
  useEffect(() => (mayAsk ? () => closeQuestion() : undefined), [mayAsk]);

  const ask = (go: () => void) => {
    const leave = () => {
      closeModal();
      go();
    };
    openModal({
      title: t('confirmLeaveAlert.title'),
      description: t('confirmLeaveAlert.subTitle'),
      buttons: [
        { label: t('buttons.keepEditing'), action: closeModal, textProps: { color: 'gray' } },
        { label: t('confirmLeaveAlert.confirmText'), action: leave, textProps: { color: 'main' } },
      ],
    });
  };

  // What a push message or link opens in a tab closes the screens that cover the tabs. A form inside a tab stays.
  const askFromOutside = useEffectEvent((go: () => void) =>
    navigation.getState()?.routeNames.includes('MainTabNavigator') ? ask(go) : go(),
  );
  useEffect(() => (mayAsk ? guardForm((go) => askFromOutside(go)) : undefined), [mayAsk]);

  return () => (hasChanges ? ask(goOut) : goOut());
}

/** The same for the phone's own button. */
export function useLeaveForm(hasChanges: boolean) {
  const goBack = useWayOut(hasChanges);
  useBackHandler(goBack);
  return goBack;
}
