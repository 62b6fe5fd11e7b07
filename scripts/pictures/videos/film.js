/*
 * Runs in Chromium: paints the frames of a scene and encodes them. `filmScene` is called by `../videos.ts`.
 */

const WIDTH = 480;
/**
 * Both sides are even, as H.264 with halved colour resolution needs. Canvas, encoder and the
 * finished file share this size.
 */
const HEIGHT = 600;
/**
 * Also the time unit of the MP4, where each frame lasts exactly one.
 */
const FRAMES_PER_SECOND = 24;
/**
 * About 60 kB for each second, so a clip of 6 seconds comes to some 360 kB.
 */
const BITS_PER_SECOND = 480_000;

/** Numbers that look random and are the same in every run. */
function seeded(seed) {
  let state = seed;
  return () => {
    // The state stays below 2^32, so the product stays below 2^53 and is exact. The result is at
    // least 0 and below 1.
    state = (state * 1664525 + 1013904223) % 4294967296;
    return state / 4294967296;
  };
}

const mix = (from, to, share) => from + (to - from) * share;
/**
 * Starts and ends without speed: a quarter of the time gives 0.16 of the way, half of it gives
 * 0.5.
 */
const eased = (share) => share * share * (3 - 2 * share);

async function load(address) {
  const image = new Image();
  image.src = address;
  // Waits for the pixels, since `drawImage` would paint nothing for a picture that is still
  // loading.
  await image.decode();
  return image;
}

/** The picture as a hand that isn't quite still would film it. */
function paintPicture(context, image, { from, to }, share, time) {
  // A missing `turn` counts as 0.
  const at = (key) => mix(from[key] ?? 0, to[key] ?? 0, eased(share));
  const sway = [Math.sin(time * 1.7) * 2.2, Math.cos(time * 1.3) * 1.8];
  const turn = (at('turn') * Math.PI) / 180;
  // Room for the corners of a turned picture.
  const room = Math.abs(Math.sin(turn)) * 0.9 + 1.02;
  // The larger ratio makes the picture cover the frame on both axes. A photo of 1000 by 1000 gets
  // 0.6, and 0.612 with zoom 1 and no turn.
  const scale = Math.max(WIDTH / image.width, HEIGHT / image.height) * at('zoom') * room;
  // Keeps the frame from leaving the picture: the centre stays half a view away from each edge.
  // With that photo, a wish for x = 0.22 becomes 0.4. The 8 extra pixels leave 4 on each side for
  // the sway, and a picture smaller than the view is centred.
  const limit = (share_, size, shown) => {
    const margin = shown / 2 / scale / size;
    return margin >= 0.5 ? 0.5 : Math.min(1 - margin, Math.max(margin, share_));
  };
  context.save();
  context.translate(WIDTH / 2, HEIGHT / 2);
  context.rotate(turn);
  context.scale(scale, scale);
  // The sway is meant in pixels of the video, so it is divided by the scale that already applies
  // here.
  context.translate(
    -image.width * limit(at('x'), image.width, WIDTH + 8) + sway[0] / scale,
    -image.height * limit(at('y'), image.height, HEIGHT + 8) + sway[1] / scale,
  );
  context.drawImage(image, 0, 0);
  context.restore();
}

function paintSteam(context, { x, y, width, strength }, time) {
  // Starts anew for every frame, so each puff keeps its own numbers and only `time` moves it. Any
  // moment can therefore be painted on its own, which the still needs.
  const random = seeded(7);
  context.save();
  context.globalCompositeOperation = 'screen';
  for (let puff = 0; puff < 26; puff++) {
    const [offset, speed, size, phase] = [random(), random(), random(), random()];
    // A puff rises in 3.3 to 6.3 seconds and then begins again at 0.
    const life = (time * mix(0.16, 0.3, speed) + phase) % 1;
    const sway = Math.sin(time * 1.1 + phase * 20) * 14 * life;
    const centre = [(x + (offset - 0.5) * width) * WIDTH + sway, (y + 0.06 - life * 0.5) * HEIGHT];
    const radius = mix(16, 70, life) * mix(0.7, 1.3, size);
    // Zero at both ends of a life, which hides the jump back to the start.
    const alpha = Math.sin(life * Math.PI) * 0.3 * strength;
    const soft = context.createRadialGradient(...centre, 0, ...centre, radius);
    soft.addColorStop(0, `rgba(255,255,255,${alpha})`);
    soft.addColorStop(1, 'rgba(255,255,255,0)');
    context.fillStyle = soft;
    context.fillRect(0, 0, WIDTH, HEIGHT);
  }
  context.restore();
}

