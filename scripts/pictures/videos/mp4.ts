/** One encoded picture of a video. */
export interface Frame {
  data: Buffer;
  /** Can be drawn without those before it. */
  isKey: boolean;
}

export interface Video {
  width: number;
  height: number;
  framesPerSecond: number;
  frames: readonly Frame[];
  /** What a player has to know of the H.264 stream: the content of its `avcC` box. */
  description: Buffer;
}

/** Bytes, and numbers as [value, bytes]. */
type Part = Buffer | string | readonly [value: number, bytes: 1 | 2 | 4];

const bytesOf = (part: Part): Buffer => {
  if (Buffer.isBuffer(part)) return part;
  if (typeof part === 'string') return Buffer.from(part, 'latin1');
  const [value, size] = part;
  const bytes = Buffer.alloc(size);
  bytes.writeUIntBE(value, 0, size);
  return bytes;
};

function box(type: string, ...parts: Part[]): Buffer {
  const content = Buffer.concat(parts.map(bytesOf));
  return Buffer.concat([bytesOf([content.length + 8, 4]), Buffer.from(type, 'latin1'), content]);
}

const u16 = (value: number) => [value, 2] as const;
const u32 = (value: number) => [value, 4] as const;
const zeros = (count: number) => Buffer.alloc(count);
/** Version and flags, which most boxes begin with. */
const plain = u32(0);

/** Neither turned nor mirrored. */
const UPRIGHT = Buffer.concat(
  [0x10000, 0, 0, 0, 0x10000, 0, 0, 0, 0x40000000].map((value) => bytesOf(u32(value))),
);

const sampleEntry = ({ width, height, description }: Video): Buffer =>
  box(
    'avc1',
    zeros(6),
    u16(1),
    zeros(16),
    u16(width),
    u16(height),
    u32(0x480000),
    u32(0x480000),
    u32(0),
    u16(1),
    zeros(32),
    u16(24),
    u16(0xffff),
    box('avcC', description),
  );

/** Where and how long each frame is. All of them lie in one piece from `offset` on. */
function sampleTable(video: Video, offset: number): Buffer {
  const { frames } = video;
  const keys = frames.flatMap(({ isKey }, index) => (isKey ? [u32(index + 1)] : []));
  return box(
    'stbl',
    box('stsd', plain, u32(1), sampleEntry(video)),
    box('stts', plain, u32(1), u32(frames.length), u32(1)),
    box('stss', plain, u32(keys.length), ...keys),
    box('stsc', plain, u32(1), u32(1), u32(frames.length), u32(1)),
    box('stsz', plain, u32(0), u32(frames.length), ...frames.map(({ data }) => u32(data.length))),
    box('stco', plain, u32(1), u32(offset)),
  );
}

/** Times are counted in frames. */
function movie(video: Video, offset: number): Buffer {
  const { width, height, frames, framesPerSecond } = video;
  const length = [u32(framesPerSecond), u32(frames.length)] as const;
  const media = box(
    'mdia',
    box('mdhd', plain, zeros(8), ...length, u16(0x55c4), u16(0)),
    box('hdlr', plain, u32(0), 'vide', zeros(12), 'Video\0'),
    box(
      'minf',
      box('vmhd', u32(1), zeros(8)),
      box('dinf', box('dref', plain, u32(1), box('url ', u32(1)))),
      sampleTable(video, offset),
    ),
  );
  const track = box(
    'trak',
    box(
      'tkhd',
      u32(3),
      zeros(8),
      u32(1),
      u32(0),
      u32(frames.length),
      zeros(16),
      UPRIGHT,
      u32(width << 16),
      u32(height << 16),
    ),
    media,
  );
  return box(
    'moov',
    box(
      'mvhd',
      plain,
      zeros(8),
      ...length,
      u32(0x10000),
      u16(0x100),
      zeros(10),
      UPRIGHT,
      zeros(24),
      u32(2),
    ),
    track,
  );
}

/** A file that plays while it still loads: what describes the frames comes before them. */
export function toMp4(video: Video): Buffer {
  const type = box('ftyp', 'isom', u32(0x200), 'isomiso2avc1mp41');
  const offset = type.length + movie(video, 0).length + 8;
  return Buffer.concat([
    type,
    movie(video, offset),
    box('mdat', ...video.frames.map(({ data }) => data)),
  ]);
}
