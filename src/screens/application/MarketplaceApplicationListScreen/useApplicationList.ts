import { StackActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { refreshContractor } from '../../../actions/contractor';
import { useList } from '../../../hooks/application/useList';
import { useDeviceEvent } from '../../../hooks/useDeviceEvent';
import { useLoaded } from '../../../hooks/useLoaded';
import { useOnComeback } from '../../../hooks/useOnComeback';
import { useOnFocus } from '../../../hooks/useOnFocus';
import { useAppDispatch } from '../../../reducers/store';
import { fetchReferenceRequests } from '../../../services/application';
import { navigate } from '../../../utils/navigation';
import { LAST_STEP, stepOf } from './rows';

/** Reloads the application whenever the cleaner returns to the screen. If it was approved or denied, opens the next screen. */
export function useApplicationList() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { current, loading, hasFailed, handleGetCurrent } = useList();
  const requests = useLoaded(fetchReferenceRequests);
  const [isStuck, setIsStuck] = useState(false);

  const loadApplication = async ({ isQuiet = false } = {}) => {
    setIsStuck(false);
    const application = await handleGetCurrent({ isQuiet });
    if (!application || !navigation.isFocused()) return;
    if (application.references_approved_by_admin === 1) {
      // Reload the cleaner's record first, or the marketplace would ask an approved cleaner to apply.
      const contractor = await dispatch(refreshContractor({ errorHandle: !isQuiet }));
      if (!navigation.isFocused()) return;
      if (contractor) navigate({ stack: 'MarketplaceStack', screen: 'MarketplaceScreen' });
      else setIsStuck(true);
    } else if (application.application_denied) {
      // Replace this screen, because going back to it would open the next one again.
      navigation.dispatch(StackActions.replace('InviteCustomerScreen', { isMarketplaceApplicationDenied: true }));
    }
  };
  const load = () => Promise.all([requests.load(), loadApplication()]);
  useOnFocus(load);
  useOnComeback(() => {
    if (!loading) Promise.all([requests.loadQuietly(), loadApplication({ isQuiet: true })]);
  });

  // The cleaner may have gone back to this screen while the step was being saved.
  useDeviceEvent('ApplicationStepSaved', () => {
    if (navigation.isFocused()) load();
  });

  const refresh = async () => {
    if (current && stepOf(current) === LAST_STEP) await requests.load();
    await loadApplication();
    await dispatch(refreshContractor());
  };

  const isDecided = current?.references_approved_by_admin === 1 || current?.application_denied;
  return {
    application: isDecided ? undefined : current,
    requests: requests.value,
    isLoading: loading,
    hasFailed: hasFailed || isStuck,
    load,
    refresh,
  };
}
