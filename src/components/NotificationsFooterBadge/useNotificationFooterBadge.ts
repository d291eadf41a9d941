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
    /** Until the contractor's data is loaded again: the notifications stay off. */
    handleHideFooterBadge: () => dispatch(updateAllNotificationDisabled(false)),
    handleRedirectToNotifications: () => {
      handleToggleModal();
      navigate('NotificationsSettingsScreen', { initial: false });
    },
  };
}
