import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { AdminSessionContext } from '../../../hooks/useAdminSession';
import { fetchAllSuccess } from '../../../reducers/notification';
import { createStore } from '../../../reducers/store';
import { answerRequests } from '../../../services/answerRequests';
import type { NotificationRecord } from '../../../services/notifications';
import { queryClient } from '../../../utils/queryClient';
import { useNotifications } from './useNotifications';

const mockNavigation = { isFocused: () => true };
jest.mock('@react-navigation/native', () => ({ useNavigation: () => mockNavigation }));
jest.mock('../../../platform/push', () => ({ push: {} }));
jest.mock('../../../utils/navigation', () => ({ navigate: jest.fn() }));

notifyManager.setScheduler((callback) => callback());
afterEach(() => queryClient.clear());

const entry = (id: number, read_at: string | null = null): NotificationRecord => ({ id, read_at, data: {}, utc_created_at: '' });
const page = (...notifications: NotificationRecord[]) => ({ notifications, currentPage: 1, lastPage: 1, total: 2, totalUnreadCount: 3 });
const list = 'GET /api/3.0/notifications';
const markAll = 'POST /api/3.0/notifications/mark-all-as-read';

const render = (store = createStore(), adminSession = false) =>
  renderHook(useNotifications, {
    wrapper: ({ children }: { children: ReactNode }) => (
      <QueryClientProvider client={queryClient}>
        <AdminSessionContext.Provider
          value={{ authState: { adminSession, adminId: 501 }, setAdminSession: () => {}, setAdminId: () => {} }}
        >
          <Provider store={store}>{children}</Provider>
        </AdminSessionContext.Provider>
      </QueryClientProvider>
    ),
  }).result;

test.each([[[]], [{ currentPage: 1, lastPage: 1 }]])('treats a response without a list as a failure: %j', async (data) => {
  answerRequests({ [`${list}?limit=15&page=1`]: { data } });
  const inbox = render();
  await waitFor(() => expect(inbox.current.hasFailed).toBe(true));
});

async function open(answers = {}, isAdmin = false) {
  const asked = answerRequests({ ...answers, [`${list}?limit=15&page=1`]: { data: page(entry(1), entry(2, 'yesterday'), entry(1)) } });
  const store = createStore();
  store.dispatch(fetchAllSuccess(page()));
  const inbox = render(store, isAdmin);
  await waitFor(() => expect(inbox.current.notifications).toHaveLength(2));
  return { asked, inbox, unread: () => store.getState().notification.unreadNotificationsCount };
}

test.each([
  ['lowers the count once per unread notification, and reports every press to the server', false, 2, ['1', '1', '2']],
  ['leaves notifications unread that an administrator opens', true, 3, []],
])('%s', async (_, isAdmin, left, marked) => {
  const { asked, inbox, unread } = await open({}, isAdmin);
  for (const one of [entry(1), entry(1), entry(2, 'yesterday')]) act(() => inbox.current.handleClickNotification(one));
  expect(unread()).toBe(left);
  expect(asked.filter(({ request }) => request.includes('/mark/')).map(({ request }) => request.at(-1))).toEqual(marked);
});

test.each([
  ['succeeds', {}, 0],
  ['fails', { [markAll]: { status: 500 } }, 3],
])('reloads the list after marking all as read %s', async (_, answers, left) => {
  const { asked, inbox, unread } = await open(answers);
  await act(() => inbox.current.handleMarkAllNotificationsAsRead());
  expect(unread()).toBe(left);
  expect(asked.filter(({ request }) => request.startsWith(list))).toHaveLength(2);
  expect(inbox.current.loadingScreen).toBe(false);
});
