import { navigate } from '../utils/navigation';
import { useHardwareAuthContext } from './useHardwareAuthContext';

/** Returns a function that ends the onboarding, closes its screens and shows the home screen. */
export function useFinishOnboarding() {
  const { mergeHardwareAuthState } = useHardwareAuthContext();
  return () => {
    mergeHardwareAuthState({ onboarding: null });
    navigate({ stack: 'HomeStack', screen: 'HomeScreen' });
  };
}
