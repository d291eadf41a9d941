import type { AxiosResponse } from 'axios';
import type { ContractorState } from '../reducers/contractorRecord';
import type { CustomerProperty, PriceChangeRequest } from './customers';
import { http, path } from './http';
import type { ChargeType } from './marketplace';

/** Request for a new price, with the records of the property and the cleaner. */
export type NewPrice = {
  property: Partial<CustomerProperty>;
  contractor: ContractorState;
  charge_type: ChargeType;
  price: number;
  message: string;
  project_type_id?: number;
};

/** Returns the cleaner's requests that customers haven't answered yet. */
export async function fetchPriceChangeRequests(): Promise<PriceChangeRequest[]> {
  return (await http.get<PriceChangeRequest[]>('/api/3.0/pending-price-change-requests', { answer: 'list' })).data;
}

export const askForNewPrice = (propertyId: number, newPrice: NewPrice): Promise<AxiosResponse<unknown>> =>
  http.post(path`/api/3.0/properties/${propertyId}/price-change-requests`, newPrice);

export async function withdrawPriceChangeRequest(propertyId: number, requestId: number): Promise<void> {
  await http.delete(path`/api/3.0/properties/${propertyId}/price-change-requests/${requestId}`);
}
