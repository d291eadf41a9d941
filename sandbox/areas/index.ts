import type { FastifyInstance } from 'fastify';
import type { Sandbox } from '../sandbox';
import { application } from './application';
import { auth } from './auth';
import { customers } from './customers';
import { notifications } from './notifications';
import { projects } from './projects';

export type Area = (platform: FastifyInstance, sandbox: Sandbox) => void;

/** What the platform answers, one module for each area of the app. */
export const areas: Area[] = [auth, application, customers, notifications, projects];
