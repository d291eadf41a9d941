import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { updateAllNotificationDisabled } from '../../reducers/contractor';
import { useAppDispatch, useAppSelector } from '../../reducers/store';

export function useNotificationFooterBadge() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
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
      navigation.navigate('NotificationsSettingsScreen', { initial: false });
    },
  };
}
