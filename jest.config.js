const compiled = [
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
]

module.exports = {
  preset: 'jest-expo/ios',
  roots: ['<rootDir>/src', '<rootDir>/local-server', '<rootDir>/scripts', '<rootDir>/test'],
  testMatch: ['**/*.test.{ts,tsx}'],
  resolver: 'react-native-worklets/jest/resolver.js',
  setupFiles: ['./test/nativeModules.js'],
  setupFilesAfterEnv: ['./test/everyTest.ts'],
  testTimeout: 60000, // a cold cache compiles React Native inside the first test
  forceExit: true, // the query cache keeps long timers
  transformIgnorePatterns: [`/node_modules/(?!(${compiled.join('|')}))`],
}
