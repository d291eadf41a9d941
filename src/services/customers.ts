import { type ErrorHandling, http, path } from './http';
import type { ProjectType } from './projects';

/** New price that the cleaner has asked a customer for. A request that was just sent has no `id` until the next load. */
export type PriceChangeRequest = { id?: number; status: string; price_to?: number | string | null; charge_type_to: string };

/** Customer's property for which the cleaner is enabled. */
export type CustomerProperty = {
  id: number;
  alias: string;
  full_address: string | null;
  street_address?: string;
  state?: string | null;
  bedrooms: number | null;
  bathrooms: number | null;
  beds?: number | null;
  size?: number | null;
  size_unit?: string | null;
  size_formatted?: string | null;
  stateTaxPercentage: number;
  cleaner_has_cleaning_role: boolean;
  cleaner_price?: number | string | null;
  currency: string | null;
  charge_type: string;
  project_types: ProjectType[];
  project_types_with_price_change_requests: {
    id?: number | null;
    key: string;
    price?: number | string | null;
    price_change_request?: PriceChangeRequest | null;
  }[];
};

export type Customer = {
  id: number;
  user_id: number;
  first_name: string;
  last_name: string | null;
  full_name: string;
  image_full_url?: string | null;
  can_force_assign: boolean;
  from_marketplace: boolean;
  rating?: number | null;
  connected_since: string | null;
  properties: CustomerProperty[];
};

/** Customer that the cleaner still has to review, with the first job completed for them. */
export type PendingReview = Pick<Customer, 'id' | 'first_name' | 'last_name' | 'image_full_url'> & {
  first_completed_assignment: {
    charge_type: string;
    contractor_price?: number | string | null;
    project: { property: CustomerProperty; project_type_id: number };
  };
};

type CustomerAnswer = Omit<Customer, 'properties'> & { properties: CustomerProperty[] | null };

export async function fetchCustomers(query?: string, config?: ErrorHandling): Promise<Customer[]> {
  const { data } = await http.get<{ data: { items: CustomerAnswer[] } }>('/api/3.0/contractors/customers', {
    answer: 'record',
    lists: ['data.items'],
    params: { query },
    ...config,
  });
  return data.data.items.map((customer) => ({ ...customer, properties: customer.properties ?? [] }));
}

/** Sets whether the customer may assign projects without asking. */
export async function saveForceAssign(customerId: number, isEnabled: boolean): Promise<void> {
  await http.post(path`/api/3.0/contractors/customers/force-assign/${customerId}/${String(isEnabled)}`);
}
