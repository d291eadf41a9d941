/*
 * Gives the app a link to a page of the sandbox's own web site, where pressing the button sets the
 * contractor's `stripeType` to "express". Link and page share `updatePage`, so they can't diverge.
 */
import type { FastifyInstance } from 'fastify';
import type { Sandbox } from '../sandbox';

const updatePage = '/stripe-express/update';

/** Migration of payout accounts to Stripe Express. */
export function stripeExpress(fastify: FastifyInstance, sandbox: Sandbox) {
  fastify.get('/api/3.0/contractor/stripe-express/get-magic-account-link', () => ({ data: { link: updatePage } }));
  sandbox.webSite.add(updatePage, {
    title: 'Your payout account',
    text: 'Your account moves to the new payment system.',
    button: {
      label: 'Update my account',
      press: ({ contractor }) => {
        contractor.stripeType = 'express';
      },
    },
  });
}
