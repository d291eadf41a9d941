import { useState } from 'react';
import { refreshContractor } from '../../../actions/contractor';
import { useHardwareAuthContext } from '../../../hooks/useHardwareAuthContext';
import { useRecordOnOpen } from '../../../hooks/useRecordOnOpen';
import { useAppSelector } from '../../../reducers/store';
import { type AccountForm, errorsOf, formOf } from './accountForm';

/** The account as it will be: what the cleaner has changed over what is known, which may change meanwhile. */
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
    hasChanges: JSON.stringify(form) !== JSON.stringify(known),
    change: <Field extends keyof AccountForm>(field: Field, value: AccountForm[Field]) =>
      setChanges((current) => ({ ...current, [field]: value })),
    /** Until the first try a field that nobody has touched is not held against the cleaner. */
    errorOf: (field: keyof AccountForm) => (hasTried || field in changes ? errors[field] : undefined),
    /** Shows all errors, and gives the first field that has one. */
    check: () => {
      setHasTried(wrong !== undefined);
      return wrong;
    },
    /** All that is to be sent: what nobody has touched as it is by now. */
    complete: async (): Promise<AccountForm> => ({ ...formOf(await readRecord(), enabled), ...changes }),
    /** What was sent is known now; what was typed meanwhile stays. */
    forgetSent: (sent: AccountForm) =>
      setChanges((current) =>
        Object.fromEntries(Object.entries(current).filter(([field, value]) => value !== sent[field as keyof AccountForm])),
      ),
  };
}

export type AccountFormState = ReturnType<typeof useAccountForm>;
