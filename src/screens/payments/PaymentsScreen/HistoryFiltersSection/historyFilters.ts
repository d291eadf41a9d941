import type { HistoryFilterParams } from '../../../../services/payments';
import type { Option } from '../../../../utils/option';
import { type Period, rangeParams } from '../periods';

export type LogsStatus = 'all' | 'pending' | 'succeeded' | 'voided';

export type HistoryFiltersFormValues = {
  customers: Option<number>[];
  dateEnd: Date;
  dateStart: Date;
  limit: Option<number | null> | null;
  logsStatuses: Option<LogsStatus>[];
  period: Option<Period> | null;
  projectsIds: string[];
  projectTypes: Option<number>[];
  properties: Option<number>[];
  hideAlreadyPaid: boolean;
};

export const noFilters = (): HistoryFiltersFormValues => ({
  customers: [],
  dateEnd: new Date(),
  dateStart: new Date(),
  limit: null,
  logsStatuses: [],
  period: null,
  projectsIds: [],
  projectTypes: [],
  properties: [],
  hideAlreadyPaid: false,
});

/** Whether any filter is set. The dates don't count, because they apply only to a custom period. */
export const isFiltered = ({ dateEnd: _end, dateStart: _start, ...choices }: HistoryFiltersFormValues) =>
  Object.values(choices).some((choice) => (Array.isArray(choice) ? choice.length > 0 : Boolean(choice)));

export function historyFilterParams(values: HistoryFiltersFormValues): HistoryFilterParams {
  const period = values.period?.value;
  return {
    customers_ids: valuesOf(values.customers),
    ...rangeParams(period, values.dateStart, values.dateEnd),
    // The form shows the limit only for a custom period.
    ...(period === 'custom' && values.limit?.value && { limit: values.limit.value }),
    logs_statuses: statusesOf(values),
    period,
    project_types: valuesOf(values.projectTypes),
    // The app shows ids as "#4124", and the cleaner may copy one.
    projects_ids: values.projectsIds.map((id) => id.replace(/[#\s]/g, '')),
    properties_ids: valuesOf(values.properties),
  };
}

const valuesOf = <Value>(options: readonly Option<Value>[]) => options.map(({ value }) => value);

const unpaid: LogsStatus[] = ['pending', 'voided'];

function statusesOf({ logsStatuses, hideAlreadyPaid }: HistoryFiltersFormValues): LogsStatus[] {
  const chosen = valuesOf(logsStatuses);
  if (!hideAlreadyPaid) return chosen;
  const left = chosen.filter((status) => unpaid.includes(status));
  return left.length > 0 ? left : unpaid;
}
