import { useState } from 'react';
import { updateAllNotificationDisabled } from '../../reducers/contractor';
import { useAppDispatch, useAppSelector } from '../../reducers/store';
import { navigate } from '../../utils/navigation';

export function useNotificationFooterBadge() {
  const dispatch = useAppDispatch();
  const showFooterBadge = useAppSelector((state) => state.contractor.allNotificationsDisabled);
  const [showModal, setShowModal] = useState(false);

  const handleToggleModal = () => setShowModal(!showModal);

  return {
    showFooterBadge,
    showModal,
    handleToggleModal,
    /** Hides the warning until the cleaner's record is loaded again. The notifications stay off. */
    handleHideFooterBadge: () => dispatch(updateAllNotificationDisabled(false)),
    handleRedirectToNotifications: () => {
      handleToggleModal();
      navigate('NotificationsSettingsScreen', { initial: false });
    },
  };
}
