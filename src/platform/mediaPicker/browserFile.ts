import { scaledDown } from './scale';
import {
  mayHoldNotes,
  NOT_MEDIA,
  PickerError,
  UNREADABLE_PICTURE,
  type PickedFile,
  type PickOptions,
  type SendOptions,
} from './types';

const JPEG_QUALITY = 0.8;
const LONGEST_READING_MS = 10_000;

/**
 * The photos and videos among files that were chosen in a browser. It can't keep people from choosing
 * too many: one beyond the limit tells that they did, and the others are not read.
 */
export async function browserFiles(files: File[], options: PickOptions): Promise<PickedFile[]> {
  const read = options.maxFiles ? files.slice(0, options.maxFiles + 1) : files;
  const described = await Promise.all(read.map((file) => browserFile(file, options)));
  const media = described.filter((file) => file !== undefined);
  if (files.length > 0 && media.length === 0) throw new PickerError(NOT_MEDIA);
  return media;
}

/**
 * What the app needs to know of a file chosen in a browser. Nothing for other kinds of file, and for
 * pictures that this browser can't show: broken ones, or those of some phones.
 */
async function browserFile(file: File, options: PickOptions): Promise<PickedFile | undefined> {
  const kind = file.type.split('/')[0];
  // Browsers tell the type by the ending of the name. Without one, the content has to tell.
  const video = kind === 'video' || kind === '' ? await readVideo(file) : undefined;
  if (kind === 'video' || video?.width) {
    const mime = file.type || 'video/mp4';
    return { path: address(file, mime), mime, size: file.size, ...video };
  }
  if (kind !== 'image' && kind !== '') return undefined;

  const picture = await readPicture(file);
  if (!picture) return undefined;
  const mime = file.type || 'image/jpeg';
  const original = {
    path: address(file, mime),
    mime,
    size: file.size,
    width: picture.width,
    height: picture.height,
  };
  const copy = await smallerCopy(file, picture, options);
  picture.close();
  if (options.includeBase64 && !copy?.data) throw new PickerError(UNREADABLE_PICTURE);
  return { ...original, ...copy };
}

/**
 * An address for the content. Everything behind the # is ignored when it is read, but gives the
 * file a name with an ending as its last piece, as on phones.
 */
function address(content: Blob, mime: string): string {
  const url = URL.createObjectURL(content);
  const ending =
    (content instanceof File && /\.(\w+)$/.exec(content.name)?.[1]) || mime.split('/')[1];
  return `${url}#/${url.split('/').at(-1)}.${ending}`;
}

type VideoFacts = Pick<PickedFile, 'duration' | 'width' | 'height'>;

function readVideo(file: File): Promise<VideoFacts | undefined> {
  return new Promise((resolve) => {
    const video = document.createElement('video');
    const url = URL.createObjectURL(file);
    const finish = (facts?: VideoFacts) => {
      clearTimeout(timer);
      video.removeAttribute('src');
      URL.revokeObjectURL(url);
      resolve(facts);
    };
    const timer = setTimeout(finish, LONGEST_READING_MS);

    const look = () => {
      const { duration, videoWidth, videoHeight } = video;
      if (Number.isFinite(duration)) {
        finish({ duration: duration * 1000, width: videoWidth, height: videoHeight });
      } else {
        // Recordings made in a browser don't name their length: it shows at their end.
        video.currentTime = Number.MAX_SAFE_INTEGER;
      }
    };
    video.onloadedmetadata = look;
    video.ondurationchange = () => Number.isFinite(video.duration) && look();
    video.onerror = () => finish();
    video.muted = true;
    video.preload = 'metadata';
    video.src = url;
  });
}

const readPicture = (file: File): Promise<ImageBitmap | undefined> =>
  createImageBitmap(file).catch(() => undefined);

/** Moving pictures stay as they are: a copy would stand still. */
export async function smallerCopy(
  file: Blob,
  picture: ImageBitmap,
  options: SendOptions,
): Promise<Partial<PickedFile> | undefined> {
  const { includeBase64 = false, withoutNotes = false } = options;
  const size = scaledDown(picture, options);
  const isFine = !size && !(withoutNotes && mayHoldNotes(file.type));
  if (!includeBase64 && (isFine || file.type === 'image/gif')) return undefined;

  const { width, height } = size ?? picture;
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  const drawing = canvas.getContext('2d');
  if (!drawing) return undefined;
  const mime = file.type === 'image/png' && !includeBase64 ? 'image/png' : 'image/jpeg';
  if (mime === 'image/jpeg') {
    // Holes in the picture would turn black.
    drawing.fillStyle = 'white';
    drawing.fillRect(0, 0, width, height);
  }
  drawing.imageSmoothingQuality = 'high';
  drawing.drawImage(picture, 0, 0, width, height);

  const copy = await new Promise<Blob | null>((resolve) =>
    canvas.toBlob(resolve, mime, JPEG_QUALITY),
  );
  if (!copy) return undefined;
  return {
    path: address(copy, mime),
    mime,
    width,
    height,
    data: includeBase64 ? await inBase64(copy) : undefined,
  };
}

function inBase64(content: Blob): Promise<string> {
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result).split(',')[1] ?? '');
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(content);
  });
}
