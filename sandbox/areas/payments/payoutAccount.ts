/*
 * Simulates a cleaner's payout account at Stripe and the settings for instant payouts. The state
 * lives on each account: the routes report it to the app, and two web pages stand for Stripe's own
 * site. The buttons on both pages run `connectPayoutAccount`, which enables the account and clears
 * what was missing. Until the contractor is marked as enabled, `customersPay` makes no payout.
 */
import type { FastifyInstance } from 'fastify';
import type { Sandbox } from '../../sandbox';
import { accountOf } from '../../session';
import type { Account } from '../accounts';

/**
 * Returns new objects on each call, so that accounts don't share their settings.
 */
export const createPayoutAccount = () => ({
  payoutAccount: {
    /** Whether Stripe needs more information, for the current account and for one that is being set up. */
    lacksInformation: false,
    newAccountLacksInformation: false,
  },
  instantPayouts: {
    hasInstantPayoutsEnabled: false,
    isEligibleForInstantPayouts: true,
    defaultPayoutAccountInstantEligible: true,
    openInstantPayoutEnabledDialog: false,
  },
});

/**
 * Compared with the contractor's country by exact spelling. A country that isn't listed counts as
 * supported.
 */
const unserved = ['Argentina', 'Panama', 'Venezuela'];

/**
 * Changes the account in place and can run repeatedly with the same result. It also removes the
 * open requirement for a payment account, so that this step no longer counts as missing.
 */
export function connectPayoutAccount({ contractor, payoutAccount }: Account) {
  Object.assign(contractor, { stripe_id: 'acct_sandbox', is_stripe_account_enabled: true, stripeType: 'express' });
  contractor.missingRequirements = contractor.missingRequirements.filter(({ requirement }) => requirement !== 'payment_account');
  // Clears both flags, because the same function serves the first setup and the later sending of
  // missing information.
  Object.assign(payoutAccount, { lacksInformation: false, newAccountLacksInformation: false });
}

export function payoutAccount(fastify: FastifyInstance, sandbox: Sandbox) {
  const express = '/api/3.0/contractor/stripe-express';
  const instantPayouts = '/api/3.0/contractor/instant-payouts';

  fastify.get(`${express}/has-missing-requirements`, (request) => {
    const { contractor, payoutAccount } = accountOf(sandbox.world, request);
    return { data: { accountType: contractor.stripeType, hasMissingFutureRequirements: payoutAccount.lacksInformation } };
  });
  fastify.get(`${express}/additional-account-has-missing-requirements`, (request) => ({
    data: { hasMissingFutureRequirements: accountOf(sandbox.world, request).payoutAccount.newAccountLacksInformation },
  }));
  fastify.get(`${express}/is-contractor-from-supported-country`, (request) => ({
    data: { isContractorFromSupportedCountry: !unserved.includes(accountOf(sandbox.world, request).contractor.country) },
  }));
  // `linkTo` gives a path for this account. The host is taken from the request, so the link works
  // under the address at which the app reached the sandbox.
  fastify.get(`${express}/login-link`, (request) => {
    const link = sandbox.webSite.linkTo('/stripe/dashboard', accountOf(sandbox.world, request).id);
    return { data: { link: `http://${request.headers.host}${link}` } };
  });

  fastify.get(`${instantPayouts}/contractor-data`, (request) => {
    // Within this handler, the name means the account's settings and hides the path of the same
    // name above.
    const { instantPayouts } = accountOf(sandbox.world, request);
    // The copy must be made before the flag is reset. Otherwise the answer would already say
    // false, and the app would never be told to open the dialog.
    const data = { ...instantPayouts };
    // The server asks for this dialog only once.
    instantPayouts.openInstantPayoutEnabledDialog = false;
    return { data };
  });
  fastify.post<{ Body: { enabled?: unknown } }>(`${instantPayouts}/store`, (request, reply) => {
    const { enabled } = request.body;
    // Accepts real booleans only. The text 'true' or the number 1 is refused, and the setting
    // stays as it was.
    if (typeof enabled !== 'boolean') return reply.code(422).send({ message: 'The enabled field must be true or false.' });
    accountOf(sandbox.world, request).instantPayouts.hasInstantPayoutsEnabled = enabled;
    return {};
  });

  sandbox.webSite.add('/contractor/stripe-express/account-link', {
    title: 'Set up your payout account',
    text: '<p>Stripe asks for your name, your address and your bank account.</p>',
    button: { label: 'Connect my bank account', press: connectPayoutAccount },
  });
  sandbox.webSite.add('/stripe/dashboard', {
    title: 'Stripe Express',
    text: '<p>Your balance, your payouts, your details.</p>',
    button: { label: 'Send the missing information', press: connectPayoutAccount },
  });
}
