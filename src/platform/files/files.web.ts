import type { DiscardFile, SendFile } from './types';

const STALLED_AFTER_MS = 60_000;

/** Given up after a minute in which nothing moves. Only the old kind of request tells what does. */
export const sendFile: SendFile = async (path, address, signal) => {
  const content = await (await fetch(path, { signal })).blob();
  return new Promise((resolve, reject) => {
    const request = new XMLHttpRequest();
    let stalled: ReturnType<typeof setTimeout>;
    const stop = () => request.abort();
    const wait = () => {
      clearTimeout(stalled);
      stalled = setTimeout(stop, STALLED_AFTER_MS);
    };
    request.upload.onprogress = wait;
    request.onload = () => resolve(request.status);
    request.onerror = () => reject(new Error('Connection lost'));
    request.onabort = () => reject(new Error('Stopped'));
    request.onloadend = () => {
      clearTimeout(stalled);
      signal.removeEventListener('abort', stop);
    };
    signal.addEventListener('abort', stop);
    request.open('PUT', address);
    // The copy has no type, so that the browser adds no header for it.
    request.send(content.slice());
    wait();
  });
};

export const discardFile: DiscardFile = (path) => URL.revokeObjectURL(path.split('#')[0]!);
