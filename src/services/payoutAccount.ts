import { type ErrorHandling, http } from './http';

const express = '/api/3.0/contractor/stripe-express';
const instantPayouts = '/api/3.0/contractor/instant-payouts';

export type MissingRequirements = { accountType: string | null; hasMissingFutureRequirements: boolean };

/** What Stripe still wants to know for the payout account. */
export async function fetchMissingRequirements(config?: ErrorHandling): Promise<MissingRequirements> {
  const { data } = await http.get<{ data: MissingRequirements }>(`${express}/has-missing-requirements`, { answer: 'record', ...config });
  return data.data;
}

export type AdditionalAccountMissingRequirements = Pick<MissingRequirements, 'hasMissingFutureRequirements'>;

/** The same for the account that is being set up while the main one isn't enabled. */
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

/** An address that signs in whoever has it to the cleaner's account at Stripe. */
export async function fetchStripeLoginLink(): Promise<string | undefined> {
  const { data } = await http.get<{ data?: { link?: string } }>(`${express}/login-link`, { answer: 'record' });
  return data.data?.link;
}

export type InstantPayoutsData = {
  hasInstantPayoutsEnabled: boolean;
  isEligibleForInstantPayouts: boolean;
  /** False when the bank account or card that payouts go to takes no instant ones. */
  defaultPayoutAccountInstantEligible: boolean;
  /** The platform wants the cleaner to hear that instant payouts are on now. */
  openInstantPayoutEnabledDialog: boolean;
};

export async function fetchInstantPayoutsData(config?: ErrorHandling): Promise<InstantPayoutsData | undefined> {
  const { data } = await http.get<{ data?: InstantPayoutsData }>(`${instantPayouts}/contractor-data`, { answer: 'record', ...config });
  return data.data;
}

export async function saveInstantPayouts(enabled: boolean): Promise<void> {
  await http.post(`${instantPayouts}/store`, { enabled });
}
