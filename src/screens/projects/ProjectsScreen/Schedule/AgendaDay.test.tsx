import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createStore } from '../../../../reducers/store';
import { AgendaDay } from './AgendaDay';

test('the headings of an open agenda change at midnight', () => {
  jest.useFakeTimers({ now: new Date(2025, 2, 5, 23, 59, 30) });
  render(
    <Provider store={createStore()}>
      <AgendaDay day="2025-03-05" />
      <AgendaDay day="2025-03-06" />
    </Provider>,
  );
  const headings = () => screen.getAllByText(/Mar/).map(({ props }) => String(props.children).split(' - ')[0]);
  expect(headings()).toEqual(['Today', 'Tomorrow']);
  act(() => jest.advanceTimersByTime(60_000));
  expect(headings()).toEqual([expect.stringContaining('Mar 5'), 'Today']);
  jest.useRealTimers();
});
