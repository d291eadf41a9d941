import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useList } from '../../../hooks/application/useList';
import { useStep5 } from '../../../hooks/application/useStep5';
import { useContractor } from '../../../hooks/useContractor';
import { useOnFocus } from '../../../hooks/useOnFocus';
import { deviceEvents } from '../../../utils/deviceEvents';
import { navigate } from '../../../utils/navigation';
import { LAST_STEP, stepOf } from './rows';

/** The application as it stands each time that the cleaner comes here. Once it is decided, it leads on. */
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
      // With the old record the marketplace would ask an approved cleaner to apply.
      const contractor = await handleGetContractor();
      if (!navigation.isFocused()) return;
      if (contractor) navigate({ stack: 'MarketplaceStack', screen: 'MarketplaceScreen' });
      else setIsStuck(true);
    } else if (application.application_denied) {
      // In this place: the way back from there would open it again.
      navigation.dispatch(StackActions.replace('InviteCustomerScreen', { isMarketplaceApplicationDenied: true }));
    }
  };
  const load = () => Promise.all([handleGetAll(), loadApplication()]);
  useOnFocus(load);

  // The cleaner may have gone back here while the step was being saved.
  const loadInFront = useEffectEvent(() => navigation.isFocused() && load());
  useEffect(() => deviceEvents.on('ApplicationStepSaved', () => void loadInFront()), []);

  const refresh = async () => {
    if (current && stepOf(current) === LAST_STEP) await handleGetAll();
    await loadApplication();
    await handleGetContractor();
  };

  const isDecided = current?.references_approved_by_admin === 1 || current?.application_denied;
  return { application: current, requests: list, isLoading: loading || isDecided, hasFailed: hasFailed || isStuck, load, refresh };
}
