const compiled = [
  'cheap-ruler',
  'react-native',
  '@react-native',
  'expo',
  '@expo',
  '@react-navigation',
  '@sentry/react-native',
  '@shopify',
  '@segment',
  '@noble',
  'hono',
  'jose',
  'react-redux',
  '@reduxjs',
  'immer',
  'uuid',
  'algoliasearch',
  '@algolia',
  'mdast-util',
  'micromark',
  'unist-util',
  'decode-named',
  'character-entities',
  'devlop',
]

const common = {
  testMatch: ['**/*.test.{ts,tsx}'],
  resolver: 'react-native-worklets/jest/resolver.js',
  setupFiles: ['./test/nativeModules.js'],
  setupFilesAfterEnv: ['./test/everyTest.ts'],
  transformIgnorePatterns: [`/node_modules/(?!(${compiled.join('|')}))`],
}

module.exports = {
  // The tests run as on an iPhone, but for those that draw every route: they cover the other phone.
  projects: [
    {
      ...common,
      preset: 'jest-expo/ios',
      roots: ['<rootDir>/src', '<rootDir>/local-server', '<rootDir>/scripts', '<rootDir>/test'],
      testPathIgnorePatterns: ['<rootDir>/test/routes/'],
    },
    {
      ...common,
      preset: 'jest-expo/android',
      roots: ['<rootDir>/src', '<rootDir>/test'],
      testMatch: ['**/test/routes/*.test.ts'],
      setupFiles: [...common.setupFiles, './test/routes/hermes.js'],
    },
  ],
  testSequencer: './test/slowestFirst.js',
  testTimeout: 60000, // a cold cache compiles React Native inside the first test
  forceExit: true, // the query cache keeps long timers
  // What those timers hold adds up over some hundred files, until a worker has no memory left.
  workerIdleMemoryLimit: '2GB',
}
