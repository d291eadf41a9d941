import type { FastifyRequest } from 'fastify';
import type { StoredMedia } from '../../../src/services/job';
import type { Sandbox } from '../../sandbox';

/** The photos and videos that a form brought, as the platform lists them. */
export const storedMedia = (sandbox: Sandbox, request: FastifyRequest): StoredMedia[] =>
  sandbox.filesOf(request).map(({ url, type }) => {
    const id = Number(/\d+/.exec(url)?.[0]) + 900_000;
    if (!type.startsWith('video/')) return { id, url, thumbnail: url, type: 'image' };
    const thumbnail = '/pictures/Video.svg';
    return { id, url, thumbnail, video_thumbnail: thumbnail, video_duration: 3, type: 'video' };
  });
