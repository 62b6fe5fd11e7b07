/*
 * Sends a video by its name, or answers that there is none. The file is read whole into memory on
 * each request before sendBytes answers with it.
 */
import { readFile } from 'node:fs/promises';

import { videoFile } from '../data/videos';
import { sendBytes } from '../http/range';
import { notFound } from '../http/refusal';
import type { Feature } from '../sandbox';

export const videos: Feature = async (app) => {
  app.get<{ Params: { name: string } }>('/pictures/videos/:name.mp4', async (request, reply) => {
    const file = videoFile(request.params.name, 'mp4');
    if (!file) throw notFound('This video');
    reply.type('video/mp4').header('cache-control', 'public, max-age=3600');
    return sendBytes(request, reply, await readFile(file));
  });
};
