import { extname } from 'node:path';
import type { FastifyInstance } from 'fastify';

export type Upload = { name: string; type: string; content: Buffer };

/** Files that the app has uploaded. Each has its own URL, which keeps the file extension. */
export class Uploads {
  private files: Upload[] = [];

  /** Returns the URL, without a host. */
  keep(file: Upload) {
    this.files.push(file);
    return `/uploads/${this.files.length}${extname(file.name) || endings[file.type] || ''}`;
  }

  clear() {
    this.files = [];
  }

  serve(fastify: FastifyInstance) {
    fastify.get<{ Params: { name: string } }>('/uploads/:name', ({ params, headers }, reply) => {
      const file = this.files[Number.parseInt(params.name, 10) - 1];
      if (!file) return reply.code(404).send({});
      reply.type(file.type).header('accept-ranges', 'bytes');
      const [, first, last] = /^bytes=(\d+)-(\d*)$/.exec(headers.range ?? '') ?? [];
      if (first === undefined) return reply.send(file.content);
      // Browsers can only seek in a video if the server supports range requests.
      const end = Math.min(last ? Number(last) : file.content.length - 1, file.content.length - 1);
      return reply
        .code(206)
        .header('content-range', `bytes ${first}-${end}/${file.content.length}`)
        .send(file.content.subarray(Number(first), end + 1));
    });
  }
}

const endings: Record<string, string> = { 'image/jpeg': '.jpg', 'image/jpg': '.jpg', 'image/png': '.png', 'video/mp4': '.mp4' };
