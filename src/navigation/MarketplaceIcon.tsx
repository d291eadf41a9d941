/*
 * Picks the tab's icon from the cleaner's progress in the store, and keeps the badge as local
 * state that a device event can overwrite.
 */
import { useState } from 'react';
import { IconNavigatorWithBadge } from '../components/IconNavigatorWithBadge';
import { useDeviceEvent } from '../hooks/useDeviceEvent';
import { useAppSelector } from '../reducers/store';

/** Icon of the marketplace tab. Its badge is computed on mount; after that, only `loadMarketplaceApplication` updates it. */
export function MarketplaceIcon({ color, focused }: { color: string; focused: boolean }) {
  const { isMarketplaceCleaner, isBannedFromMarketplace, finishedApplication, finishedAccountSetup } = useAppSelector(
    (state) => state.contractor,
  );
  const unreadOffersCount = useAppSelector((state) => state.offers.unreadOffersCount);
  // All four conditions must hold: three unread offers give no badge if the tab is focused on
  // mount.
  const [showBadge, setShowBadge] = useState(isMarketplaceCleaner && !isBannedFromMarketplace && !focused && unreadOffersCount > 0);

  useDeviceEvent('updateMarketplaceBadgeNotification', setShowBadge);

  // An unfinished application takes precedence, whatever `finishedAccountSetup` says.
  const name = !finishedApplication ? 'magnifying-glass-dollar' : finishedAccountSetup ? 'handshake' : 'id-card';
  return <IconNavigatorWithBadge name={name} size={25} forceWidth={33} color={color} showBadge={showBadge} />;
}
