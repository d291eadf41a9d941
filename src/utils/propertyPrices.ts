import type { CustomerProperty } from '../services/customers';
import { PROJECT_TYPES } from './projectTypes';

/** Only these are paid by a price that customer and cleaner have agreed on. */
export const hasAgreedPrice = (type: string) => type === PROJECT_TYPES.cleaning || type === PROJECT_TYPES.welcoming;

/** What one kind of project brings at a home, and what the cleaner has asked for instead. */
export const priceEntryOf = ({ project_types_with_price_change_requests: entries }: Partial<CustomerProperty>, type: string | undefined) =>
  entries?.find(({ id, key }) => id && key === type);
