import { useRef, useState } from 'react';
import { refreshContractor } from '../../../actions/contractor';
import { useMountEffect } from '../../../hooks/useMountEffect';
import { useSnackbarContext } from '../../../hooks/useSnackbarContext';
import { useT } from '../../../hooks/useT';
import { useAppDispatch } from '../../../reducers/store';
import { createRotamintLink, hasRotamintAccount } from '../../../services/integrations';
import { logError } from '../../../utils/logError';

/** How the link ended: refused, since the address belongs to another cleaner; or done, with a password for a new account. */
export type Outcome = { isRefused: boolean; password?: string | null };

/** Links the cleaner to the scheduling app, in four steps. */
export function useRotamintWizard() {
  const t = useT();
  const dispatch = useAppDispatch();
  const { openSnackbar } = useSnackbarContext();
  const [step, setStep] = useState(1);
  const [hasAccount, setHasAccount] = useState(false);
  const [isCreating, setIsCreating] = useState(false);
  const [outcome, setOutcome] = useState<Outcome>();
  const isAskedFor = useRef(false);
  // The second tap of two quick ones would find the account that the first has made, and hide its password.
  const isUnderWay = useRef(false);

  useMountEffect(() => {
    hasRotamintAccount().then((has) => {
      // By then the account may be the one that was just made.
      if (!isAskedFor.current) setHasAccount(has);
    }, logError);
  });

  const create = async () => {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    isAskedFor.current = true;
    setIsCreating(true);
    try {
      const account = await createRotamintLink();
      // The password shows only now: it doesn't wait for the cleaner's record.
      setOutcome({ isRefused: account === null, password: account?.password });
      setStep(4);
      dispatch(refreshContractor());
    } catch (error) {
      logError(error);
      openSnackbar({ message: t('rotamint.unexpectedErrorIntegrating') });
    }
    isUnderWay.current = false;
    setIsCreating(false);
  };

  return { step, goOn: () => setStep(step + 1), hasAccount, isCreating, create, outcome };
}
