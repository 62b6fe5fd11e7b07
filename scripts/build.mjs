/** `npm run build`: the browser app in `dist/`, with the sizes that matter. */
import { existsSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { brotliCompressSync, gzipSync } from 'node:zlib';

import { fileStates } from './fileStates.mjs';
import { cutSharedCode } from './laterCode.mjs';
import { checkWritable, isDone, markDone, root, run, setUp, stop } from './setup.mjs';

/**
 * In kB after gzip: the script that a new visitor waits for, the script that a signed-in person
 * waits for until the hub shows, and all script of the app.
 */
const LIMITS = { firstLoad: 400, home: 450, total: 1500 };

/** What a signed-in person's start fetches by `import()`; a journey of `e2e/home.spec.ts` compares. */
const FETCHED_AT_START = ['flagEngine-', 'LandingScreen-'];
const isFetchedAtStart = (name) => FETCHED_AT_START.some((start) => name.startsWith(start));

/** Settings that a build takes from the environment: all that the adapters read. See the README. */
const SETTINGS = [
  'src/platform/config.ts',
  'src/platform/services/keys.ts',
  'src/core/tables/website.ts',
].flatMap((file) =>
  [...readFileSync(join(root, file), 'utf8').matchAll(/EXPO_PUBLIC_(\w+)/g)].map(
    ([, name]) => name,
  ),
);

/** The bundler only passes on names with its own prefix. */
export function settings() {
  const given = SETTINGS.filter((name) => process.env[name]);
  return Object.fromEntries(given.map((name) => [`EXPO_PUBLIC_${name}`, process.env[name]]));
}

/** All that the build reads. */
const SOURCES = [
  'src',
  'assets',
  'scripts/web',
  'scripts/build.mjs',
  'scripts/laterCode.mjs',
  'index.ts',
  'app.config.ts',
  'package-lock.json',
  'babel.config.js',
  'metro.config.js',
];

/** Where it stands for which sources `dist/` was built. */
const BUILT = join(root, '.cache', 'built');

const kilobytes = (files) =>
  Math.round(files.reduce((sum, file) => sum + gzipSync(readFileSync(file)).length, 0) / 1000);

/** The words beside the phone are set in the app's own fonts. */
function fontFace(name) {
  const folder = 'assets/assets/fonts';
  const file = readdirSync(join(root, 'dist', folder)).find((entry) =>
    entry.startsWith(`${name}.`),
  );
  return `@font-face { font-family: ${name}; src: url(/${folder}/${file}); font-display: swap }`;
}

/**
 * The page loads the start and the first screens. All other script is fetched when it is needed, by
 * `src/platform/laterCode`; for whoever is signed in, the page asks at once for all that the hub needs.
 * Returns the files that a new visitor waits for, and those that a signed-in person waits for.
 */
function writePage(dist) {
  const scripts = '/_expo/static/js/web/';
  const exported = readFileSync(join(dist, 'index.html'), 'utf8');
  const first = [...exported.matchAll(/<script src="([^"]+)"/g)]
    .map(([, address]) => address)
    .filter((address) => !address.includes('/__common-'));
  const later = cutSharedCode(join(dist, scripts), (name) => scripts + name, isFetchedAtStart);
  const fetched = readdirSync(join(dist, scripts))
    .filter(isFetchedAtStart)
    .map((name) => scripts + name);
  const needed = fetched.flatMap((address) => later.needs[address] ?? []);
  const home = [...new Set([...later.home, ...needed, ...fetched])];

  const page = readFileSync(join(root, 'scripts/web/index.html'), 'utf8')
    .replace('/*FONTS*/', () => ['BelfastGrotesk-Bold', 'Poppins-Regular'].map(fontFace).join(''))
    .replace('/*FIRST*/', () => JSON.stringify(first))
    .replace('/*LATER*/', () => JSON.stringify(later))
    .replace('/*HOME*/', () => JSON.stringify(home))
    .replace('<!--PRELOAD-->', () =>
      first.map((address) => `<link rel="preload" as="script" href="${address}" />`).join('\n    '),
    );
  writeFileSync(join(dist, 'index.html'), page);
  const inDist = (address) => join(dist, address);
  return { firstLoad: first.map(inDist), home: [...first, ...home].map(inDist) };
}

/** The server hands these out as they are to browsers that take them, which is all of today's. */
function compress(files) {
  for (const file of files) {
    const content = readFileSync(file);
    writeFileSync(`${file}.br`, brotliCompressSync(content));
    writeFileSync(`${file}.gz`, gzipSync(content));
  }
}

/** Builds unless nothing has changed since the last build. Resolves to the sizes in kB. */
export async function build() {
  const state = JSON.stringify(settings()) + fileStates(SOURCES);
  const dist = join(root, 'dist');
  const sizesFile = join(root, '.cache', 'sizes.json');
  if (existsSync(join(dist, 'index.html')) && existsSync(sizesFile) && isDone(BUILT, state)) {
    return JSON.parse(readFileSync(sizesFile, 'utf8'));
  }

  checkWritable('dist', '.cache', '.expo');
  console.log('Building the browser app …');
  rmSync(dist, { recursive: true, force: true });
  const { code, output } = await run(
    'expo',
    ['export', '--platform', 'web', '--output-dir', 'dist'],
    {
      env: { ...settings(), NODE_ENV: 'production' },
    },
  );
  if (code !== 0) {
    console.error(output);
    stop('The browser app could not be built: the reason stands above.');
  }

  const waitedFor = writePage(dist);
  const folder = join(dist, '_expo/static/js/web');
  const all = readdirSync(folder)
    .filter((name) => name.endsWith('.js'))
    .map((name) => join(folder, name));
  const sizes = {
    firstLoad: kilobytes(waitedFor.firstLoad),
    home: kilobytes(waitedFor.home),
    total: kilobytes(all),
  };
  compress([...all, join(dist, 'index.html')]);
  markDone(BUILT, state);
  writeFileSync(sizesFile, JSON.stringify(sizes));
  return sizes;
}

export const describeSizes = ({ firstLoad, home, total }) =>
  `first load ${firstLoad} kB of script, ${home} kB until a signed-in person sees the hub, ${total} kB in all (gzipped)`;

/** Null when the app is light enough, else what outgrew its limit. */
export function tooHeavy(sizes) {
  const over = Object.keys(LIMITS).filter((name) => sizes[name] > LIMITS[name]);
  if (over.length === 0) return null;
  return `Too much script: the limits are ${describeSizes(LIMITS)}.`;
}

if (import.meta.url === pathToFileURL(process.argv[1]).href) {
  await setUp();
  const sizes = await build();
  console.log(`Sizes: ${describeSizes(sizes)}.`);
  const complaint = tooHeavy(sizes);
  if (complaint) stop(complaint);
}
