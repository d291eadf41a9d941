import { StackActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useList } from '../../../hooks/application/useList';
import { useStep5 } from '../../../hooks/application/useStep5';
import { useContractor } from '../../../hooks/useContractor';
import { useDeviceEvent } from '../../../hooks/useDeviceEvent';
import { useOnFocus } from '../../../hooks/useOnFocus';
import { navigate } from '../../../utils/navigation';
import { LAST_STEP, stepOf } from './rows';

/** Reloads the application whenever the screen is focused. If it was approved or denied, opens the next screen. */
export function useApplicationList() {
  const navigation = useNavigation();
  const { current, loading, hasFailed, handleGetCurrent } = useList();
  const { list, handleGetAll } = useStep5();
  const { handleGetContractor } = useContractor();
  const [isStuck, setIsStuck] = useState(false);

  const loadApplication = async () => {
    setIsStuck(false);
    const application = await handleGetCurrent();
    if (!application || !navigation.isFocused()) return;
    if (application.references_approved_by_admin === 1) {
      // Reload the cleaner's record first, or the marketplace would ask an approved cleaner to apply.
      const contractor = await handleGetContractor();
      if (!navigation.isFocused()) return;
      if (contractor) navigate({ stack: 'MarketplaceStack', screen: 'MarketplaceScreen' });
      else setIsStuck(true);
    } else if (application.application_denied) {
      // Replace this screen, because going back to it would open the next one again.
      navigation.dispatch(StackActions.replace('InviteCustomerScreen', { isMarketplaceApplicationDenied: true }));
    }
  };
  const load = () => Promise.all([handleGetAll(), loadApplication()]);
  useOnFocus(load);

  // The cleaner may have gone back to this screen while the step was being saved.
  useDeviceEvent('ApplicationStepSaved', () => {
    if (navigation.isFocused()) load();
  });

  const refresh = async () => {
    if (current && stepOf(current) === LAST_STEP) await handleGetAll();
    await loadApplication();
    await handleGetContractor();
  };

  const isDecided = current?.references_approved_by_admin === 1 || current?.application_denied;
  return {
    application: isDecided ? undefined : current,
    requests: list,
    isLoading: loading,
    hasFailed: hasFailed || isStuck,
    load,
    refresh,
  };
}
