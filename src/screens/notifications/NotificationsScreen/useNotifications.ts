import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { inbox } from '../../../actions/notifications';
import { useAdminSession } from '../../../hooks/useAdminSession';
import { useDebounce } from '../../../hooks/useDebounce';
import { useFetchPagination } from '../../../hooks/useFetchPagination';
import { useT } from '../../../hooks/useT';
import { markAllAsRead, markAsRead } from '../../../reducers/notification';
import { useAppDispatch } from '../../../reducers/store';
import {
  markNotification,
  type NotificationRecord,
  type NotificationsPage,
  notificationsPath,
  readAllNotifications,
} from '../../../services/notifications';
import { logError } from '../../../utils/logError';
import { openNotification } from './openNotification';

const PAGE_SIZE = 15;

/** Loads the notifications page by page. The store has only the newest ones, for the home screen, and is updated when one is read. */
export function useNotifications() {
  const t = useT();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { adminSession } = useAdminSession().authState;
  // Undefined until the cleaner types. A cleared search is an empty string.
  const [searchTerm, setSearchTerm] = useState<string>();
  const debouncedQuery = useDebounce(searchTerm?.trim(), 500);
  const [isMarking, setIsMarking] = useState(false);
  const pressed = useRef(new Set<NotificationRecord['id']>());

  const { data, isPending, isFetching, isError, hasNextPage, fetchNextPage, reload } = useFetchPagination<NotificationsPage>(
    notificationsPath,
    {
      params: { limit: PAGE_SIZE, query: debouncedQuery },
      lists: ['notifications'],
      pageKey: 'page',
      getNextPageParam: ({ currentPage, lastPage }) => (currentPage < lastPage ? currentPage + 1 : undefined),
      isInFront: navigation.isFocused,
    },
  );

  // New notifications move others to the next page, which then repeats them.
  const all = data?.pages.flatMap(({ notifications }) => notifications) ?? [];
  const notifications = [...new Map(all.map((one) => [String(one.id), one])).values()];

  const handleMarkAllNotificationsAsRead = async () => {
    setIsMarking(true);
    const isDone = await inbox.change(readAllNotifications).then(
      () => true,
      () => false,
    );
    await reload();
    if (isDone) dispatch(markAllAsRead());
    setIsMarking(false);
  };

  const markRead = ({ id, read_at }: NotificationRecord) => {
    inbox.change(() => markNotification(id)).catch(() => {});
    // The row looks unread until the list reloads, but a second press must not change the unread count.
    if (!read_at && !pressed.current.has(id)) dispatch(markAsRead(id));
    pressed.current.add(id);
  };

  const handleClickNotification = (notification: NotificationRecord) => {
    // The cleaner hasn't read what an administrator opens.
    if (!adminSession) markRead(notification);
    try {
      openNotification(notification);
    } catch (error) {
      logError(error, { userMessage: t('errorDescription') });
    }
  };

  return {
    notifications,
    isLoading: isPending && isFetching,
    loadingScreen: isFetching || isMarking,
    hasFailed: isError,
    hasMore: hasNextPage,
    reload,
    loadNextPage: fetchNextPage,
    searchTerm,
    setSearchTerm,
    debouncedQuery,
    handleMarkAllNotificationsAsRead,
    handleClickNotification,
  };
}
