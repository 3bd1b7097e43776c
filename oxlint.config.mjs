import { readdirSync } from 'node:fs'
import { defineConfig } from 'oxlint'

/** The country apps, and the insurer's web pages. None of them knows another. */
const apps = ['fr-mobile', 'be-mobile', 'es-mobile', 'ca-mobile', 'web']

/** A folder imports what stands below it. */
const order = [
  ['uncalled'],
  ['root'],
  apps,
  ['features', 'shared/clinic'],
  ['shared/health-content'],
  ['shared/common-mobile'],
  ['api-sdk', 'encryption', 'design-system'],
  ['foundation'],
  ['platform'],
]

/** The French areas, in `fr-mobile/dashboard`. Each imports only those that follow it. */
const frenchAreas = [
  'profile',
  'exemption',
  'onboarding',
  'family',
  'options',
  'price',
  'leaving',
  'health',
  'shop',
  'billing',
  'cards',
  'help-center',
  'insurance-tab',
  'quotes',
  'prevoyance',
  'claims',
  'coverage',
  'papers',
  'service-buttons',
  'care-finder',
  'help',
]

/** The Belgian areas, in `be-mobile/dashboard`, likewise. */
const belgianAreas = [
  'profile',
  'health',
  'home',
  'family',
  'cares',
  'pre-care',
  'claims',
  'hospital',
  'coverage',
  'documents',
]

/** The Spanish areas, in `es-mobile/dashboard`, likewise. */
const spanishAreas = [
  'profile',
  'health',
  'cards',
  'benefits',
  'payments',
  'claims',
  'authorisations',
  'booking',
  'doctors',
  'coverage',
]

/** `ground` is what all areas stand on: it knows none of them. */
const areasOf = {
  'fr-mobile': { areas: frenchAreas, ground: ['policy', 'identity', 'pricing', 'signing', 'shopping'] },
  'be-mobile': { areas: belgianAreas, ground: ['member', 'formats', 'screens', 'services', 'support'] },
  'es-mobile': { areas: spanishAreas, ground: ['member', 'formats', 'screens', 'support'] },
}
for (const [country, { areas }] of Object.entries(areasOf)) {
  const unlisted = readdirSync(`src/${country}/dashboard`).find((name) => !areas.includes(name))
  if (unlisted) throw new Error(`Give the area "${unlisted}" its place among those of ${country}`)
}

/** What the shell stands on, in `shared/common-mobile`. It knows neither `start`, nor the pages and parts beside it. */
const shellGround = [
  'api',
  'app',
  'app-lock',
  'charts',
  'config',
  'contact-form',
  'country',
  'deep-links',
  'forms',
  'monitoring',
  'navigation',
  'notifications',
  'papers',
  'pictures',
  'screens',
  'session',
  'store',
  'support-chat',
  'tracking',
  'upgrade',
]
const shellRooms = readdirSync('src/shared/common-mobile', { withFileTypes: true })
  .filter((entry) => entry.isDirectory() && !['start', 'texts', ...shellGround].includes(entry.name))
  .map(({ name }) => name)

/** Device functions and outside services. Libraries that only draw aren't kits. */
const kits = [
  '@datadog/*',
  '@intercom/*',
  '@kingstinct/*',
  '@react-native-async-storage/*',
  '@react-native-community/netinfo',
  '@react-native-community/slider',
  '@segment/*',
  '@sentry/*',
  '@shakebugs/*',
  '@shopify/checkout-sheet-kit',
  '@stripe/*',
  'algoliasearch',
  'contentful',
  'customerio-reactnative',
  'expo-*',
  'opentok-react-native',
  'pusher-js',
  'react-native-branch',
  'react-native-date-picker',
  'react-native-get-random-values',
  'react-native-maps',
  'react-native-mmkv',
  'react-native-nitro-modules',
  'react-native-quick-*',
  'react-native-svg',
  'react-native-vision-camera*',
  'react-native-volume-manager',
  'react-native-webview',
]
const drawing = ['expo-asset', 'expo-font', 'expo-status-bar']

