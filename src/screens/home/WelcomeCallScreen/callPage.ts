import { LINKS, withCaller } from '../../../utils/requirements/cantBid';

export type CallPurpose = { isFromSuspendedUser?: boolean; isReschedule?: boolean; isCancel?: boolean };

/** Returns the page for booking, moving or cancelling the call. */
export function callPage(cleaner: Parameters<typeof withCaller>[1], { isFromSuspendedUser, isReschedule, isCancel }: CallPurpose) {
  if (isFromSuspendedUser) return withCaller('/marketplace-suspension-call/mobile-calendly', cleaner);
  const change = isReschedule ? '&scheduleType=reschedule' : isCancel ? '&scheduleType=cancel' : '';
  return withCaller(LINKS.welcome_call, cleaner) + change;
}
