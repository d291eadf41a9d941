import { getRandomBytes, getRandomValues } from 'expo-crypto';

/** Returns a random UUID (version 4). */
export function randomId(): string {
  const bytes = [...getRandomBytes(16)].map((byte, place) =>
    place === 6 ? (byte & 0x0f) | 0x40 : place === 8 ? (byte & 0x3f) | 0x80 : byte,
  );
  const digits = bytes.map((byte) => byte.toString(16).padStart(2, '0')).join('');
  return digits.replace(/(.{8})(.{4})(.{4})(.{4})(.{12})/, '$1-$2-$3-$4-$5');
}

/** Libraries that create ids need a secure random source, which the JavaScript engine on Android may lack. */
export function installRandomSource() {
  globalThis.crypto ??= { getRandomValues } as Crypto;
}
