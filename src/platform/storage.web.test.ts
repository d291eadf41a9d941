/*
 * Stores, reads and removes a value through three kinds of `localStorage`: one that works, one
 * that refuses writes, and one that can't even be accessed.
 */
import { storage } from './storage.web';

const kept = new Map<string, string>();
const refuse = () => {
  throw new Error('refused');
};

// Node.js 25 has this property, too, and Jest reads it after the tests.
afterEach(() => Reflect.deleteProperty(window, 'localStorage'));

test.each<[string, () => object]>([
  [
    'with free space',
    () => ({ getItem: (key: string) => kept.get(key), setItem: kept.set.bind(kept), removeItem: kept.delete.bind(kept) }),
  ],
  ['without free space', () => ({ getItem: () => 'old', setItem: refuse, removeItem: () => {} })],
  ['with blocked site data', refuse],
])('stores and removes values in a browser %s', async (_, get) => {
  // Defined as a getter, so that `refuse` throws as soon as the property is read. It must be
  // configurable, or it could be neither redefined nor deleted.
  Object.defineProperty(window, 'localStorage', { get, configurable: true });
  await storage.setItem('email', 'ana@example.com');
  await expect(storage.getItem('email')).resolves.toBe('ana@example.com');
  await storage.removeItem('email');
  // What remains differs: undefined from the map, 'old' from the full storage, null when access is
  // blocked.
  await expect(storage.getItem('email')).resolves.not.toBe('ana@example.com');
});
