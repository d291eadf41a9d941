import { z } from 'zod';
import { useChat } from './useChat';

/** What the channel's data says of a member who inspects properties for a customer. */
const memberData = z
  .object({
    inspecting_properties: z.array(z.object({ alias: z.string() })),
    inspecting_customer_name: z.string(),
    inspecting_properties_count: z.number(),
  })
  .partial();

type Channel = { state: { members: Readonly<Record<string, unknown>> }; data?: object };

/** The properties that the other member of a chat inspects, and for whom. */
export function usePropertyInspector({ state, data = {} }: Channel) {
  const { userId } = useChat();
  const other = Object.keys(state.members).find((id) => id !== String(userId));
  const byMember: Record<string, unknown> = { ...data };
  const {
    inspecting_properties = [],
    inspecting_customer_name,
    inspecting_properties_count,
  } = memberData.safeParse(byMember[other ?? '']).data ?? {};
  return {
    inspectedPropertiesAliases: inspecting_properties.map(({ alias }) => alias),
    inspectingCustomerName: inspecting_customer_name,
    inspectingPropertiesCount: inspecting_properties_count ?? inspecting_properties.length,
  };
}
