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
 * The link is refused if the email address belongs to another cleaner. A new account comes with a password, unless the response was lost.
 */
export type Outcome = { isRefused: boolean; password?: string | null; mayLackPassword?: boolean };

export function useRotamintWizard() {
  const t = useT();
  const dispatch = useAppDispatch();
  const id = useAppSelector((state) => state.contractor.id);
  const [step, setStep] = useState(1);
  const [hasAccount, setHasAccount] = useState(false);
  const [isCreating, whileCreating] = useSending();
  const [outcome, setOutcome] = useState<Outcome>();
  const isCreationStarted = useRef(false);

  useMountEffect(() => {
    hasRotamintAccount().then((has) => {
      // A late response may already include the account that was just created.
      if (!isCreationStarted.current) setHasAccount(has);
    }, logError);
  });

  const createAccount = async () => {
    isCreationStarted.current = true;
    try {
      const isLinked = async () => (await fetchRotamintLink()) !== null;
      // A second attempt during the request shares its response. A separate one would only find the new account, without its password.
      const account = await sendOnce(`Rotamint link of ${id}`, createRotamintLink, isLinked);
      // Show the password without waiting for the cleaner's record, because it is available only now.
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
