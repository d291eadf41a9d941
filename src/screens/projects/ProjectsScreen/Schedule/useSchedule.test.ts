import { act, renderHook } from '@testing-library/react-native';
import { type CalendarDays, getCalendarEvents } from '../../../../services/projectCalendar';
import type { CalendarEvent } from '../../../../services/projects';
import { addDays, addMonths, monthOf, today } from './days';
import { useSchedule } from './useSchedule';

jest.mock('../../../../services/projectCalendar', () => ({ getCalendarEvents: jest.fn() }));

test("a stale response doesn't replace newer data of the same month", async () => {
  const answers: ((days?: CalendarDays) => void)[] = [];
  jest.mocked(getCalendarEvents).mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const { result } = renderHook(() => useSchedule());
  const month = monthOf(today());
  const job = { projectId: 7 } as CalendarEvent;
  await act(async () => void result.current.getMonthItems(addMonths(month, 1)));
  await act(async () => void result.current.getMonthItems(month));
  await act(async () => answers[2]?.({ [today()]: [job] }));
  await act(async () => answers[0]?.({}));
  await act(async () => answers[1]?.({}));
  expect(result.current.calendarItems[today()]).toEqual([job]);
  expect(result.current.calendarItems[`${addMonths(month, 1)}-20`]).toEqual([]);
});

test('a month that failed to load can be reloaded after another month has loaded', async () => {
  const answers: ((days?: CalendarDays) => void)[] = [];
  jest.mocked(getCalendarEvents).mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const { result } = renderHook(() => useSchedule());
  const later = addMonths(monthOf(today()), 3);
  await act(async () => void result.current.getMonthItems(later));
  await act(async () => answers[0]?.());
  await act(async () => answers[1]?.({}));
  expect(result.current.hasFailed(today())).toBe(true);
  expect(result.current.hasFailed(addDays(`${later}-01`, 3))).toBe(false);

  await act(async () => void result.current.getMonthItems(monthOf(today())));
  expect(result.current.hasFailed(today())).toBe(false);
  await act(async () => answers[2]?.({}));
  expect(result.current.calendarItems[today()]).toEqual([]);
});

test('a refresh removes cancelled projects, but keeps all projects if it fails', async () => {
  const day = `${monthOf(today())}-10`;
  const project = { projectId: 5 } as CalendarEvent;
  const answerWith = (answer?: CalendarDays) => jest.mocked(getCalendarEvents).mockResolvedValue(answer);
  answerWith({ [day]: [project] });
  const { result } = renderHook(() => useSchedule());
  await act(async () => {});
  answerWith({});
  // The list loads the days below in advance.
  await act(() => result.current.getMonthItems(addMonths(monthOf(day), 1)));
  answerWith(undefined);
  await act(() => result.current.refresh(day));
  expect(result.current.calendarItems[day]).toEqual([project]);
  expect(result.current.hasFailed(day)).toBe(false);
  answerWith({});
  await act(() => result.current.refresh(day));
  expect(result.current.calendarItems[day]).toEqual([]);
});

test('an agenda that failed to load is loaded by the next refresh', async () => {
  jest.mocked(getCalendarEvents).mockResolvedValue(undefined);
  const { result } = renderHook(() => useSchedule());
  await act(async () => {});
  expect(result.current.hasFailed(today())).toBe(true);
  jest.mocked(getCalendarEvents).mockResolvedValue({});
  await act(() => result.current.refresh(today()));
  expect(result.current.calendarItems[today()]).toEqual([]);
});
