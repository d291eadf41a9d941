import formbody from '@fastify/formbody';
import multipart from '@fastify/multipart';
import Fastify, { type FastifyInstance, type FastifyReply, type FastifyRequest } from 'fastify';
import { Server as SocketServer } from 'socket.io';
import { type AnswerOptions, PreparedAnswers } from './answers';
import { serveApp } from './app';
import { areas } from './areas';
import { Chat, type ChatDoing } from './areas/chat/chat';
import { sentInvitations } from './areas/signUp';
import { controls } from './controls';
import { Happenings } from './happenings';
import { speakToSender } from './language';
import { type LoggedRequest, RequestLog } from './log';
import { pictures } from './pictures';
import { requireSession } from './session';
import { Uploads } from './uploads';
import { sendWebPage, WebSite } from './webSite';
import { withHost } from './withHost';
import { createWorld, type World } from './world';

export type Sent = { to: string; kind: string; text: string; code?: string; link?: string };

/** Mock server: consistent data, a log of the requests, and responses that tests have prepared. */
export class Sandbox {
  world: World = createWorld();
  /** E-mails and SMS that the server would have sent, newest last. */
  outbox = sentInvitations(this.world);
  onSend?: (message: Sent) => void;
  url = '';
  readonly uploads = new Uploads();
  readonly webSite = new WebSite(this);
  readonly happenings = new Happenings(this);
  readonly chatService = new Chat(() => this.world);

  private readonly fastify: FastifyInstance = Fastify({ routerOptions: { ignoreTrailingSlash: true }, forceCloseConnections: true });
  private readonly events = new SocketServer(this.fastify.server, { cors: { origin: '*' } });
  private readonly log = new RequestLog(this.uploads);
  private readonly answers = new PreparedAnswers();

  /** `dist` is the folder of the built app, relative to the project's folder. */
  static async start({ port = 0, host = '127.0.0.1', dist = process.env.DIST ?? 'dist' } = {}) {
    const sandbox = new Sandbox();
    await sandbox.build(dist);
    sandbox.happenings.start();
    sandbox.chatService.start(sandbox.fastify.server);
    sandbox.url = await sandbox.fastify.listen({ port, host });
    return sandbox;
  }

  async stop() {
    this.happenings.stop();
    this.chatService.stop();
    this.answers.clear();
    await this.events.close();
    await this.fastify.close();
  }

  /** Restores the initial data. Removes prepared responses, logged requests and uploads. */
  reset() {
    this.world = createWorld();
    this.outbox = sentInvitations(this.world);
    this.answers.clear();
    this.log.clear();
    this.uploads.clear();
  }

  /** Replaces the usual response. `*` in the path matches any text. `release` lets held requests continue. */
  answer(method: string, path: string, options: AnswerOptions = {}) {
    const id = this.answers.add({ method, path, ...options });
    return { id, release: () => this.answers.release(id) };
  }

  clearAnswers() {
    this.answers.clear();
  }

  release(id: string) {
    return this.answers.release(id);
  }

  /** Returns the requests so far, in order. Filters by method and path, if given (`*` as in `answer`). */
  requests(method?: string, path?: string): LoggedRequest[] {
    return this.log.list(method, path);
  }

  /** Runs planned actions of other people now: all, or those with this name. Returns their number. */
  letHappen(what?: string) {
    return this.happenings.happen((one) => !what || one.what === what);
  }

  /** Performs an action of another person in the chat, e.g. writing a message. */
  chat(doing: ChatDoing) {
    this.chatService.act(doing);
  }

  /** Returns the files of a form, with the URLs where they are stored. */
  filesOf({ body }: FastifyRequest) {
    return this.log.list().find((logged) => logged.body === body)?.files ?? [];
  }

  clearRequests() {
    this.log.clear();
  }

  /** Sends an event to the app over the event socket. */
  emit(event: string, payload: unknown) {
    this.events.emit(event, payload);
  }

  send(message: Sent) {
    this.outbox.push(message);
    this.onSend?.(message);
  }

  private async build(dist: string) {
    const { fastify } = this;
    await fastify.register(formbody);
    await fastify.register(multipart, { limits: { fileSize: 200 * 1024 * 1024 } });
    fastify.addContentTypeParser('application/json', { parseAs: 'string' }, (_request, body, done) => {
      try {
        done(null, body === '' ? undefined : JSON.parse(String(body)));
      } catch (error) {
        done(Object.assign(error as Error, { statusCode: 400 }));
      }
    });
    fastify.addHook('onRequest', allowOtherOrigins);
    fastify.addHook('onSend', nameHostOfPictures);
    fastify.addHook('preHandler', (request, reply) => this.log.add(request, reply));
    fastify.addHook('preHandler', requireJson);
    fastify.addHook('preHandler', (request, reply) => this.answers.apply(request, reply));
    fastify.addHook('preHandler', requireSession(this));
    fastify.addHook('preHandler', speakToSender(this));
    for (const area of areas) area(fastify, this);
    pictures(fastify);
    this.uploads.serve(fastify);
    this.webSite.serve(fastify);
    controls(fastify, this);
    serveApp(fastify, dist);
  }
}

async function allowOtherOrigins({ method, headers }: FastifyRequest, reply: FastifyReply) {
  reply.header('access-control-allow-origin', headers.origin ?? '*');
  reply.header('access-control-allow-headers', headers['access-control-request-headers'] ?? '*');
  reply.header('access-control-allow-methods', 'GET, POST, PUT, PATCH, DELETE');
  reply.header('access-control-max-age', '600');
  if (method === 'OPTIONS') return reply.code(204).send();
}

/** Sends a web page instead of data if the request doesn't ask for JSON, because the real server may do so. */
async function requireJson({ headers, url }: FastifyRequest, reply: FastifyReply) {
  if (/^\/(api|oauth)\//.test(url) && !headers.accept?.includes('application/json')) return sendWebPage(reply, 'Zelmo');
}

async function nameHostOfPictures({ headers, url }: FastifyRequest, _reply: FastifyReply, payload: unknown) {
  return typeof payload === 'string' && !url.startsWith('/__sandbox') ? withHost(payload, headers.host) : payload;
}
