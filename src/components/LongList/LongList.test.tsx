import { DOUBLE_TAP } from '@brcv/brindlecove-shared-react/doubleTap';
import type { LegendListProps } from '@legendapp/list/react-native';
import { act, render } from '@testing-library/react-native';
import type { RefObject } from 'react';
import { Text } from 'react-native';
import { LongList } from '.';

let mockList: LegendListProps<string>;
const mockState = { scroll: 0, positionAtIndex: (index: number) => index * 36 };
jest.mock('@legendapp/list/react-native', () => ({
  LegendList: ({ ref, ...props }: LegendListProps<string> & { ref: RefObject<object> }) => {
    mockList = props as typeof mockList;
    ref.current = { getState: () => mockState };
    return null;
  },
}));
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

test.each([
  [60, 0],
  [95, 0],
  [95.5, 1],
])('scrolled by %d, a list with a header of 60 has row %d at its top', (scroll, top) => {
  const onTopIndex = jest.fn();
  const renderItem = (row: string) => <Text>{row}</Text>;
  render(<LongList data={['a', 'b', 'c']} keyExtractor={String} renderItem={renderItem} rowHeight={36} onTopIndex={onTopIndex} />);
  mockState.scroll = scroll;
  mockList.onMetricsChange?.({ headerSize: 60, footerSize: 0 });
  const reachTop = () => mockList.onFirstVisibleItemChanged?.({ index: 0, item: 'a', key: 'a' });
  reachTop();
  // The list may still be on its way to the initial row.
  expect(onTopIndex).not.toHaveBeenCalled();
  mockList.onReady?.();
  reachTop();
  expect(onTopIndex).toHaveBeenCalledWith(top);
});

test('a list whose rows move ignores presses after it opens, and after its rows or its header change', () => {
  jest.useFakeTimers();
  const renderItem = (row: string) => <Text>{row}</Text>;
  const list = (data: string[]) => <LongList rowsMove data={data} keyExtractor={String} renderItem={renderItem} rowHeight={36} />;
  const { rerender } = render(list(['a', 'b']));
  const changes = [() => {}, () => rerender(list(['b'])), () => mockList.onMetricsChange?.({ headerSize: 60, footerSize: 0 })];
  for (const change of changes) {
    act(change);
    expect(mockList.contentContainerStyle).toEqual({ pointerEvents: 'none' });
    act(() => jest.advanceTimersByTime(DOUBLE_TAP));
    expect(mockList.contentContainerStyle).toEqual({ pointerEvents: undefined });
  }
});
