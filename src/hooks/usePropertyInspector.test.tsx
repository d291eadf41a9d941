/*
 * Feeds `usePropertyInspector` a hand-made channel in which the cleaner is member 7 and the notes
 * belong to member 9, and compares the whole result for full, partial and absent notes.
 */
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { ChatContext, notConnected } from './useChat';
import { usePropertyInspector } from './usePropertyInspector';

const chat = { ...notConnected, userId: '7' };
const wrapper = ({ children }: { children: ReactNode }) => <ChatContext.Provider value={chat}>{children}</ChatContext.Provider>;
const properties = [{ alias: 'Beach house' }, { alias: 'Loft' }];

// In the second row, the count of 0 wins over a list of two, because only a null or absent count
// is replaced by the list's length. The last row has null in each field, which must give the same
// result as no data.
test.each([
  ['a list without a count', { inspecting_properties: properties, inspecting_customer_name: 'Eva' }, ['Beach house', 'Loft'], 'Eva', 2],
  ['a list with a count', { inspecting_properties: properties, inspecting_properties_count: 0 }, ['Beach house', 'Loft'], undefined, 0],
  ['no data', undefined, [], undefined, 0],
  ['empty fields', { inspecting_properties: null, inspecting_customer_name: null, inspecting_properties_count: null }, [], undefined, 0],
])('returns the inspected properties for %s', (_, data, aliases, customer, count) => {
  const channel = { state: { members: { 7: {}, 9: {} } }, data: { 9: data } } as unknown as Parameters<typeof usePropertyInspector>[0];
  expect(renderHook(() => usePropertyInspector(channel), { wrapper }).result.current).toEqual({
    inspectedPropertiesAliases: aliases,
    inspectingCustomerName: customer,
    inspectingPropertiesCount: count,
  });
});
