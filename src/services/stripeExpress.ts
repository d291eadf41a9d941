import { http } from './http';

/** Returns the URL of the web page where the cleaner updates their payout account. */
export async function fetchAccountUpdateLink(): Promise<string> {
  const { data } = await http.get<{ data: { link: string } }>('/api/3.0/contractor/stripe-express/get-magic-account-link', {
    answer: 'record',
  });
  return data.data.link;
}
