import { BCDivider } from '@brcv/brindlecove-shared-react';
import { Fragment } from 'react';
import { type Control, useController } from 'react-hook-form';
import { CheckBox } from '../../../../components/CheckBox';
import { useT } from '../../../../hooks/useT';
import type { Option } from '../../../../utils/option';
import { paymentsScreenTestIds } from '../../../../utils/paymentsTestIds';
import { capitalize } from '../../../../utils/wording';
import type { HistoryFiltersFormValues, LogsStatus } from './historyFilters';

const labels: Record<LogsStatus, string> = {
  all: 'allOption',
  pending: 'paymentScreen.pending',
  succeeded: 'paymentScreen.succeeded',
  voided: 'paymentScreen.voided',
};

export function LogsStatusesFormController({ control }: { control: Control<HistoryFiltersFormValues> }) {
  const t = useT();
  const { field } = useController({ control, name: 'logsStatuses' });
  const options = Object.entries(labels).map(([value, label]) => ({ label: capitalize(t(label)), value: value as LogsStatus }));
  return options.map((option, index) => (
    <Fragment key={option.value}>
      {index > 0 && <BCDivider light my="0" />}
      <CheckBox
        label={option.label}
        checked={field.value.some(({ value }) => value === option.value)}
        onChange={() => field.onChange(toggled(field.value, option, options))}
        testId={`${paymentsScreenTestIds.PAYMENT_HISTORY_FILTER_STATUS}-${option.value}`}
      />
    </Fragment>
  ));
}

/** Toggles a status. "All" toggles every status, and clearing one also clears "All". */
export function toggled(chosen: Option<LogsStatus>[], { label, value }: Option<LogsStatus>, all: Option<LogsStatus>[]) {
  const isChosen = chosen.some((one) => one.value === value);
  if (value === 'all') return isChosen ? [] : all;
  return isChosen ? chosen.filter((one) => one.value !== value && one.value !== 'all') : [...chosen, { label, value }];
}
