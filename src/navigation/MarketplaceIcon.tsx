import { useEffect, useState } from 'react';
import { IconNavigatorWithBadge } from '../components/IconNavigatorWithBadge';
import { useAppSelector } from '../reducers/store';
import { deviceEvents } from '../utils/deviceEvents';

/** Icon of the marketplace tab. Its badge is computed on mount; after that, only `loadMarketplaceApplication` updates it. */
export function MarketplaceIcon({ color, focused }: { color: string; focused: boolean }) {
  const { isMarketplaceCleaner, isBannedFromMarketplace, finishedApplication, finishedAccountSetup } = useAppSelector(
    (state) => state.contractor,
  );
  const unreadOffersCount = useAppSelector((state) => state.offers.unreadOffersCount);
  const [showBadge, setShowBadge] = useState(isMarketplaceCleaner && !isBannedFromMarketplace && !focused && unreadOffersCount > 0);

  useEffect(() => deviceEvents.on('updateMarketplaceBadgeNotification', setShowBadge), []);

  const name = !finishedApplication ? 'magnifying-glass-dollar' : finishedAccountSetup ? 'handshake' : 'id-card';
  return <IconNavigatorWithBadge name={name} size={25} forceWidth={33} color={color} showBadge={showBadge} />;
}
