import { useEffect, useEffectEvent, useRef } from 'react';
import { useForm } from 'react-hook-form';
import { useAppSelector } from '../../../reducers/store';
import { isSame } from '../../../utils/changes';
import { follow } from './follow';
import { checkValues, type EditorValues, startValues } from './values';

/**
 * Returns the form of the profile. Unchanged fields follow the cleaner's record, which another device may change. This pauses while the
 * form is being sent, because the store may contain only a part of the response.
 */
export function useProfileForm(isSending: boolean) {
  const contractor = useAppSelector((state) => state.contractor);
  const known = startValues(contractor);
  const form = useForm({ mode: 'onChange', defaultValues: known, resolver: checkValues(contractor.isMarketplaceCleaner) });
  const start = useRef(known);

  /** Sets new initial values. Typed text stays, and only counts as a change where it differs from them. */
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
  // biome-ignore lint/correctness/useExhaustiveDependencies: `content` stands for `known`, which is a new object in each render
  useEffect(() => {
    if (!isSending) followKnown();
  }, [isSending, content]);

  return { form, known, startFrom };
}
