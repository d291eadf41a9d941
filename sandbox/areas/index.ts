import type { FastifyInstance } from 'fastify';
import type { Sandbox } from '../sandbox';
import { account } from './account';
import { application } from './application';
import { auth } from './auth';
import { chat } from './chat';
import { confirmations } from './confirmations';
import { customers } from './customers';
import { home } from './home';
import { notifications } from './notifications';
import { oneTimeCodes } from './oneTimeCodes';
import { placeSearch } from './places';
import { projects } from './projects';
import { signUp } from './signUp';
import { translations } from './translations';

export type Area = (platform: FastifyInstance, sandbox: Sandbox) => void;

/** What the platform answers, one module for each area of the app. */
export const areas: Area[] = [
  auth,
  oneTimeCodes,
  signUp,
  confirmations,
  account,
  application,
  chat,
  customers,
  home,
  notifications,
  placeSearch,
  projects,
  translations,
];
