import { device } from '../platform/device';

/** Returns the id by which the server recognises the device, so that it can log in again without a password. */
export const getDeviceId = (): Promise<string> => device.id();
