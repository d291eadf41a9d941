import { readdirSync, readFileSync } from 'node:fs';
import type { FastifyInstance } from 'fastify';

// Relative to the project's folder, because `import.meta` doesn't work here in Playwright's test runner.
const folder = 'sandbox/pictures';
const room = readFileSync('sandbox/videos/room.mp4');
const drawings = ['', 'homes/', 'people/'].flatMap((group) => readdirSync(`${folder}/${group}`).map((name) => group + name));

/** Serves a picture for every URL below `/pictures`: the drawing, or `other.png` if there is none. `.mp4` gets a short video, `.pdf` a page. */
export function pictures(fastify: FastifyInstance) {
  fastify.get<{ Params: { '*': string } }>('/pictures/*', ({ params }, reply) => {
    const name = params['*'];
    if (name.endsWith('.mp4')) return reply.type('video/mp4').send(room);
    if (name.endsWith('.pdf')) return reply.type('application/pdf').send(document(name.slice(0, -4)));
    const other = name.startsWith('people/') ? 'people/other.png' : 'other.png';
    return reply.type('image/png').send(readFileSync(`${folder}/${drawings.includes(name) ? name : other}`));
  });
}

function document(name: string) {
  const text = `BT /F 24 Tf 60 320 Td (${name.replace(/[^\w -]/g, '')}) Tj ET`;
  return [
    '%PDF-1.4',
    '1 0 obj<</Type/Catalog/Pages 2 0 R>>endobj',
    '2 0 obj<</Type/Pages/Kids[3 0 R]/Count 1>>endobj',
    '3 0 obj<</Type/Page/Parent 2 0 R/MediaBox[0 0 300 400]/Contents 4 0 R/Resources<</Font<</F 5 0 R>>>>>>endobj',
    `4 0 obj<</Length ${text.length}>>stream\n${text}\nendstream endobj`,
    '5 0 obj<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>endobj',
    'trailer<</Root 1 0 R>>',
  ].join('\n');
}
