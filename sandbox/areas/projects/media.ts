import type { FastifyRequest } from 'fastify';
import type { StoredMedia } from '../../../src/services/job';
import type { Sandbox } from '../../sandbox';

/** Returns the photos and videos of a form in the server's format. */
export const storedMedia = (sandbox: Sandbox, request: FastifyRequest): StoredMedia[] =>
  sandbox.filesOf(request).map(({ url, type }) => {
    const id = Number(/\d+/.exec(url)?.[0]) + 900_000;
    if (!type.startsWith('video/')) return { id, url, thumbnail: url, type: 'image' };
    const thumbnail = '/pictures/Kitchen.png';
    return { id, url, thumbnail, video_thumbnail: thumbnail, video_duration: 3, type: 'video' };
  });
