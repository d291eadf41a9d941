import { type ErrorHandling, http } from './http';

const express = '/api/3.0/contractor/stripe-express';
const instantPayouts = '/api/3.0/contractor/instant-payouts';

export type MissingRequirements = { accountType: string | null; hasMissingFutureRequirements: boolean };

/** Returns whether Stripe needs more information about the payout account. */
export async function fetchMissingRequirements(config?: ErrorHandling): Promise<MissingRequirements> {
  const { data } = await http.get<{ data: MissingRequirements }>(`${express}/has-missing-requirements`, { answer: 'record', ...config });
  return data.data;
}

export type AdditionalAccountMissingRequirements = Pick<MissingRequirements, 'hasMissingFutureRequirements'>;

/** Like `fetchMissingRequirements`, for the account that is being set up while the main one isn't enabled. */
export async function fetchAdditionalAccountMissingRequirements(config?: ErrorHandling): Promise<AdditionalAccountMissingRequirements> {
  const { data } = await http.get<{ data: AdditionalAccountMissingRequirements }>(
    `${express}/additional-account-has-missing-requirements`,
    { answer: 'record', ...config },
  );
  return data.data;
}

export async function fetchIsCountrySupportedByStripe(config?: ErrorHandling): Promise<boolean | undefined> {
  const { data } = await http.get<{ data?: { isContractorFromSupportedCountry: boolean } }>(
    `${express}/is-contractor-from-supported-country/`,
    { answer: 'record', ...config },
  );
  return data.data?.isContractorFromSupportedCountry;
}

/** Returns a URL to the cleaner's Stripe account. Anybody who opens it is logged in. */
export async function fetchStripeLoginLink(): Promise<string | undefined> {
  const { data } = await http.get<{ data?: { link?: string } }>(`${express}/login-link`, { answer: 'record' });
  return data.data?.link;
}

export type InstantPayoutsData = {
  hasInstantPayoutsEnabled: boolean;
  isEligibleForInstantPayouts: boolean;
  /** Whether the bank account or card for payouts supports instant ones. */
  defaultPayoutAccountInstantEligible: boolean;
  /** Whether to tell the cleaner that instant payouts are now enabled. */
  openInstantPayoutEnabledDialog: boolean;
};

export async function fetchInstantPayoutsData(config?: ErrorHandling): Promise<InstantPayoutsData | undefined> {
  const { data } = await http.get<{ data?: InstantPayoutsData }>(`${instantPayouts}/contractor-data`, { answer: 'record', ...config });
  return data.data;
}

export async function saveInstantPayouts(enabled: boolean): Promise<void> {
  await http.post(`${instantPayouts}/store`, { enabled });
}
