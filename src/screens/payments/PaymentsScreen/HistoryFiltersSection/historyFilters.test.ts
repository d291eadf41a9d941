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
])('%j counts as a filter: %s', (values, expected) => expect(isFiltered({ ...noFilters(), ...values })).toBe(expected));

test.each<[LogsStatus[], boolean, LogsStatus[]]>([
  [['succeeded'], false, ['succeeded']],
  [['all', 'pending', 'succeeded', 'voided'], false, ['all', 'pending', 'succeeded', 'voided']],
  [['all', 'pending', 'succeeded', 'voided'], true, ['pending', 'voided']],
  [['succeeded'], true, ['pending', 'voided']],
  [['voided'], true, ['voided']],
])('the request for the statuses %j hides paid payments: %s', (statuses, hideAlreadyPaid, expected) => {
  const params = historyFilterParams({ ...noFilters(), logsStatuses: statuses.map(option), hideAlreadyPaid });
  expect(params.logs_statuses).toEqual(expected);
});

test('dates and the number of payments are sent only for a custom period', () => {
  const dates = { dateStart: new Date(2025, 2, 3, 23, 59), dateEnd: new Date(2025, 3, 5, 0, 1), limit: option<number | null>(5) };
  const params = (period: 'custom' | 'lastMonth') => historyFilterParams({ ...noFilters(), ...dates, period: option(period) });
  expect(params('custom')).toMatchObject({ period: 'custom', date_start: '2025-03-03', date_end: '2025-04-05', limit: 5 });
  expect(Object.keys(params('lastMonth'))).not.toEqual(expect.arrayContaining(['date_start']));
  expect(params('lastMonth').limit).toBeUndefined();
});

test.each([
  ['"All" selects every status', [], everything, all],
  ['a second press on "All" clears every status', all, everything, []],
  ['clearing a status also clears "All"', all, voided, [pending, succeeded]],
  ['selecting the last status does not select "All"', [pending, succeeded], voided, [pending, succeeded, voided]],
])('%s', (_, chosen, pressed, expected) => expect(toggled(chosen, pressed, all)).toEqual(expected));
