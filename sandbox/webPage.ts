import type { FastifyReply } from 'fastify';

/** A page of the platform's web site, so that a link that leads out of the app ends somewhere. */
export const sendWebPage = (reply: FastifyReply, title: string, text = '') =>
  reply.type('text/html; charset=utf-8').send(`<title>Zelmo</title><h1>${title}</h1><p>${text}</p>`);
