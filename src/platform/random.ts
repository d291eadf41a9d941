import { getRandomBytes, getRandomValues } from 'expo-crypto';

/** A random id in the usual form of 36 characters (UUID, version 4). */
export function randomId(): string {
  const bytes = [...getRandomBytes(16)].map((byte, place) =>
    place === 6 ? (byte & 0x0f) | 0x40 : place === 8 ? (byte & 0x3f) | 0x80 : byte,
  );
  const digits = bytes.map((byte) => byte.toString(16).padStart(2, '0')).join('');
  return digits.replace(/(.{8})(.{4})(.{4})(.{4})(.{12})/, '$1-$2-$3-$4-$5');
}

/** Libraries that make ids look for a browser's secure random source, which a phone's script engine may lack. */
export function installRandomSource() {
  globalThis.crypto ??= { getRandomValues } as Crypto;
}
