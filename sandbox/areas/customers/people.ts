import { DAY, utcText } from '../../times';
import type { World } from '../../world';
import { DEMO_CLEANER } from '../accounts';

/** Home owner who hires cleaners. Most records refer to them by `userId`. */
export type Customer = {
  id: number;
  userId: number;
  firstName: string;
  lastName: string;
  email: string;
  phone: string;
  /** Rating by cleaners, in stars. */
  rating: number | null;
};

/**
 * A cleaner's connection with a customer. `customerId` is the customer's `userId`. If `canForceAssign` is set, the customer assigns
 * projects without asking.
 */
export type Connection = { cleanerId: number; customerId: number; since: string; fromMarketplace: boolean; canForceAssign: boolean };

const customer = (id: number, firstName: string, lastName: string): Customer => ({
  id,
  userId: id + 2000,
  firstName,
  lastName,
  email: `${firstName.toLowerCase()}@example.com`,
  phone: `+1305555${String(id).padStart(4, '0')}`,
  rating: [null, 4.5, 5][id % 3] ?? null,
});

const connection = (customerId: number, days: number, fromMarketplace = false): Connection => ({
  cleanerId: DEMO_CLEANER,
  customerId,
  since: utcText(Date.now() - days * DAY),
  fromMarketplace,
  canForceAssign: false,
});

export const peopleWorld = () => ({
  customers: [
    customer(301, 'Olivia', 'Bennett'),
    customer(302, 'Noah', 'Fischer'),
    customer(303, 'Amelia', 'Clark'),
    customer(304, 'Konstantina', 'Papadimitropoulos-Richardson'),
    customer(305, 'Yuki', 'Tanaka'),
    customer(306, 'Isabella', 'Rossi'),
    customer(307, 'Ethan', 'Brooks'),
    customer(308, 'Chloé', 'Moreau'),
    customer(309, 'Emily', 'Carter'),
    customer(310, 'Lucas', 'Meyer'),
    customer(311, 'Sofia', 'Marino'),
    customer(312, 'Daniel', 'Novak'),
    customer(313, 'Grace', 'Okafor'),
    customer(314, 'Henry', 'Wu'),
    customer(315, 'Beatriz', 'Silva'),
  ],
  /** Which cleaner works for whom. Other customers can only send offers in the marketplace. */
  connections: [
    connection(2301, 900),
    connection(2302, 420),
    connection(2304, 200),
    connection(2305, 35),
    connection(2303, 12, true),
    // These customers don't pay through Zelmo, so the cleaner can invite them to.
    ...[2309, 2310, 2311, 2312, 2313, 2314].map((id, i) => connection(id, 300 + 47 * i)),
  ],
});

/** Returns the existing customers and connections with many more added, for performance tests. */
export const manyCustomers = ({ customers, connections }: World, cleanerId: number, count: number) => {
  const more = Array.from({ length: count }, (_, i) => customer(1001 + i, `Customer${i}`, 'Example'));
  return {
    customers: [...customers, ...more],
    connections: [...connections, ...more.map(({ userId }) => ({ ...connection(userId, 100), cleanerId }))],
  };
};

export function customerOf({ customers }: World, userId: number): Customer {
  const found = customers.find((one) => one.userId === userId);
  if (!found) throw new Error(`No customer ${userId}`);
  return found;
}

export const nameOf = ({ firstName, lastName }: Customer) => `${firstName} ${lastName}`;
export const pictureOf = ({ userId }: Customer) => `/pictures/people/${userId}.png`;

export const connectionOf = ({ connections }: World, cleanerId: number, customerId: number) =>
  connections.find((one) => one.cleanerId === cleanerId && one.customerId === customerId);

export function connect(world: World, cleanerId: number, customerId: number, fromMarketplace: boolean) {
  if (connectionOf(world, cleanerId, customerId)) return;
  world.connections.push({ cleanerId, customerId, since: utcText(Date.now()), fromMarketplace, canForceAssign: false });
  const { id: account_id, firstName: first_name } = customerOf(world, customerId);
  if (fromMarketplace) world.accounts.find(({ id }) => id === cleanerId)?.recentConnections.push({ account_id, first_name });
}
