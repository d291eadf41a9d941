import type { Customer, CustomerProperty } from '../../../services/customers';

export type PriceChangeParams = {
  property: Partial<CustomerProperty> & Pick<CustomerProperty, 'id'>;
  customer: Pick<Customer, 'full_name'> & Partial<Customer>;
  projectTypeId?: number;
  /** Whether the customers' screen is directly below this one. Otherwise, closing this screen opens it. */
  fromMyCustomers?: boolean;
};

export const testIds = {
  BUTTON_SEND_REQUEST: 'price-change-button-send-request',
  ERROR_LABEL_PRICE: 'price-change-error-label-price',
  INPUT_PRICE: 'price-change-input-price',
};
