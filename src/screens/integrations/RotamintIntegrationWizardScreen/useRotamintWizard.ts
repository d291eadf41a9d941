import { useRef, useState } from 'react';
import { refreshContractorQuietly } from '../../../actions/contractor';
import { useMountEffect } from '../../../hooks/useMountEffect';
import { useSending } from '../../../hooks/useSending';
import { useT } from '../../../hooks/useT';
import { updateIsRotamintIntegrated } from '../../../reducers/contractor';
import { useAppDispatch, useAppSelector } from '../../../reducers/store';
import { createRotamintLink, fetchRotamintLink, hasRotamintAccount } from '../../../services/integrations';
import { logError } from '../../../utils/logError';
import { sendOnce } from '../../../utils/sendOnce';
import { showSnackbar } from '../../../utils/snackbar';

/**
 * How the link ended: refused, since the address belongs to another cleaner; or done, with a password for a new account,
 * unless it got lost with the answer.
 */
export type Outcome = { isRefused: boolean; password?: string | null; mayLackPassword?: boolean };

/** Links the cleaner to the scheduling app, in four steps. */
export function useRotamintWizard() {
  const t = useT();
  const dispatch = useAppDispatch();
  const id = useAppSelector((state) => state.contractor.id);
  const [step, setStep] = useState(1);
  const [hasAccount, setHasAccount] = useState(false);
  const [isCreating, whileCreating] = useSending();
  const [outcome, setOutcome] = useState<Outcome>();
  const isAskedFor = useRef(false);

  useMountEffect(() => {
    hasRotamintAccount().then((has) => {
      // By then the account may be the one that was just made.
      if (!isAskedFor.current) setHasAccount(has);
    }, logError);
  });

  const createAccount = async () => {
    isAskedFor.current = true;
    try {
      const isLinked = async () => (await fetchRotamintLink()) !== null;
      // Another try would find the account that the first has made, and hide its password: they share one answer.
      const account = await sendOnce(`Rotamint link of ${id}`, createRotamintLink, isLinked);
      // The password shows only now: it doesn't wait for the cleaner's record.
      setOutcome(account === true ? { isRefused: false, mayLackPassword: true } : { isRefused: !account, password: account?.password });
      setStep(4);
      if (account) dispatch(updateIsRotamintIntegrated(true));
      dispatch(refreshContractorQuietly());
    } catch (error) {
      logError(error);
      showSnackbar({ message: t('rotamint.unexpectedErrorIntegrating') });
    }
  };

  return { step, goOn: () => setStep(step + 1), hasAccount, isCreating, create: () => whileCreating(createAccount), outcome };
}
