import { LINKS, withCaller } from '../../../utils/requirements/cantBid';

export type CallPurpose = { isFromSuspendedUser?: boolean; isReschedule?: boolean; isCancel?: boolean };

/** The page of the web site on which the call is booked, moved or cancelled. */
export function callPage(cleaner: Parameters<typeof withCaller>[1], { isFromSuspendedUser, isReschedule, isCancel }: CallPurpose) {
  if (isFromSuspendedUser) return withCaller('/marketplace-suspension-call/mobile-calendly', cleaner);
  const change = isReschedule ? '&scheduleType=reschedule' : isCancel ? '&scheduleType=cancel' : '';
  return withCaller(LINKS.welcome_call, cleaner) + change;
}
