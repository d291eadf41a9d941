/*
 * Regroups a pending review into the customer, property and project that the review screen takes,
 * moving the price and charge type of the assignment to the property.
 */
import type { PendingReview } from '../services/customers';
import { fullName } from './wording';

/** Returns the parameters of the screen for reviewing a customer. */
export function reviewParams<Customer extends PendingReview>({ first_completed_assignment, ...customer }: Customer) {
  const { charge_type, contractor_price, project } = first_completed_assignment;
  // A missing price becomes 0.
  return {
    customer: { ...customer, full_name: fullName(customer.first_name, customer.last_name) },
    property: { ...project.property, charge_type, cleaner_price: contractor_price ?? 0 },
    project: { project_type_id: project.project_type_id },
  };
}
