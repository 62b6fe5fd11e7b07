/*
 * Takes uploads in two steps. A signed-in person first names the files and gets one signed address
 * for each; the browser then puts the bytes there, and they can be read back under the same path.
 * The bytes are held in the world's map of uploads, keyed by the generated name.
 */
import type { SignedUrls } from '@/compose/uploadTypes';

import { sendBytes } from '../http/range';
import { Refusal } from '../http/refusal';
import { signedIn } from '../http/session';
import { hash } from '../random';
import type { Feature } from '../sandbox';
import type { Sent } from '../sent';

const TYPES: Record<string, string> = {
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  png: 'image/png',
  webp: 'image/webp',
  gif: 'image/gif',
  mp4: 'video/mp4',
  mov: 'video/quicktime',
};

/**
 * Worked out from the path alone, so nothing has to be remembered between handing out an address
 * and receiving the file.
 */
const signatureOf = (path: string) => hash(`signed ${path}`).toString(36);

/** A page or drawing with scripts would run as one of the app's own: anything unknown is plain data. */
function typeOf(name: string): string {
  const ending = name.split('.').at(-1)!.toLowerCase();
  // The check for an own key matters because the ending comes from the request: "constructor"
  // would otherwise find something that every object inherits.
  return (Object.hasOwn(TYPES, ending) && TYPES[ending]) || 'application/octet-stream';
}

/** Files go straight to an address that is signed for this one file, past the backend. */
export const uploads: Feature = async (app, { sandbox }) => {
  app.post<{ Body: { media_files?: string[] } }>(
    '/v1/feed/medias/signed_urls',
    async (request): Promise<Sent<SignedUrls>> => {
      signedIn(request);
      const { body } = request;
      if (!Array.isArray(body.media_files)) throw new Refusal(422, 'media_files is missing.');
      return {
        presigned_urls: body.media_files.map((original) => {
          // The fresh id keeps two files of the same name apart. Each run of other characters
          // becomes one underscore, so "my photo (1).jpg" ends as "my_photo_1_.jpg" after the id.
          const name = `${sandbox.world.nextId('upload')}-${String(original).replace(/[^\w.-]+/g, '_')}`;
          const path = `/uploads/${name}`;
          return {
            file_name: name,
            original_file_name: original,
            presigned_url: `${path}?signature=${signatureOf(path)}`,
          };
        }),
      };
    },
  );

  // Registered as a plugin of its own so that the change of parsers stays inside it. The route
  // above still needs its JSON body parsed, while here even JSON must arrive as raw bytes.
  await app.register(async (raw) => {
    raw.removeAllContentTypeParsers();
    raw.addContentTypeParser('*', { parseAs: 'buffer' }, (_request, body, done) =>
      done(null, body),
    );

    raw.put<{
      Params: { name: string };
      Querystring: { signature?: string };
      Body: Buffer | undefined;
    }>('/uploads/:name', async ({ params, query, body }, reply) => {
      if (query.signature !== signatureOf(`/uploads/${params.name}`)) {
        throw new Refusal(403, 'The signature does not fit this file.');
      }
      // A request without a body is stored as an empty file, which the route below still finds,
      // since an empty buffer counts as true.
      sandbox.world.uploads.set(params.name, body ?? Buffer.alloc(0));
      return reply.code(200).send();
    });

    raw.get<{ Params: { name: string } }>('/uploads/:name', async (request, reply) => {
      const { name } = request.params;
      const file = sandbox.world.uploads.get(name);
      if (!file) throw new Refusal(404, 'This file was never uploaded.');
      reply.type(typeOf(name)).header('x-content-type-options', 'nosniff');
      return sendBytes(request, reply, file);
    });
  });
};
