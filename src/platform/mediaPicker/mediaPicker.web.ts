import { browserFiles } from './browserFile';
import type { PickMedia, PickOptions } from './types';

const ACCEPT: Record<NonNullable<PickOptions['mediaType']>, string> = {
  any: 'image/*,video/*',
  photo: 'image/*',
  video: 'video/*',
};

/**
 * Shows the browser's own choice of files. It only opens shortly after a press, and older browsers
 * don't say when it is cancelled: then the promise stays open.
 */
function chooseFiles(options: PickOptions, fromCamera: boolean): Promise<File[]> {
  return new Promise((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = ACCEPT[options.mediaType ?? 'any'];
    input.multiple = !fromCamera && !!options.multiple && options.maxFiles !== 1;
    // Phones answer with the camera, computers without one with their files.
    if (fromCamera) input.setAttribute('capture', 'environment');
    input.hidden = true;

    const finish = () => {
      input.remove();
      resolve([...(input.files ?? [])]);
    };
    input.addEventListener('change', finish);
    input.addEventListener('cancel', finish);
    // Safari forgets inputs that are not part of the page.
    document.body.append(input);
    input.click();
  });
}

async function pick(options: PickOptions, fromCamera: boolean) {
  const files = await chooseFiles(options, fromCamera);
  if (files.length > 0) options.onChosen?.();
  return browserFiles(files, options);
}

export const openCamera: PickMedia = (options = {}) => pick(options, true);
export const openGallery: PickMedia = (options = {}) => pick(options, false);
