/*
 * Runs the same steps on the plain and the secret storage, with the device's modules mocked, to
 * show when values live in memory. A failed write must still be readable, and a later successful
 * one must replace it.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';
import { secureStorage } from './secureStorage';
import { storage } from './storage';

jest.mock('expo-secure-store', () => ({ getItemAsync: jest.fn(), setItemAsync: jest.fn(), deleteItemAsync: jest.fn() }));

const isFull = new Error('database or disk is full');

test.each([
  ['plain values', storage, AsyncStorage.getItem, AsyncStorage.setItem, AsyncStorage.removeItem],
  ['secrets', secureStorage, SecureStore.getItemAsync, SecureStore.setItemAsync, SecureStore.deleteItemAsync],
])('keeps %s in memory if the device is full', async (_, area, get, set, remove) => {
  jest.spyOn(console, 'warn').mockImplementation();
  // The device always answers 'old', so any other result below shows that the device's value was
  // not used.
  jest.mocked(get).mockResolvedValue('old');
  // The first write and the first removal fail. Later ones succeed unless a failure is queued
  // again.
  for (const write of [set, remove]) jest.mocked(write).mockRejectedValueOnce(isFull).mockResolvedValue(undefined);

  await area.setItem('email', 'ana@example.com');
  await expect(area.getItem('email')).resolves.toBe('ana@example.com');
  await area.removeItem('email');
  await expect(area.getItem('email')).resolves.toBeNull();
  await area.setItem('email', 'eva@example.com');
  await expect(area.getItem('email')).resolves.toBe('old');
  // Only the first of two simultaneous writes fails. Its value must not stay in memory and hide
  // the second, so the read reaches the device again.
  jest.mocked(set).mockRejectedValueOnce(isFull);
  await Promise.all([area.setItem('email', 'too long'), area.setItem('email', 'short')]);
  await expect(area.getItem('email')).resolves.toBe('old');
});

test('returns null for a secret that can’t be decrypted', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.mocked(SecureStore.getItemAsync).mockRejectedValue(new Error('Could not decrypt the value'));
  await expect(secureStorage.getItem('password')).resolves.toBeNull();
});
