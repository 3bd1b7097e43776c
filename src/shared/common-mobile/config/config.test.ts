import { device } from '@/platform/device'
import { sharedConfig, withEmulatorHosts } from './config'
import { getEnvName } from './environments'

jest.mock('expo-constants', () => ({
  expoConfig: {
    extra: {
      settings: {
        KIVO_API_HOST: 'https://api.example',
        KIVO_FR_STAGE_API_HOST: 'https://fr.stage.example',
        KIVO_DEV_API_HOST: 'http://localhost:8005',
        KIVO_STAGE_DATADOG_RUM_SAMPLE_RATE: '0',
        KIVO_STAGE_PASSWORD_PREHASH_KEY: '01ff',
      },
    },
  },
}))

test('the most precise setting wins, and a host without one is the local server', () => {
  expect(sharedConfig('fr', 'stage').API_HOST).toBe('https://fr.stage.example')
  expect(sharedConfig('ca', 'stage').API_HOST).toBe('https://api.example')
  expect(sharedConfig('ca', 'custom').API_HOST).toBe('http://localhost:8005')
  expect(sharedConfig('ca', 'prod').API_KIVO_COM_HOST).toBe('http://localhost:8081')
  expect([...sharedConfig('fr', 'review').PASSWORD_PREHASH_KEY]).toEqual([1, 255])
})

test('a setting beats the country’s own share of monitored runs, also with 0', () => {
  const rate = (env: 'prod' | 'stage') =>
    sharedConfig('ca', env, { monitoredPercent: 20 }).DATADOG_RUM.MOBILE.SAMPLE_RATE
  expect([rate('prod'), rate('stage')]).toEqual([20, 0])
})

test.each([
  ['android', true, 'http://10.0.2.2:8005'],
  ['android', false, 'http://localhost:8005'],
  ['ios', true, 'http://localhost:8005'],
])('on %s (emulator: %s) the development host is %s', (os, isEmulator, host) => {
  Object.assign(device, { os, isEmulator })
  expect(withEmulatorHosts({ ...sharedConfig('fr', 'dev'), APP_NAME: '' }).API_HOST).toBe(host)
})

test('only the listed environments have a name', () => {
  expect(['stage', 'review', 'toString'].map(getEnvName)).toEqual(['Acceptance', '', ''])
})
