import type { FastifyReply, FastifyRequest } from 'fastify';

interface Part {
  from: number;
  /** Not included. */
  to: number;
}

/** "bytes=100-199", "bytes=100-" or "bytes=-100"; null when it lies outside of the file. */
function readRange(header: string | undefined, size: number): Part | null | undefined {
  const found = /^bytes=(\d*)-(\d*)$/.exec(header ?? '');
  if (!found || found[0] === 'bytes=-') return undefined;
  const [, first, last] = found;
  const part = first
    ? { from: Number(first), to: last ? Math.min(size, Number(last) + 1) : size }
    : { from: Math.max(0, size - Number(last)), to: size };
  return part.from < part.to ? part : null;
}

/** Sends a file, or the piece of it that a player asks for: without pieces nobody can jump within a video. */
export function sendBytes(
  request: FastifyRequest,
  reply: FastifyReply,
  file: Buffer,
): FastifyReply {
  reply.header('accept-ranges', 'bytes');
  const part = readRange(request.headers.range, file.length);
  if (part === undefined) return reply.send(file);
  if (part === null)
    return reply.code(416).header('content-range', `bytes */${file.length}`).send();
  return reply
    .code(206)
    .header('content-range', `bytes ${part.from}-${part.to - 1}/${file.length}`)
    .send(file.subarray(part.from, part.to));
}