const heavyIndexes = ['date-fns', 'date-fns/locale'].map((name) => ({
  name,
  message: 'Import the one function or language: date-fns/format, date-fns/locale/fr.',
}))

const plainModal = {
  name: 'react-native',
  importNames: ['Modal'],
  message: 'It would open above the lock: take Modal from the design system.',
}

const plainAppState = {
  name: 'react-native',
  importNames: ['AppState'],
  message: 'After a flight it would still tell by the old clock: take appState from platform/.',
}

/** In what countries share, only screens and navigators navigate: what lies below them takes callbacks. */
const sharedFolders = ['features', 'shared/clinic', 'shared/health-content', 'shared/common-mobile']
const onlyScreens = 'Only …Screen and …Navigator files navigate here: take a callback.'
const waysToNavigate = [
  {
    group: ['@react-navigation/*'],
    importNames: [
      'useNavigation',
      'useLinkTo',
      'Link',
      'NavigationContext',
      'CommonActions',
      'StackActions',
      'TabActions',
    ],
    message: onlyScreens,
  },
  {
    group: ['**/navigation/{rootNavigation,useOpen,useCloseScreen}', '**/support-chat/messenger'],
    allowTypeImports: true,
    message: onlyScreens,
  },
]
/** The shell's own machinery, which moves between screens or watches them. */
const navigationMachinery = [
  'navigation/**',
  'deep-links/**',
  'tracking/**',
  'country/CountryProvider.tsx',
  'support-chat/messenger.ts',
]

/** Phones run Hermes, which lacks these. The later additions to the language are left out by tsconfig.json. */
const notOnPhones = [
  { property: 'toSorted', message: 'Phones lack it: sort a copy.' },
  {
    object: 'Intl',
    allowProperties: ['Collator', 'DateTimeFormat', 'NumberFormat'],
    message: 'Phones lack this part of Intl.',
  },
]

const spellings = (folder) => [`@/${folder}`, `@/${folder}/**`, `../**/${folder}`, `../**/${folder}/**`]

// An override replaces a rule instead of adding to it, hence one whole entry for each folder.
function border(folder, forbidden, areasAbove = [], alsoRefused = []) {
  const patterns = [
    ...alsoRefused,
    {
      group: areasAbove.flatMap((area) => [`../**/${area}/**`, `@/*-mobile/dashboard/${area}/**`]),
      message: 'Imports between areas run one way: see the areas in oxlint.config.mjs.',
    },
    { group: forbidden.flatMap(spellings), message: 'Imports go down, and never to another country.' },
    {
      group: folder === 'web' ? [] : ['@/design-system/web', '@/design-system/web/**'],
      message: 'Only web pages draw these: the app has its own in @/design-system.',
    },
    {
      group: [
        '@local-server/**',
        '@test/**',
        '**/samples',
        ...['local-server', 'e2e'].map((name) => `../**/${name}/**`),
      ],
      message: 'Only tests may import this.',
    },
    {
      group:
        folder === 'platform'
          ? []
          : [...kits.flatMap((kit) => [kit, `${kit}/**`]), ...drawing.map((name) => `!${name}`)],
      allowTypeImports: true,
      message: 'Kits stay in platform/.',
    },
  ].filter(({ group }) => group.length)
  const paths = folder === 'platform' ? heavyIndexes : [...heavyIndexes, plainModal, plainAppState]
  return {
    files: [`src/${folder}/**`],
    rules: { 'no-restricted-imports': ['error', { paths, patterns }] },
  }
}

function closedTo(folder) {
  const index = order.findIndex((layer) => layer.includes(folder))
  const otherApps = apps.includes(folder) ? apps.filter((other) => other !== folder) : []
  return [...order.slice(0, index).flat(), ...otherApps]
}

