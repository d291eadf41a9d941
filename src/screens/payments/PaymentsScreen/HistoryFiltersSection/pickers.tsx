import { BCDivider, BCText } from '@brcv/brindlecove-shared-react';
import { useState } from 'react';
import { type Control, useController } from 'react-hook-form';
import { Picker } from '../../../../components/DateTimePicker';
import { InputItemPill } from '../../../../components/InputItemPill';
import { SelectionPicker } from '../../../../components/SelectionPicker';
import { useDebounce } from '../../../../hooks/useDebounce';
import { useFetch } from '../../../../hooks/useFetch';
import { useProjectTypes } from '../../../../hooks/useProjectTypes';
import { useT } from '../../../../hooks/useT';
import { fetchProperties } from '../../../../services/payments';
import { getTimezone } from '../../../../utils/date';
import { paymentsScreenTestIds as ids } from '../../../../utils/paymentsTestIds';
import { periodOptions } from '../periods';
import type { HistoryFiltersFormValues } from './historyFilters';

type ControllerProps = { control: Control<HistoryFiltersFormValues> };

export function PropertiesFormController({ control }: ControllerProps) {
  const t = useT();
  const { field } = useController({ control, name: 'properties' });
  const [search, setSearch] = useState('');
  const query = useDebounce(search.trim(), 800);
  const { data, error, loading, mutate } = useFetch('/api/3.0/cleaner/properties', {
    params: { query },
    fetcher: () => fetchProperties(query),
  });
  return (
    <SelectionPicker
      multiple
      label={t('properties')}
      placeholder={t('properties')}
      options={(data ?? []).map(({ id, alias }) => ({ label: alias, value: id }))}
      selected={field.value}
      onChange={field.onChange}
      searchTextValue={search}
      onSearchChange={setSearch}
      isLoading={loading}
      reload={error ? () => void mutate() : undefined}
      testId={ids.PAYMENT_HISTORY_FILTER_PROPERTIES}
    />
  );
}

export function ProjectTypesFormController({ control }: ControllerProps) {
  const t = useT();
  const { field } = useController({ control, name: 'projectTypes' });
  const { projectTypes, isLoading, reload } = useProjectTypes();
  return (
    <SelectionPicker
      multiple
      label={t('projectType')}
      placeholder={t('projectType')}
      options={projectTypes.map(({ id, translated_key }) => ({ label: translated_key, value: id }))}
      selected={field.value}
      onChange={field.onChange}
      isLoading={isLoading}
      reload={reload}
      testId={ids.PAYMENT_HISTORY_FILTER_PROJECT_TYPE}
    />
  );
}

/** `onTyping` is called with text that isn't a pill yet. */
export function ProjectIdsFormController({ control, onTyping }: ControllerProps & { onTyping: (id: string) => void }) {
  const t = useT();
  const { field } = useController({ control, name: 'projectsIds' });
  return (
    <InputItemPill
      label={t('projectId')}
      placeholder={t('projectId')}
      value={field.value}
      onChange={field.onChange}
      textInputProps={{ keyboardType: 'numeric', onChangeText: onTyping }}
      testId={ids.PAYMENT_HISTORY_FILTER_PROJECT_ID}
    />
  );
}

export function TimePeriodFormController({ control }: ControllerProps) {
  const t = useT();
  const { field } = useController({ control, name: 'period' });
  return (
    <SelectionPicker
      label={t('showOnlyPaymentsFrom')}
      placeholder={t('showOnlyPaymentsFrom')}
      options={periodOptions(t)}
      selected={field.value}
      onChange={field.onChange}
      testId={ids.PAYMENT_HISTORY_FILTER_ONLY_SHOW_PAYMENTS_FROM}
    />
  );
}

export function LimitFormController({ control }: ControllerProps) {
  const t = useT();
  const { field } = useController({ control, name: 'limit' });
  const numbers = [5, 10, 30].map((value) => ({ label: t('dropdown.numberOfPaymentsShown', { count: value }), value }));
  return (
    <SelectionPicker<number | null>
      label={t('showPayments')}
      placeholder={t('showPayments')}
      options={[...numbers, { label: t('dropdown.allTime'), value: null }]}
      selected={field.value}
      onChange={field.onChange}
    />
  );
}

export function DateInputController({ control, label, name }: ControllerProps & { label: string; name: 'dateStart' | 'dateEnd' }) {
  const { field } = useController({ control, name });
  return (
    <>
      <Picker
        dateOnly
        mode="date"
        timezone={getTimezone()}
        text={<BCText textStyle="headline1">{label}</BCText>}
        datetime={field.value}
        setterMethod={field.onChange}
      />
      <BCDivider light my="0" />
    </>
  );
}
