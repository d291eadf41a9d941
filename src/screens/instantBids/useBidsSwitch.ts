import { useState } from 'react';
import { switchInstantBids } from '../../actions/instantBids';
import { useAppDispatch } from '../../reducers/store';
import { track } from '../../services/analytics';
import { ClickOnSwitch } from '../../utils/instantBidEvents';
import { oneAtATime } from '../../utils/inTurn';
import { logError } from '../../utils/logError';

/** Turns automatic bids on or off. Changes are sent one after another, so that the last one applies. */
export function useBidsSwitch() {
  const dispatch = useAppDispatch();
  const [inTurn] = useState(oneAtATime);
  const [wanted, setWanted] = useState<boolean[]>([]);

  /** If the request fails, the store keeps the old value. */
  const handleSetBidsEnabled = async (status: boolean) => {
    track(ClickOnSwitch, { Status: status ? 'Enabled' : 'Disabled' });
    setWanted((now) => [...now, status]);
    await inTurn(() => dispatch(switchInstantBids(status))).catch(logError);
    setWanted((now) => now.slice(1));
  };

  return { handleSetBidsEnabled, bidsEnabledLoading: wanted.length > 0, wantedStatus: wanted.at(-1) };
}
