/*
 * Builds the lint rules that hold the architecture together: which folder may import from which,
 * which packages and React Native parts need an adapter, and which syntax is refused. Two ordered
 * lists, one for src and one for the sandbox, are turned into one block of rules per folder. Those
 * blocks go between the general rules and a few exceptions in the exported array, where a later
 * entry overrides an earlier one. Loading it also reads the src folder, and fails if a folder
 * there has no layer.
 */
import { readdirSync } from 'node:fs';

import expo from 'eslint-config-expo/flat.js';
import prettier from 'eslint-config-prettier/flat';

/**
 * From the ground up: a folder imports from those before it, never from those after it. What has to
 * go up goes by route name, by event, or through a table that `app/` fills.
 */
const LAYERS = `platform core ui location listings auth sharing feed compose post lists restaurant
  profile rewards payment cart menu orders search home explore landing account notifications unopened app`.split(
  /\s+/,
);

/**
 * A folder that LAYERS doesn't name would get no layer rules, and nobody would notice. So the
 * check runs whenever ESLint loads its configuration: a new src/maps stops it until the name is in
 * the list. Loose files in src are skipped, and a name in LAYERS without a folder passes.
 */
const homeless = readdirSync(new URL('src', import.meta.url), { withFileTypes: true })
  .filter((entry) => entry.isDirectory() && !LAYERS.includes(entry.name))
  .map(({ name }) => name);
if (homeless.length > 0) {
  throw new Error(`Give src/${homeless.join(', src/')} a place in LAYERS of eslint.config.mjs.`);
}

/** Packages that only their adapter may touch, and the adapter that everyone else uses. */
const ADAPTERS = {
  'expo-secure-store': 'platform/tokenStore',
  '@react-native-async-storage/async-storage': 'platform/keyValueStore',
  '@react-native-community/netinfo': 'platform/reachability',
  '@shopify/flash-list': 'platform/longList',
  'expo-location': 'platform/position',
  'react-native-maps': 'platform/map',
  leaflet: 'platform/map',
  'react-native-gesture-handler': 'platform/gestures',
  'react-native-reanimated': 'platform/gestures',
  'lottie-react-native': 'platform/animation',
  'lottie-web': 'platform/animation',
  'expo-video': 'platform/video',
  'expo-image-picker': 'platform/mediaPicker',
  'expo-image-manipulator': 'platform/mediaPicker',
  'expo-media-library': 'platform/mediaPicker',
  'expo-file-system': 'platform/files',
  'expo-intent-launcher': 'platform/files',
  'expo-notifications': 'platform/push',
  'expo-clipboard': 'platform/clipboard',
  'expo-store-review': 'platform/appReview',
  'expo-contacts': 'platform/contacts',
  'expo-application': 'platform/device',
  'react-native-webview': 'platform/webView',
  'react-hook-form': 'platform/forms',
  'mixpanel-react-native': 'platform/services',
  'clevertap-react-native': 'platform/services',
  'singular-react-native': 'platform/services',
  '@react-native-firebase/analytics': 'platform/services',
  '@react-native-firebase/messaging': 'platform/push',
  'react-native-zohosalesiq-mobilisten': 'platform/services',
  'react-native-customui': 'platform/paymentGateway',
};

/**
 * ESLint compares these names with the whole import path, so a path inside a package, such as
 * leaflet/dist/leaflet.css, isn't caught. Folders other than platform get this list; platform
 * holds the adapters and has to import the packages.
 */
const rawPackages = Object.entries(ADAPTERS).map(([name, adapter]) => ({
  name,
  message: `Use the adapter in src/${adapter}, which also works in the browser.`,
}));

