import { device } from '../platform/device';

/** Tells this device from all others; the platform lets it take its session up again. */
export const getDeviceId = (): Promise<string> => device.id();
