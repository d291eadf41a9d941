import type { CustomerProperty } from '../services/customers';
import { PROJECT_TYPES } from './projectTypes';

/** Only these project types are paid at a price that customer and cleaner have agreed on. */
export const hasAgreedPrice = (type: string) => type === PROJECT_TYPES.cleaning || type === PROJECT_TYPES.welcoming;

/** Returns the price of a project type at a property, with the cleaner's request to change it, if there is one. */
export const priceEntryOf = ({ project_types_with_price_change_requests: entries }: Partial<CustomerProperty>, type: string | undefined) =>
  entries?.find(({ id, key }) => id && key === type);