/** Parts of React Native that work differently, or not at all, in a browser. */
const rawParts = [
  {
    name: 'react-native',
    importNames: ['Alert'],
    message: 'Use showDialog of src/platform/dialogs: Alert does nothing in a browser.',
  },
  {
    name: 'react-native',
    importNames: ['BackHandler'],
    message: 'Use onBackButton of src/platform/backButton.',
  },
  {
    name: 'react-native',
    importNames: ['Linking'],
    message: 'Use openAddress of src/platform/links, which refuses unsafe addresses.',
  },
  {
    name: 'react-native',
    importNames: ['InteractionManager'],
    message: 'Use afterInteractions of src/core/afterInteractions.',
  },
  {
    name: 'react-native',
    importNames: ['Keyboard'],
    message: 'Use src/platform/keyboard, which also reports in a browser.',
  },
  {
    name: 'react-native',
    importNames: ['Modal'],
    message: 'Use ModalLayer of src/ui/popups: an iPhone shows one Modal at a time.',
  },
];

/**
 * Applies in platform too, unlike the adapter rules. Only the named import is refused; the rest of
 * react stays available.
 */
const staleMemo = {
  name: 'react',
  importNames: ['memo'],
  message:
    'Use memo of src/platform/memo: with that of React 19.2, useEffectEvent reads old values.',
};

/**
 * The ban on date-fns matches that exact name, so date-fns/format passes.
 */
const heavyPackages = [
  {
    name: '@growthbook/growthbook-react',
    message: 'Use useFlag of src/core/analytics: the package loads apart.',
  },
  { name: 'date-fns', message: "Import one function by its path: 'date-fns/format'." },
];

/**
 * Looks only at paths with the @ alias, so a feature reaches its own parts by a relative path such
 * as ./parts/Row. Writing @/feed/parts/Row is refused even within feed.
 */
const acrossParts = {
  regex: '^@/[a-z]+/parts/',
  message:
    'parts/ is private to its feature. Ask for the piece to move up, or use a top-level file.',
};
/**
 * One step up, ../Row, is fine; ../../Row is refused, because two or more steps match.
 */
const longWayUp = {
  regex: '^(\\.\\./){2,}',
  message: "Write '@/folder/file' for anything outside this folder.",
};

/** One without a role lies behind a sheet, or lets a whole card be pressed beside its buttons. */
const rawPress = {
  selector:
    'JSXOpeningElement[name.name="Pressable"]:has(JSXAttribute[name.name=/^(accessibilityRole|role)$/])',
  message:
    'Use Press or IconButton of src/ui/buttons, which look the same everywhere when pressed.',
};

/** One of these anywhere, and Safari before 16.4 reads nothing of the whole file that it lands in. */
const lookbehind = {
  selector: ':matches(Literal[raw=/\\(\\?<[!=]/], TemplateElement[value.raw=/\\(\\?<[!=]/])',
  message: 'Match what stands before as a group of its own: older Safaris know no lookbehind.',
};

/**
 * Makes one block per folder from its position in LAYERS. For profile the pattern begins with
 * ^@/(rewards|payment|cart, so profile may import from restaurant but not from cart. Moving a name
 * in the list therefore changes what both it and its neighbours may import.
 */
const layerRules = LAYERS.map((folder, level) => {
  // Empty for app, the last layer, which is why the upward pattern is left out there: it would
  // have no names to match.
  const above = LAYERS.slice(level + 1);
  // The two lowest folders may use Pressable and fetch directly, since the shared button and the
  // request code that others are sent to are built on top of them or within them. The ui folder
  // isn't among them, so its own Press.tsx gets an exception further down.
  const isGround = ['platform', 'core'].includes(folder);
  const upward = {
    regex: `^@/(${above.join('|')})/`,
    message: `That folder lies above src/${folder}. Open its screen by route name, or let it pass in what you need.`,
  };
  // ESLint doesn't merge the options of a rule set in two matching entries: the later one replaces
  // the earlier. That is why each block carries its complete lists, with lookbehind repeated, and
  // why the folders' file patterns must not overlap.
  return {
    files: [`src/${folder}/**/*.{ts,tsx}`],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          paths:
            folder === 'platform'
              ? [staleMemo, ...heavyPackages]
              : [...rawPackages, ...rawParts, staleMemo, ...heavyPackages],
          patterns: [...(above.length > 0 ? [upward] : []), acrossParts, longWayUp],
        },
      ],
      'no-restricted-syntax': ['error', lookbehind, ...(isGround ? [] : [rawPress])],
      ...(!isGround && {
        'no-restricted-globals': [
          'error',
          { name: 'fetch', message: 'Send requests through src/core/net/requests.' },
        ],
      }),
    },
  };
});

