import { useEffect, useEffectEvent, useState } from 'react';
import { useDeviceEvent } from '../../../hooks/useDeviceEvent';
import { useGenericModal } from '../../../hooks/useGenericModal';
import { useSending } from '../../../hooks/useSending';
import { useT } from '../../../hooks/useT';
import { yesOrNo } from '../../../reducers/serverFields';
import { track } from '../../../services/analytics';
import { fetchInstantPayoutsData, saveInstantPayouts } from '../../../services/payoutAccount';
import { deviceEvents } from '../../../utils/deviceEvents';
import { newestWins, upToDate } from '../../../utils/latest';
import { logError } from '../../../utils/logError';
import { isRefusal } from '../../../utils/requestError';
import { showSnackbar } from '../../../utils/snackbar';

export type InstantPayoutsSettingsParams = {
  isEnabled?: boolean;
  defaultPayoutAccountInstantEligible?: boolean;
  shouldReloadData?: boolean;
  /** Set for links, whose other parameters are ignored, because anybody can write them. */
  deeplink?: boolean;
};

const payoutRecord = upToDate();

type Choice = { isActive: boolean; disabled: boolean };

/** Loads and saves the payout method. Only a value from the server is shown as selected, because one method costs a fee. */
export function useInstantPayoutsSettings(params?: InstantPayoutsSettingsParams) {
  const t = useT();
  const { openModal, closeModal } = useGenericModal();
  const [choice, setChoice] = useState<Choice | 'loading' | 'failed'>(() => knownChoice(params) ?? 'loading');

  const [startLoad] = useState(newestWins);

  const load = async (): Promise<void> => {
    const isNewest = startLoad();
    setChoice('loading');
    const data = await payoutRecord.read(fetchInstantPayoutsData).catch(logError);
    if (isNewest()) setChoice(data ? choiceOf(data.hasInstantPayoutsEnabled, data.defaultPayoutAccountInstantEligible) : 'failed');
  };
  // The screen may be opened again with newer parameters.
  const begin = useEffectEvent((given?: InstantPayoutsSettingsParams) => {
    const known = knownChoice(given);
    if (!known) return void load();
    startLoad();
    setChoice(known);
  });
  useEffect(() => begin(params), [params]);

  const [isSaving, whileSaving] = useSending();

  // A save from an earlier visit may end only now.
  useDeviceEvent('ReloadPayoutData', () => whileSaving(load));

  const change = (isActive: boolean) => whileSaving(() => store(isActive));

  const store = async (isActive: boolean): Promise<void> => {
    try {
      await payoutRecord.change(() => saveInstantPayouts(isActive));
    } catch (error) {
      logError(error);
      if (isRefusal(error)) return;
      // The response was lost, so the server may have saved the change.
      await load();
      return deviceEvents.emit('ReloadPayoutData');
    }
    setChoice((now) => (typeof now === 'object' ? { ...now, isActive } : now));
    deviceEvents.emit('ReloadPayoutData');
    track(`Radio-box Click - ${isActive ? 'Instant' : 'Standard'} payouts`);
    showSnackbar({ type: 'success', message: t(`successMessages.${isActive ? 'instant' : 'standard'}PayoutsEnabled`) });
  };

  const askForConfirmationStandardPayout = () => {
    const getToken = (key: string) => t(`instantPayoutsPage.confirmationDialog.${key}`);
    const confirm = () => {
      closeModal();
      change(false);
    };
    openModal({
      title: getToken('title'),
      description: getToken('body'),
      close: closeModal,
      vertical: true,
      buttons: [
        { label: getToken('cta'), textProps: { color: 'main' }, action: confirm },
        { label: t('cancel'), textProps: { color: 'gray' }, action: closeModal },
      ],
    });
  };

  return { choice, isSaving, load, chooseInstant: () => change(true), chooseStandard: askForConfirmationStandardPayout };
}

const choiceOf = (isActive: boolean, isEligible?: boolean): Choice => ({ isActive: yesOrNo(isActive), disabled: isEligible === false });

const knownChoice = ({ isEnabled, defaultPayoutAccountInstantEligible, shouldReloadData, deeplink }: InstantPayoutsSettingsParams = {}) =>
  isEnabled === undefined || shouldReloadData || deeplink ? undefined : choiceOf(isEnabled, defaultPayoutAccountInstantEligible);
