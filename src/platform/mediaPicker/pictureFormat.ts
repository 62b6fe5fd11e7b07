/** Gives `length` bytes of a file from `start` on, or fewer where it ends. */
export type ReadBytes = (start: number, length: number) => Uint8Array;

interface PictureFormat {
  /** Browsers and phones of every kind show it. */
  isCommon: boolean;
  /** It may say where the picture was taken. */
  hasNotes: boolean;
  isMoving: boolean;
  /** What lies below may show through. */
  hasHoles: boolean;
}

const textOf = (bytes: Uint8Array): string => String.fromCharCode(...bytes);

/** The pieces of which a PNG or a WebP consists, each as its name and first bytes. */
function piecesOf(read: ReadBytes, isPng: boolean): string[] {
  const pieces: string[] = [];
  for (let at = isPng ? 8 : 12; ;) {
    const piece = read(at, 32);
    if (piece.length < 8) return pieces;
    const view = new DataView(piece.buffer, piece.byteOffset);
    const start = textOf(piece);
    // Files that were fetched by half can end in millions of zeros.
    if (start[isPng ? 4 : 0] === '\0') return pieces;
    if (isPng) {
      pieces.push(start.slice(4));
      at += 12 + view.getUint32(0);
    } else {
      const length = view.getUint32(4, true);
      pieces.push(start.slice(0, 4) + start.slice(8));
      at += 8 + length + (length % 2);
    }
  }
}

/** Where editors and converters keep what a photo's camera had noted down. */
const NOTES = /^(eXIf|EXIF|XMP |...t(exif:|XML:com\.adobe\.xmp|Raw profile type))/;
const MOVING = /^(acTL|ANIM)/;

const WITH_HOLES = 0x10;
const mayHaveHoles = (piece: string): boolean =>
  piece.startsWith('VP8L') || (piece.startsWith('VP8X') && (piece.charCodeAt(4) & WITH_HOLES) > 0);

/** Told by its content, since a file may have any name. */
export function pictureFormat(read: ReadBytes): PictureFormat {
  const start = textOf(read(0, 12));
  if (start.startsWith('GIF8')) {
    return { isCommon: true, hasNotes: false, isMoving: true, hasHoles: true };
  }
  const isPng = start.startsWith('\x89PNG');
  if (!isPng && !start.endsWith('WEBP')) {
    const isJpeg = start.startsWith('\xff\xd8');
    return { isCommon: isJpeg, hasNotes: true, isMoving: false, hasHoles: false };
  }
  const pieces = piecesOf(read, isPng);
  return {
    isCommon: true,
    hasNotes: pieces.some((piece) => NOTES.test(piece)),
    isMoving: pieces.some((piece) => MOVING.test(piece)),
    hasHoles: isPng || pieces.some(mayHaveHoles),
  };
}
