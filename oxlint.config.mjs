import { defineConfig } from 'oxlint'

const countries = ['fr-mobile', 'be-mobile', 'es-mobile', 'ca-mobile']

/** A folder imports what stands below it. */
const order = [
  ['root'],
  countries,
  ['features', 'shared/clinic', 'shared/health-stories', 'shared/es-shared'],
  ['shared/common-mobile'],
  ['api-sdk', 'encryption', 'design-system'],
  ['shared/foundation'],
  ['platform'],
]

/** Device functions and outside services. Libraries that only draw aren't kits. */
const kits = [
  '@datadog/*',
  '@intercom/*',
  '@react-native-async-storage/*',
  '@react-native-community/netinfo',
  '@segment/*',
  '@sentry/*',
  '@shakebugs/*',
  'algoliasearch',
  'contentful',
  'customerio-reactnative',
  'expo-*',
  'react-native-branch',
  'react-native-get-random-values',
  'react-native-mmkv',
  'react-native-nitro-modules',
  'react-native-quick-*',
  'react-native-webview',
]
const drawing = ['expo-asset', 'expo-font', 'expo-image', 'expo-status-bar']

const heavyIndexes = ['date-fns', 'date-fns/locale'].map((name) => ({
  name,
  message: 'Import the one function or language: date-fns/format, date-fns/locale/fr.',
}))

const spellings = (folder) => [`@/${folder}`, `@/${folder}/**`, `../**/${folder}`, `../**/${folder}/**`]

// An override replaces a rule instead of adding to it, hence one whole entry for each folder.
function border(folder, forbidden) {
  const patterns = [
    { group: forbidden.flatMap(spellings), message: 'Imports go down, and never to another country.' },
    {
      group: ['@local-server/**', '@test/**', ...['local-server', 'e2e'].map((name) => `../**/${name}/**`)],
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
  return {
    files: [`src/${folder}/**`],
    rules: { 'no-restricted-imports': ['error', { paths: heavyIndexes, patterns }] },
  }
}

const borders = order.flatMap((layer, index) =>
  layer.map((folder) => {
    const otherCountries = layer === countries ? countries.filter((other) => other !== folder) : []
    return border(folder, [...order.slice(0, index).flat(), ...otherCountries])
  }),
)

export default defineConfig({
  plugins: ['react', 'typescript', 'import', 'unicorn', 'jest'],
  categories: { correctness: 'error' },
  rules: {
    'import/no-cycle': 'error',
    'react/rules-of-hooks': 'error',
    'react/exhaustive-deps': 'error',
    'typescript/no-explicit-any': 'error',
    'typescript/ban-ts-comment': 'error',
    // Waiting for a text is a check too.
    'jest/expect-expect': ['error', { assertFunctionNames: ['expect*', '**.expect*', '**.findBy*'] }],
  },
  overrides: [
    ...borders,
    { files: ['src/**'], rules: { 'no-console': 'error' } },
    {
      files: ['**/*.test.{ts,tsx}'],
      rules: { 'no-restricted-imports': 'off', 'no-console': 'off' },
    },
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