/** The sandbox stands in one line, too: what never changes, what requests change, and what answers them. */
const SANDBOX = ['types', 'data', 'records', 'http', 'rules', 'seeds', 'features'];

/**
 * The last folder, features, is left out because nothing lies above it. The sandbox imports by
 * relative path, so the pattern accepts any number of steps up: a file in rules may reach ../data/
 * but neither ../seeds/ nor ../../features/.
 */
const sandboxRules = SANDBOX.slice(0, -1).map((folder, level) => ({
  files: [`sandbox/${folder}/**/*.ts`],
  rules: {
    'no-restricted-imports': [
      'error',
      {
        patterns: [
          {
            regex: `^(\\.\\./)+(${SANDBOX.slice(level + 1).join('|')})/`,
            message: `That folder lies above sandbox/${folder}. Let it pass in what you need.`,
          },
        ],
      },
    ],
  },
}));

/**
 * The order counts. The first entry has nothing but ignores, which makes them hold for the whole
 * run. The exceptions for console, Press.tsx and long tables only work after the rules they
 * loosen, and prettier comes last to switch off formatting rules set before it. The exception for
 * Press.tsx lists lookbehind again, as it replaces the folder's whole setting.
 */
export default [
  {
    ignores: [
      'node_modules',
      'dist',
      'android',
      'ios',
      '.expo',
      '.cache',
      'scripts/pictures',
      'test-results',
      'assets',
      '**/*.json',
    ],
  },
  ...expo,
  {
    files: ['**/*.{ts,tsx}'],
    settings: { 'import/resolver': { typescript: { project: './tsconfig.json' } } },
    rules: {
      // The types see to it, without reading every package.
      'import/namespace': 'off',
      'import/no-duplicates': 'error',
      'import/order': [
        'warn',
        {
          'newlines-between': 'always',
          alphabetize: { order: 'asc', caseInsensitive: true },
          // Versions of Node sort "./" and "../" differently: each gets a place of its own.
          pathGroups: [
            { pattern: '@/**', group: 'internal' },
            { pattern: './**', group: 'parent', position: 'after' },
          ],
          distinctGroup: false,
          pathGroupsExcludedImportTypes: ['builtin'],
          groups: ['builtin', 'external', 'internal', ['parent', 'sibling', 'index']],
        },
      ],
      '@typescript-eslint/consistent-type-imports': 'error',
      '@typescript-eslint/no-unused-vars': [
        'error',
        { argsIgnorePattern: '^_', varsIgnorePattern: '^_' },
      ],
      // Tables that features add to begin empty.
      '@typescript-eslint/no-empty-object-type': ['error', { allowInterfaces: 'always' }],
      'no-console': 'error',
      eqeqeq: ['error', 'always', { null: 'ignore' }],
      'max-lines': ['error', { max: 300, skipBlankLines: true, skipComments: true }],
    },
  },
  ...layerRules,
  ...sandboxRules,
  {
    files: ['scripts/**', 'sandbox/**', 'e2e/**', '*.ts', '*.mjs'],
    rules: { 'no-console': 'off' },
  },
  {
    files: ['src/ui/buttons/Press.tsx'],
    rules: { 'no-restricted-syntax': ['error', lookbehind] },
  },
  { files: ['src/core/tables/**', 'sandbox/seeds/**'], rules: { 'max-lines': 'off' } },
  { files: ['jest.setup.js'], languageOptions: { globals: { jest: 'readonly' } } },
  prettier,
];
