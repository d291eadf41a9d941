import { useEffect, useEffectEvent } from 'react';
import { type DeviceEvent, deviceEvents, type Listener } from '../utils/deviceEvents';

/** Calls `listener` for each event until the component unmounts. */
export function useDeviceEvent<Event extends DeviceEvent>(event: Event, listener: Listener<Event>) {
  const call = useEffectEvent(listener);
  useEffect(() => deviceEvents.on(event, (payload) => call(payload)), [event]);
}
