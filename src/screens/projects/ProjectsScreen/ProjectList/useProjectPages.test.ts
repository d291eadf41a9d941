import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { CalendarEvent } from '../../../../services/projects';
import { useProjectPages } from './useProjectPages';

let mockReturn = () => {};
jest.mock('../useProjectNews', () => ({
  useProjectNews: (refresh: () => void) => {
    mockReturn = refresh;
  },
}));
jest.mock('../useScreenParams', () => ({ useScreenParams: () => ({ visit: 1, offerIds: [], assignmentIds: [], projectIds: [] }) }));

const pageOf = (currentPage: number, ...projectIds: number[]) => ({
  events: projectIds.map((projectId) => ({ projectId, projectStart: '2025-03-05T09:00' }) as CalendarEvent),
  total: 4,
  currentPage,
  lastPage: 2,
});

test("a removed project doesn't come back with a page that was in flight", async () => {
  let arrive = () => {};
  const late = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  const first = [1, 2];
  const fetchPage = async (page: number) => {
    if (page === 1) return pageOf(1, ...first);
    await late;
    return pageOf(2, 3, 4);
  };
  const { result } = renderHook(() => useProjectPages('assignmentIds', fetchPage));
  const shown = () => result.current.pages.rows?.map(({ event }) => event.projectId);
  await waitFor(() => expect(shown()).toEqual([1, 2]));

  first.shift();
  await act(async () => {
    mockReturn();
    result.current.loadMore();
  });
  await waitFor(() => expect(shown()).toEqual([2]));
  await act(async () => arrive());
  expect(shown()).toEqual([2, 3, 4]);
});

test('a list that failed to load is loaded by the next refresh', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const fetchPage = jest
    .fn()
    .mockRejectedValueOnce(new Error('Network Error'))
    .mockResolvedValue(pageOf(1, 1, 2));
  const { result } = renderHook(() => useProjectPages('offerIds', fetchPage));
  await waitFor(() => expect(result.current.pages.state).toBe('failed'));
  await act(async () => mockReturn());
  expect(result.current.pages.rows).toHaveLength(2);
});
