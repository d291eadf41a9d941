import type { FastifyReply, FastifyRequest } from 'fastify';
import { isServerPath, matches } from './paths';
import type { Uploads } from './uploads';

export type LoggedFile = { field: string; name: string; type: string; size: number; url: string };

export type LoggedRequest = {
  method: string;
  path: string;
  /** Still encoded, without the "?". */
  query: string;
  headers: Record<string, string | string[] | undefined>;
  body: unknown;
  files: LoggedFile[];
};

/** Log of the app's requests, in order. It also parses the forms, once for the log and the routes. */
export class RequestLog {
  private requests: LoggedRequest[] = [];

  constructor(private readonly uploads: Uploads) {}

  async add(request: FastifyRequest, _reply: FastifyReply) {
    const [path = '', ...query] = request.url.split('?');
    if (!isServerPath(path)) return;
    const files = request.isMultipart() ? await readForm(request, this.uploads) : [];
    this.requests.push({
      method: request.method,
      path,
      query: query.join('?'),
      headers: request.headers,
      body: request.body ?? null,
      files,
    });
  }

  list(method?: string, path?: string) {
    return this.requests.filter((one) => (!method || one.method === method) && (!path || matches(path, one.path)));
  }

  clear() {
    this.requests = [];
  }
}

/** Stores the form's fields in `request.body` and returns its files. A field that is sent several times becomes a list. */
async function readForm(request: FastifyRequest, uploads: Uploads) {
  const files: LoggedFile[] = [];
  const fields: Record<string, unknown> = {};
  for await (const part of request.parts()) {
    if (part.type === 'file') {
      const content = await part.toBuffer();
      const file = { name: part.filename, type: part.mimetype };
      files.push({ field: part.fieldname, ...file, size: content.length, url: uploads.keep({ ...file, content }) });
    } else {
      const before = fields[part.fieldname];
      fields[part.fieldname] = before === undefined ? part.value : [before, part.value].flat();
    }
  }
  request.body = fields;
  return files;
}
