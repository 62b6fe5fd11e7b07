import { planCopy } from './planCopy';
import { NoCopy, type PickedFile, type PickOptions, type SendOptions } from './types';

const JPEG_QUALITY = 0.8;
const LONGEST_READING_MS = 10_000;

/**
 * What the app needs to know of the files that were chosen in a browser. It can't keep people from
 * choosing too many: one beyond the limit tells that they did, and the others are not read. Those that
 * can't be taken don't count.
 */
export async function browserFiles(files: File[], options: PickOptions): Promise<PickedFile[]> {
  const most = options.maxFiles ? options.maxFiles + 1 : files.length;
  const read: PickedFile[] = [];
  const missing = () => most - read.filter(({ problem }) => !problem).length;
  while (read.length < files.length && missing() > 0) {
    const next = files.slice(read.length, read.length + missing());
    read.push(...(await Promise.all(next.map((file) => browserFile(file, options)))));
  }
  return read;
}

async function browserFile(file: File, options: PickOptions): Promise<PickedFile> {
  const kind = file.type.split('/')[0];
  // Browsers tell the type by the ending of the name. Without one, the content has to tell.
  const video = kind === 'video' || kind === '' ? await readVideo(file) : undefined;
  if (kind === 'video' || video?.width) {
    const mime = file.type || 'video/mp4';
    return { path: address(file, mime), mime, size: file.size, ...video };
  }
  const mime = file.type || 'image/jpeg';
  const refused = { path: '', name: file.name, mime, size: file.size };
  if (kind !== 'image' && kind !== '') return { ...refused, problem: 'neither photo nor video' };

  const picture = await smallerCopy(file, options).catch(() => undefined);
  if (!picture) return { ...refused, problem: 'unreadable' };
  return { path: picture.path ?? address(file, mime), mime, size: file.size, ...picture };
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

/** The size alone where the picture can go as it is. Fails for one that this browser can't show. */
export async function smallerCopy(file: Blob, options: SendOptions): Promise<Partial<PickedFile>> {
  const picture = await createImageBitmap(file);
  try {
    const content = new Uint8Array(await file.arrayBuffer());
    const read = (start: number, length: number) => content.subarray(start, start + length);
    const plan = planCopy(picture, read, options);
    const { width, height } = plan?.size ?? picture;
    const copy = plan && (await draw(picture, width, height, plan.mime));
    if (copy) {
      const data = options.includeBase64 ? await inBase64(copy) : undefined;
      return { path: address(copy, plan.mime), mime: plan.mime, width, height, data };
    }
    if (plan?.isNeeded) throw new NoCopy();
    return { width: picture.width, height: picture.height };
  } finally {
    picture.close();
  }
}

function draw(picture: ImageBitmap, width: number, height: number, mime: string) {
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  const drawing = canvas.getContext('2d');
  if (!drawing) return undefined;
  if (mime === 'image/jpeg') {
    // Holes in the picture would turn black.
    drawing.fillStyle = 'white';
    drawing.fillRect(0, 0, width, height);
  }
  drawing.imageSmoothingQuality = 'high';
  drawing.drawImage(picture, 0, 0, width, height);
  return new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, mime, JPEG_QUALITY));
}

function inBase64(content: Blob): Promise<string> {
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result).split(',')[1] ?? '');
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(content);
  });
}
