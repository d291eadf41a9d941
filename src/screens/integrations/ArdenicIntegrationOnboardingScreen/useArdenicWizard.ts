import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { refreshContractorQuietly } from '../../../actions/contractor';
import { useCloseScreen } from '../../../hooks/useCloseScreen';
import { useMountEffect } from '../../../hooks/useMountEffect';
import { useSending } from '../../../hooks/useSending';
import { updateCanOptInArdenic } from '../../../reducers/contractor';
import { updateShouldHideTabBar } from '../../../reducers/navigation';
import { useAppDispatch, useAppSelector } from '../../../reducers/store';
import { track } from '../../../services/analytics';
import { type ArdenicAccount, type ArdenicPriceRange, fetchArdenicPriceRange, joinArdenic } from '../../../services/ardenic';
import { fetchContractorData } from '../../../services/contractor';
import { logError } from '../../../utils/logError';
import { navigate } from '../../../utils/navigation';
import { openRotamint } from '../../../utils/openRotamint';
import { sendOnce } from '../../../utils/sendOnce';
import { useRate } from './useRate';

/** Names of the steps in the analytics. */
const steps = ['Introduction', 'Marketplace Info', 'How It Works', 'Set Your Rate', 'Opt In Successful'];

const tell = (step: number, what: 'Started' | 'Completed') => track(`Ardenic Wizard Step - ${steps[step - 1]} ${what}`);

export function useArdenicWizard() {
  const navigation = useNavigation();
  const close = useCloseScreen();
  const dispatch = useAppDispatch();
  const id = useAppSelector((state) => state.contractor.id);
  const [step, setStep] = useState(1);
  const [isLoading, setIsLoading] = useState(true);
  const [averages, setAverages] = useState<ArdenicPriceRange>();
  const [account, setAccount] = useState<ArdenicAccount>();
  const rate = useRate(averages);
  const [isJoining, whileJoining] = useSending();

  useMountEffect(() => {
    tell(1, 'Started');
    fetchArdenicPriceRange()
      .then(setAverages, logError)
      .then(() => setIsLoading(false));
    dispatch(updateShouldHideTabBar(true));
    return () => {
      dispatch(updateShouldHideTabBar(false));
    };
  });

  /** Returns whether the cleaner has joined. If not, a message is already shown and they can try again. */
  const join = async (): Promise<boolean> => {
    if (!rate.isAccepted()) return false;
    const hasAccount = async () => !(await fetchContractorData()).canOptInArdenic;
    // Without `content`, a second attempt during the request shares its response, even with another rate. A separate request would only
    // find the new account, without its password.
    const send = () => sendOnce(`Ardenic account of ${id}`, () => joinArdenic(rate.rate), hasAccount);
    const hasJoined = await whileJoining(() =>
      send().then((joined) => {
        setAccount(joined === true ? undefined : joined);
        return true;
      }, logError),
    );
    if (!hasJoined) return false;
    dispatch(updateCanOptInArdenic(false));
    dispatch(refreshContractorQuietly());
    return true;
  };

  const goOn = async () => {
    if (step === 4 && !(await join())) return;
    tell(step, 'Completed');
    if (step < steps.length) {
      tell(step + 1, 'Started');
      return setStep(step + 1);
    }
    openRotamint();
    // Returns to the integrations, or opens them if they aren't in the stack.
    close(() => navigate('IntegrationsScreen'));
  };

  return { step, totalSteps: steps.length, isLoading: isLoading || isJoining, rate, account, goOn, leave: navigation.goBack, close };
}
