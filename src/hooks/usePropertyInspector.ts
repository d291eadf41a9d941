/*
 * Finds the chat member who isn't the cleaner and reads the inspection details from that member's
 * notes, replacing absent ones with defaults.
 */
import type { Channel } from 'stream-chat';
import { notesOf } from '../utils/chatChannel';
import { useChat } from './useChat';

type InspectedChannel = Pick<Channel, 'data'> & { state: { members: Readonly<Record<string, unknown>> } };

/** Returns the properties that the other member of a chat inspects, and for which customer. */
export function usePropertyInspector({ state, data }: InspectedChannel) {
  const { userId } = useChat();
  // Object keys are strings, so the user's id is converted before comparing. Without another
  // member, `other` is undefined.
  const other = Object.keys(state.members).find((id) => id !== String(userId));
  const { inspecting_properties, inspecting_customer_name, inspecting_properties_count } = notesOf(data, other);
  const inspectedPropertiesAliases = (inspecting_properties ?? []).map(({ alias }) => alias);
  // A sent count is kept even if it differs from the number of aliases.
  return {
    inspectedPropertiesAliases,
    inspectingCustomerName: inspecting_customer_name ?? undefined,
    inspectingPropertiesCount: inspecting_properties_count ?? inspectedPropertiesAliases.length,
  };
}
