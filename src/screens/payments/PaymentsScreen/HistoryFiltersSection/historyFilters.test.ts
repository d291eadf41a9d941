import type { Option } from '../../../../utils/option';
import { type HistoryFiltersFormValues, historyFilterParams, isFiltered, type LogsStatus, noFilters } from './historyFilters';
import { toggled } from './LogsStatusesFormController';

const option = <Value>(value: Value): Option<Value> => ({ label: String(value), value });
const all = (['all', 'pending', 'succeeded', 'voided'] as const).map((value) => option<LogsStatus>(value));
const [everything, pending, succeeded, voided] = all as [Option<LogsStatus>, Option<LogsStatus>, Option<LogsStatus>, Option<LogsStatus>];

test.each<[Partial<HistoryFiltersFormValues>, boolean]>([
  [{}, false],
  [{ dateStart: new Date(0) }, false],
  [{ hideAlreadyPaid: true }, true],
  [{ projectsIds: ['12'] }, true],
  [{ limit: option(null) }, true],
])('%j filters: %s', (values, expected) => expect(isFiltered({ ...noFilters(), ...values })).toBe(expected));

test.each<[LogsStatus[], boolean, LogsStatus[]]>([
  [['succeeded'], false, ['succeeded']],
  [['all', 'pending', 'succeeded', 'voided'], false, ['all', 'pending', 'succeeded', 'voided']],
  [['all', 'pending', 'succeeded', 'voided'], true, ['pending', 'voided']],
  [['succeeded'], true, ['pending', 'voided']],
  [['voided'], true, ['voided']],
])('statuses %j, paid ones hidden: %s', (statuses, hideAlreadyPaid, expected) => {
  const params = historyFilterParams({ ...noFilters(), logsStatuses: statuses.map(option), hideAlreadyPaid });
  expect(params.logs_statuses).toEqual(expected);
});

test('days and a number of payments go out for a range alone, as the cleaner chose them', () => {
  const dates = { dateStart: new Date(2025, 2, 3, 23, 59), dateEnd: new Date(2025, 3, 5, 0, 1), limit: option<number | null>(5) };
  const params = (period: 'custom' | 'lastMonth') => historyFilterParams({ ...noFilters(), ...dates, period: option(period) });
  expect(params('custom')).toMatchObject({ period: 'custom', date_start: '2025-03-03', date_end: '2025-04-05', limit: 5 });
  expect(Object.keys(params('lastMonth'))).not.toEqual(expect.arrayContaining(['date_start']));
  expect(params('lastMonth').limit).toBeUndefined();
});

test.each([
  ['"All" takes the others along', [], everything, all],
  ['"All" again empties them', all, everything, []],
  ['one that goes takes "All" along', all, voided, [pending, succeeded]],
  ['the last one does not bring "All"', [pending, succeeded], voided, [pending, succeeded, voided]],
])('%s', (_, chosen, pressed, expected) => expect(toggled(chosen, pressed, all)).toEqual(expected));
