import { StackActions, useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useMountEffect } from '../../../hooks/useMountEffect';
import { updateCanOptInArdenic } from '../../../reducers/contractor';
import { updateShouldHideTabBar } from '../../../reducers/navigation';
import { useAppDispatch } from '../../../reducers/store';
import { track } from '../../../services/analytics';
import { type ArdenicAccount, type ArdenicPriceRange, fetchArdenicPriceRange, joinArdenic } from '../../../services/ardenic';
import { logError } from '../../../utils/logError';
import { openRotamint } from '../../../utils/openRotamint';
import { useRate } from './useRate';

/** The steps by the names that the analytics know. */
const steps = ['Introduction', 'Marketplace Info', 'How It Works', 'Set Your Rate', 'Opt In Successful'];

const tell = (step: number, what: 'Started' | 'Completed') => track(`Ardenic Wizard Step - ${steps[step - 1]} ${what}`);

/** Brings the cleaner into the sibling marketplace, step by step and only forward. */
export function useArdenicWizard() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const [step, setStep] = useState(1);
  const [isLoading, setIsLoading] = useState(true);
  const [averages, setAverages] = useState<ArdenicPriceRange>();
  const [account, setAccount] = useState<ArdenicAccount>();
  const rate = useRate(averages);
  // The second tap of two quick ones would find the account that the first has made, and hide its password.
  const isJoining = useRef(false);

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

  /** Gives whether the cleaner has joined; of a failure they have been told, and can try again. */
  const join = async (): Promise<boolean> => {
    if (isJoining.current || !rate.isAccepted()) return false;
    isJoining.current = true;
    setIsLoading(true);
    const hasJoined = await joinArdenic(rate.rate).then((joined) => {
      setAccount(joined);
      return true;
    }, logError);
    isJoining.current = false;
    setIsLoading(false);
    if (!hasJoined) return false;
    dispatch(updateCanOptInArdenic(false));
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
    // Back to the integrations that lie beneath, or to new ones in this place.
    navigation.dispatch(StackActions.popTo('IntegrationsScreen'));
  };

  return { step, totalSteps: steps.length, isLoading, rate, account, goOn, leave: navigation.goBack };
}
