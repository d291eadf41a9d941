import type { Customer, CustomerProperty } from '../../../../services/customers';

/** Each property is a separate row, so that a customer's properties don't have to be rendered all at once. */
export type CustomerRow =
  | { type: 'customer'; customer: Customer; index: number; isUnfolded: boolean }
  | { type: 'property'; customer: Customer; property: CustomerProperty; index: number };

export const rowsOf = (customers: readonly Customer[], unfolded: ReadonlySet<number>): CustomerRow[] =>
  customers.flatMap((customer, index): CustomerRow[] => {
    const isUnfolded = unfolded.has(customer.id);
    const properties = isUnfolded ? customer.properties : [];
    return [
      { type: 'customer', customer, index, isUnfolded },
      ...properties.map((property, i) => ({ type: 'property' as const, customer, property, index: i })),
    ];
  });

export const keyOf = (row: CustomerRow) => (row.type === 'customer' ? `${row.customer.id}` : `${row.customer.id}-${row.property.id}`);