/** Leaves, sev or sprinkles that somebody throws on at the end. */
function paintFalling(context, colors, time) {
  const random = seeded(11);
  for (let bit = 0; bit < 34; bit++) {
    // Drawn before the `continue`, so a skipped bit still uses up its four numbers and the later
    // ones keep theirs.
    const [column, delay, spin, length] = [random(), random(), random(), random()];
    // Bits start within the first 3.2 seconds and cross the lower edge about 1.2 seconds later. At
    // 1.3 they are far below the frame.
    const fall = (time - delay * 3.2) * 0.85;
    if (fall < 0 || fall > 1.3) continue;
    context.save();
    context.translate(
      column * WIDTH + Math.sin(fall * 5 + spin * 9) * 8,
      (fall * fall - 0.05) * HEIGHT,
    );
    context.rotate(spin * 6 + fall * 7);
    context.fillStyle = colors[bit % colors.length];
    context.beginPath();
    context.roundRect(-6, -2.4, mix(9, 16, length), 5, 2.5);
    context.fill();
    context.restore();
  }
}

function paintSparks(context, time) {
  const random = seeded(5);
  context.save();
  context.globalCompositeOperation = 'lighter';
  for (let spark = 0; spark < 30; spark++) {
    const [column, speed, phase, size] = [random(), random(), random(), random()];
    const life = (time * mix(0.35, 0.8, speed) + phase) % 1;
    const x = column * WIDTH + Math.sin(time * 3 + phase * 30) * 16 * life;
    // Cools from yellow to red while it fades out, so its return to the bottom doesn't show.
    context.fillStyle = `rgba(255,${Math.round(mix(190, 90, life))},60,${(1 - life) * 0.9})`;
    context.beginPath();
    // An end angle of 7 is more than a full turn, which closes the circle.
    context.arc(x, (1 - life * 0.9) * HEIGHT, mix(0.8, 2.4, size), 0, 7);
    context.fill();
  }
  context.restore();
}

function paint(context, images, scene, time) {
  // Pictures share the time equally, and each runs the whole move. With three in 6 seconds, second
  // 3 gives 1.5: the second picture, halfway. The `min` below holds the last one when `time`
  // reaches the end.
  const part = (time / scene.seconds) * images.length;
  const shown = Math.min(images.length - 1, Math.floor(part));
  paintPicture(context, images[shown], scene, part - shown, time);
  if (scene.steam) paintSteam(context, scene.steam, time);
  if (scene.falls) paintFalling(context, scene.falls, time);
  if (scene.sparks) paintSparks(context, time);
}

const asBase64 = (bytes) => btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));

async function filmScene(scene, addresses) {
  const images = await Promise.all(addresses.map(load));
  const canvas = new OffscreenCanvas(WIDTH, HEIGHT);
  const context = canvas.getContext('2d');
  const frames = [];
  let description = '';
  let problem;
  const encoder = new VideoEncoder({
    output(chunk, about) {
      const data = new Uint8Array(chunk.byteLength);
      chunk.copyTo(data);
      frames.push({ data: asBase64(data), isKey: chunk.type === 'key' });
      // Comes with the decoder configuration, not with every chunk, so it is kept once seen. It
      // becomes the `avcC` box.
      const bytes = about?.decoderConfig?.description;
      if (bytes) description = asBase64(new Uint8Array(bytes.buffer ?? bytes));
    },
    // Kept for later, as a throw in this callback wouldn't reach the caller.
    error: (error) => (problem = error),
  });
  // Baseline profile has no frames that refer to later ones, so chunks arrive in the order of
  // display, which the MP4's plain frame table relies on.
  encoder.configure({
    codec: 'avc1.42E01F',
    width: WIDTH,
    height: HEIGHT,
    bitrate: BITS_PER_SECOND,
    framerate: FRAMES_PER_SECOND,
    latencyMode: 'quality',
    avc: { format: 'avc' },
  });
  for (let index = 0; index < scene.seconds * FRAMES_PER_SECOND; index++) {
    paint(context, images, scene, index / FRAMES_PER_SECOND);
    const frame = new VideoFrame(canvas, { timestamp: (index * 1e6) / FRAMES_PER_SECOND });
    // A player can jump to each second.
    encoder.encode(frame, { keyFrame: index % (2 * FRAMES_PER_SECOND) === 0 });
    // Frees the pixels at once instead of leaving them to garbage collection.
    frame.close();
    // Holds back while more than 8 frames wait, and the timeout lets the encoder's callbacks run.
    while (encoder.encodeQueueSize > 8) await new Promise((done) => setTimeout(done, 4));
  }
  // Until this resolves, `frames` may lack the last chunks.
  await encoder.flush();
  if (problem) throw problem;
  // The still shows the moment at 40 percent: 2.4 seconds into a clip of 6, and the second picture
  // where there are three.
  paint(context, images, scene, scene.seconds * 0.4);
  const still = new Uint8Array(
    await (await canvas.convertToBlob({ type: 'image/webp', quality: 0.78 })).arrayBuffer(),
  );
  return {
    width: WIDTH,
    height: HEIGHT,
    framesPerSecond: FRAMES_PER_SECOND,
    frames,
    description,
    still: asBase64(still),
  };
}

window.filmScene = filmScene;
