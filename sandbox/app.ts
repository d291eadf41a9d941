import { createReadStream, existsSync, statSync } from 'node:fs';
import { extname, join, normalize, resolve, sep } from 'node:path';
import type { FastifyInstance } from 'fastify';
import { isServerPath } from './paths';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.mp3': 'audio/mpeg',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wav': 'audio/wav',
};

/** Serves the built app on the server's own origin. Pages that no route handles get the app's `index.html`. */
export function serveApp(fastify: FastifyInstance, folder: string) {
  const dist = resolve(folder);
  fastify.setNotFoundHandler(({ method, url }, reply) => {
    const { pathname } = new URL(url, 'http://sandbox');
    if (method !== 'GET' || isServerPath(pathname)) return reply.code(404).send({});
    const file = fileOf(dist, pathname);
    if (!file) return reply.code(404).send({});
    if (!existsSync(file))
      return reply
        .code(503)
        .type(types['.html'] as string)
        .send('The app is not built yet: run "npm run build:web".');
    return reply.type(types[extname(file)] ?? 'application/octet-stream').send(createReadStream(file));
  });
}

/** Returns the app's page for paths without a file extension, and never a file outside the build's folder. */
function fileOf(dist: string, pathname: string) {
  const file = normalize(join(dist, decodeURIComponent(pathname)));
  if (file.startsWith(dist + sep) && existsSync(file) && statSync(file).isFile()) return file;
  return extname(pathname) === '' ? join(dist, 'index.html') : undefined;
}