function navigationBorders(folder, roomsAbove = []) {
  const shared = sharedFolders.find((one) => folder.startsWith(one))
  const mayNavigate = [
    '**/*{Screen,Navigator}.tsx',
    ...(shared === 'shared/common-mobile' ? navigationMachinery : []),
  ]
  const { files, rules } = border(folder, closedTo(shared), roomsAbove, waysToNavigate)
  return {
    files,
    excludeFiles: mayNavigate.map((path) => `src/${shared}/${path}`),
    rules: {
      ...rules,
      'no-restricted-properties': ['error', { object: 'navigation', message: onlyScreens }, ...notOnPhones],
    },
  }
}

const borders = [
  ...order.flat().map((folder) => border(folder, closedTo(folder))),
  ...sharedFolders.map((folder) => navigationBorders(folder)),
  ...[...shellGround, ...shellRooms].flatMap((name) => {
    const folder = `shared/common-mobile/${name}`
    const above = shellGround.includes(name) ? ['start', ...shellRooms] : ['start']
    return [border(folder, closedTo('shared/common-mobile'), above), navigationBorders(folder, above)]
  }),
  ...Object.entries(areasOf).flatMap(([country, { areas, ground }]) => [
    ...areas.map((area, index) =>
      border(`${country}/dashboard/${area}`, closedTo(country), areas.slice(0, index)),
    ),
    ...ground.map((name) => border(`${country}/${name}`, closedTo(country), areas)),
  ]),
]

/** Money leaves by the one way that never takes it twice. Only that way, and the links back from a bank, know the kit. */
const cardSheet = {
  group: ['**/payments/paymentSheet', '**/platform/payments'],
  allowTypeImports: true,
  message: 'Take money by useCardPayment or takePayment, and save a card by useCardSaving.',
}
const knowCardSheet = [
  'src/platform/**',
  'src/shared/common-mobile/payments/**',
  'src/**/{bankReturn,stripeDeeplinkHandler,card-payment/feature}.ts',
]
const bordersWithCardSheet = borders.map(({ files, excludeFiles = [], rules }) => {
  const [level, { paths, patterns }] = rules['no-restricted-imports']
  return {
    files,
    excludeFiles: [...excludeFiles, ...knowCardSheet],
    rules: { ...rules, 'no-restricted-imports': [level, { paths, patterns: [cardSheet, ...patterns] }] },
  }
})

export default defineConfig({
  plugins: ['react', 'typescript', 'import', 'unicorn', 'jest'],
  jsPlugins: ['./scripts/lint/kivo.mjs'],
  categories: { correctness: 'error' },
  rules: {
    'import/no-cycle': 'error',
    'react/rules-of-hooks': 'error',
    'react/exhaustive-deps': 'error',
    // What draws by the clock takes `useToday` or `useNow` from foundation/today, which keep up with it.
    'react/purity': 'error',
    'typescript/no-explicit-any': 'error',
    'typescript/ban-ts-comment': 'error',
    // Waiting for a text is a check too.
    'jest/expect-expect': ['error', { assertFunctionNames: ['expect*', '**.expect*', '**.findBy*'] }],
  },
  overrides: [
    { files: ['src/**'], rules: { 'no-restricted-properties': ['error', ...notOnPhones] } },
    ...borders,
    ...bordersWithCardSheet,
    {
      files: ['src/**'],
      rules: {
        'no-console': 'error',
        'kivo/unknown-is-not-none': 'error',
        'kivo/lost-is-not-refused': 'error',
        'kivo/settled-is-settled': 'error',
      },
    },
    {
      files: [
        '**/*.test.{ts,tsx}',
        'src/**/samples.ts',
        // The gallery shows both design systems.
        'src/design-system/showcase/webSections.web.ts',
      ],
      rules: { 'no-restricted-imports': 'off', 'no-console': 'off', 'kivo/unknown-is-not-none': 'off' },
    },
    // Pages load none of the app's texts, and word their failures themselves.
    { files: ['src/web/**'], rules: { 'kivo/lost-is-not-refused': 'off' } },
    // These rules take Playwright's `test` and `use` for Jest's and React's.
    {
      files: ['e2e/**'],
      rules: {
        'react/rules-of-hooks': 'off',
        'jest/no-standalone-expect': 'off',
        'jest/valid-expect': 'off',
      },
    },
  ],
})
