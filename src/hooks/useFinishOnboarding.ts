import { navigate } from '../utils/navigation';
import { useHardwareAuthContext } from './useHardwareAuthContext';

/** Ends the onboarding on the home screen: nothing of it stays open there. */
export function useFinishOnboarding() {
  const { mergeHardwareAuthState } = useHardwareAuthContext();
  return () => {
    mergeHardwareAuthState({ onboarding: null });
    navigate({ stack: 'HomeStack', screen: 'HomeScreen' });
  };
}
