import { useHardwareAuthContext } from '../../../../hooks/useHardwareAuthContext';
import { useOnceInFront } from '../../../../hooks/useOnceInFront';
import { navigate } from '../../../../utils/navigation';

/** Opens the onboarding after each load until it's completed. */
export function useOnboardingRedirect(loaded: object | undefined | false) {
  const { onboarding } = useHardwareAuthContext().hardwareAuthState;
  useOnceInFront(onboarding && loaded, () => navigate({ stack: 'HomeStack', screen: 'OnboardingScreen' }));
}
