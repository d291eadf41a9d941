import { act, renderHook } from '@testing-library/react-native';
import { findRateError, judgeRate } from './rateMessage';
import { useRate } from './useRate';

const averages = { lowerAverage: 20, upperAverage: 35 };

test.each([
  [25, averages, 'page3.errors.averageValue'],
  [15, averages, 'page3.errors.valueBelowAverage'],
  [40, averages, 'page3.errors.valueAboveAverage'],
  [5, averages, 'tooLow'],
  [1000, averages, 'tooHigh'],
  // Within the average range, but below the server's minimum.
  [9, { lowerAverage: 8, upperAverage: 30 }, 'page3.errors.averageValue'],
  [25, undefined, 'page3.errors.noValue'],
  [5, undefined, 'tooLow'],
])('a rate of %d with the averages %j gets the message %s', (rate, range, text) => expect(judgeRate(rate, range).text).toBe(text));

test.each([
  [0, 'required'],
  [Number.NaN, 'required'],
  [9.99, 'tooLow'],
  [10, undefined],
  [999.99, undefined],
  [1000, 'tooHigh'],
])('the error for a rate of %d is %s', (rate, text) => expect(findRateError(rate)?.text).toBe(text));

test('rate and total update each other, and stay numbers without hours or people', () => {
  const { result } = renderHook(() => useRate(averages));
  const seen = (change: (rate: typeof result.current) => void) => {
    act(() => change(result.current));
    const { rate, total } = result.current;
    return { rate, total };
  };
  act(() => result.current.changePeople(2));
  act(() => result.current.changeHours('3'));
  expect(seen(({ typeRate }) => typeRate('20.00'))).toEqual({ rate: 20, total: 120 });
  expect(seen(({ typeTotal }) => typeTotal('90.00'))).toEqual({ rate: 15, total: 90 });
  expect(seen(({ changeHours }) => changeHours(5))).toEqual({ rate: 15, total: 150 });
  expect(seen(({ changeHours }) => changeHours('0'))).toEqual({ rate: 15, total: 30 });
  expect(seen(({ changePeople }) => changePeople(''))).toEqual({ rate: 15, total: 15 });
  expect(seen(({ typeTotal }) => typeTotal('0.00'))).toEqual({ rate: 0, total: 0 });
  expect(result.current.people).toBe('');
});

test('a rate is checked only after a pause in typing', () => {
  jest.useFakeTimers();
  const { result } = renderHook(() => useRate(averages));
  for (const typed of ['0.01', '0.12', '1.25', '12.50', '125.00']) act(() => result.current.typeRate(typed));
  act(() => jest.advanceTimersByTime(999));
  expect(result.current.message.text).toBe('page3.errors.noValue');
  act(() => jest.advanceTimersByTime(1));
  expect(result.current.message.text).toBe('page3.errors.valueAboveAverage');
});
