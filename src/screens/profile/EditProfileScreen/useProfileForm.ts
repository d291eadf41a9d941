import { useEffect, useEffectEvent, useRef } from 'react';
import { useForm } from 'react-hook-form';
import { useAppSelector } from '../../../reducers/store';
import { isSame } from '../../../utils/changes';
import { follow } from './follow';
import { checkValues, type EditorValues, startValues } from './values';

/**
 * The profile as it will be: what the cleaner changes over what is known, which another device may change meanwhile.
 * While the form is being sent it follows nothing: the store may have a part of the answer.
 */
export function useProfileForm(isSending: boolean) {
  const contractor = useAppSelector((state) => state.contractor);
  const known = startValues(contractor);
  const form = useForm({ mode: 'onChange', defaultValues: known, resolver: checkValues(contractor.isMarketplaceCleaner) });
  const start = useRef(known);

  /** What was typed since the last start stays, and counts as a change only where it differs from the new one. */
  const startFrom = (values: EditorValues) => {
    if (isSame(values, start.current)) return;
    const typed = form.getValues();
    const next = follow(typed, start.current, values);
    start.current = values;
    form.reset(values, { keepValues: true, keepErrors: true });
    for (const name of Object.keys(next) as (keyof EditorValues)[])
      if (!isSame(next[name], typed[name])) form.setValue(name, next[name], { shouldDirty: true });
  };

  const followKnown = useEffectEvent(() => startFrom(known));
  const content = JSON.stringify(known);
  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever other values are known
  useEffect(() => {
    if (!isSending) followKnown();
  }, [isSending, content]);

  return { form, known, startFrom };
}
