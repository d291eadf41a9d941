import type { Customer, CustomerProperty } from '../../../services/customers';

export type PriceChangeParams = {
  property: Partial<CustomerProperty> & Pick<CustomerProperty, 'id'>;
  customer: Pick<Customer, 'full_name'> & Partial<Customer>;
  projectTypeId?: number;
  /** The cleaner goes back there, not to a new one. */
  fromMyCustomers?: boolean;
};

export const testIds = {
  BUTTON_SEND_REQUEST: 'price-change-button-send-request',
  ERROR_LABEL_PRICE: 'price-change-error-label-price',
  INPUT_PRICE: 'price-change-input-price',
};
