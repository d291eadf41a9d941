import { readFileSync } from 'node:fs';
import type { FastifyInstance } from 'fastify';

const colors = ['#2298AC', '#29C2AF', '#F57846', '#408FE5', '#7070EF', '#42CB83'];

// Relative to the project's folder, because `import.meta` doesn't work here in Playwright's test runner.
const room = readFileSync('sandbox/videos/room.mp4');

/**
 * Serves a picture for every URL below `/pictures`: the name's initials on a coloured background, a short video for `.mp4`, a page for
 * `.pdf`.
 */
export function pictures(fastify: FastifyInstance) {
  fastify.get<{ Params: { name: string } }>('/pictures/:name', ({ params }, reply) => {
    if (params.name.endsWith('.mp4')) return reply.type('video/mp4').send(room);
    if (params.name.endsWith('.pdf')) return reply.type('application/pdf').send(document(params.name.slice(0, -4)));
    const name = params.name.replace(/\.\w+$/, '').replace(/[^\p{L}\p{N}-]/gu, '');
    const color = colors[[...name].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % colors.length];
    const initials = name
      .split('-')
      .map((word) => word.charAt(0).toUpperCase())
      .join('')
      .slice(0, 2);
    return reply
      .type('image/svg+xml')
      .send(
        `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="400" viewBox="0 0 400 400"><rect width="400" height="400" fill="${color}"/><text x="200" y="200" dy=".35em" text-anchor="middle" font-family="sans-serif" font-size="150" fill="#fff">${initials}</text></svg>`,
      );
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
