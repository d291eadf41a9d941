import { useEffect, useState } from 'react';
import { IconNavigatorWithBadge } from '../components/IconNavigatorWithBadge';
import { useChat } from '../hooks/useChat';

/** Icon of the messages tab. The chat provides the number of unread messages, first on connecting and then with each change. */
export function MessagesTabIcon({ color }: { color: string }) {
  const { initialUnreadCount, onUnreadCount } = useChat();
  const [counted, setCounted] = useState({ initialUnreadCount, total: initialUnreadCount });
  if (counted.initialUnreadCount !== initialUnreadCount) setCounted({ initialUnreadCount, total: initialUnreadCount });

  useEffect(() => onUnreadCount((total) => setCounted((current) => ({ ...current, total }))), [onUnreadCount]);

  return <IconNavigatorWithBadge name="messages" size={23} forceWidth={33} badgeSize={16} color={color} badgeCount={counted.total} />;
}
