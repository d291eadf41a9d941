import { useState } from 'react';
import { refreshContractor } from '../../../actions/contractor';
import { useHardwareAuthContext } from '../../../hooks/useHardwareAuthContext';
import { useRecordOnOpen } from '../../../hooks/useRecordOnOpen';
import { useAppSelector } from '../../../reducers/store';
import { type AccountForm, errorsOf, formOf } from './accountForm';

/** Returns the account form. Unchanged fields follow the cleaner's record, which another device may change. */
export function useAccountForm() {
  const contractor = useAppSelector((state) => state.contractor);
  const { enabled } = useHardwareAuthContext().hardwareAuthState;
  const [changes, setChanges] = useState<Partial<AccountForm>>({});
  const [hasTried, setHasTried] = useState(false);
  const readRecord = useRecordOnOpen(refreshContractor);

  const known = formOf(contractor, enabled);
  const form: AccountForm = { ...known, ...changes };
  const errors = errorsOf(form);
  const wrong = (Object.keys(errors) as (keyof AccountForm)[]).find((field) => errors[field]);

  return {
    form,
    /** The old password doesn't count, because browsers fill it in, and it is only sent with a new one. */
    hasChanges: JSON.stringify(form) !== JSON.stringify({ ...known, password: form.password }),
    change: <Field extends keyof AccountForm>(field: Field, value: AccountForm[Field]) =>
      setChanges((current) => ({ ...current, [field]: value })),
    /** Unchanged fields show no errors until the cleaner tries to save. */
    errorOf: (field: keyof AccountForm) => (hasTried || field in changes ? errors[field] : undefined),
    /** Shows all errors and returns the first invalid field. */
    check: () => {
      setHasTried(wrong !== undefined);
      return wrong;
    },
    /** Returns all values to send. Reloads the record first, because unchanged fields are sent, too. */
    complete: async (): Promise<AccountForm> => ({ ...formOf(await readRecord(), enabled), ...changes }),
    /** Resets the fields that were saved, but keeps text typed since then. */
    forgetSent: (sent: AccountForm) =>
      setChanges((current) =>
        Object.fromEntries(Object.entries(current).filter(([field, value]) => value !== sent[field as keyof AccountForm])),
      ),
  };
}

export type AccountFormState = ReturnType<typeof useAccountForm>;
