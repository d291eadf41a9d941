/*
 * Collects the functions that add the server's routes into one list, so that whoever starts the
 * server can go through it without knowing the single areas. The list itself registers nothing. A
 * new area needs an import and an entry here, and its paths mustn't clash with those of another,
 * because Fastify refuses a route that exists already.
 */
import type { FastifyInstance } from 'fastify';
import type { Sandbox } from '../sandbox';
import { account } from './account';
import { accountSetup } from './accountSetup';
import { application } from './application';
import { ardenic } from './ardenic';
import { auth } from './auth';
import { chat } from './chat';
import { confirmations } from './confirmations';
import { customers } from './customers';
import { home } from './home';
import { instantBids } from './instantBids';
import { integrations } from './integrations';
import { notifications } from './notifications';
import { offers } from './offers';
import { oneTimeCodes } from './oneTimeCodes';
import { payments } from './payments';
import { placeSearch } from './places';
import { profile } from './profile';
import { projects } from './projects';
import { signUp } from './signUp';
import { stripeExpress } from './stripeExpress';
import { translations } from './translations';

/**
 * An area leaves its result on the server instead of returning it. Areas with several parts, such
 * as `home`, can hand both arguments on to them.
 */
export type Area = (fastify: FastifyInstance, sandbox: Sandbox) => void;

/** Routes of the server, one module for each area of the app. */
export const areas: Area[] = [
  auth,
  oneTimeCodes,
  signUp,
  confirmations,
  account,
  accountSetup,
  application,
  ardenic,
  chat,
  customers,
  home,
  instantBids,
  integrations,
  notifications,
  payments,
  offers,
  placeSearch,
  profile,
  projects,
  stripeExpress,
  translations,
];
