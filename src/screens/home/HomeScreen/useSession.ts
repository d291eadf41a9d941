import { fetchNotifications } from '../../../actions/notifications';
import { updateUnreadOffersCount } from '../../../actions/offers';
import { setCleanerProfile } from '../../../actions/profile';
import { useChat } from '../../../hooks/useChat';
import { useMountEffect } from '../../../hooks/useMountEffect';
import { useAppDispatch, useAppSelector } from '../../../reducers/store';
import { updateUser } from '../../../services/support';

/** What begins with each log-in. */
export function useSession() {
  const dispatch = useAppDispatch();
  const { connectUserToStream } = useChat();
  const { email, firstName, lastName } = useAppSelector((state) => state.contractor);
  const currentPage = useAppSelector((state) => state.notification.currentPage);
  useMountEffect(() => {
    connectUserToStream();
    dispatch(setCleanerProfile());
    dispatch(updateUnreadOffersCount());
    dispatch(fetchNotifications(currentPage));
    updateUser(email, `${firstName} ${lastName}`);
  });
}
