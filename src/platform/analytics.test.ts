import AsyncStorage from '@react-native-async-storage/async-storage'
import { waitFor } from '@testing-library/react-native'
import { AppState } from 'react-native'
import { analytics } from './analytics'
import { keyValueStore } from './keyValueStore'

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
)
jest.mock('react-native-get-random-values', () => ({}))
beforeEach(() => jest.spyOn(console, 'warn').mockImplementation()) // the kit misses its native part

test('Segment gets the early calls in order, nobody after a reset, and all of it on leaving the app', async () => {
  const uploaded: { event?: string; userId?: string; integrations: object }[] = []
  globalThis.fetch = async (_address, init) => {
    if (init?.body) uploaded.push(...JSON.parse(init.body as string).batch)
    return new Response(JSON.stringify({ integrations: { 'Segment.io': {} } }))
  }

  const started = analytics.start({ writeKey: 'key', integrations: { 'Customer.io': false } })
  analytics.send({ type: 'identify', userId: '12', traits: {} })
  analytics.send({ type: 'track', event: 'before', properties: {}, integrations: { 'Customer.io': true } })
  analytics.reset()
  analytics.send({ type: 'track', event: 'after', properties: {} })
  await started
  for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener('inactive')

  const named = (name: string) => uploaded.find(({ event }) => event === name)
  await waitFor(() => expect(named('after')).toBeDefined(), { timeout: 4000 }) // sooner than the kit's own interval
  expect(named('before')).toMatchObject({ userId: '12', integrations: { 'Customer.io': true } })
  expect(named('after')).not.toHaveProperty('userId')
  expect(named('Application Backgrounded')?.integrations).toEqual({ 'Customer.io': false })
})

test('a member’s answers never reach the disk, nor their name in the clear, and a sign-out takes it away', async () => {
  globalThis.fetch = async (_address, init) => {
    if (init?.body) throw new TypeError('Network request failed')
    return new Response(JSON.stringify({ integrations: { 'Segment.io': {} } }))
  }
  await analytics.start({ writeKey: 'offline', integrations: {} })
  analytics.send({ type: 'identify', userId: '101', traits: { email: 'camille@example.test' } })
  analytics.send({ type: 'track', event: 'asked', properties: { isPregnant: 'yes' } })

  const encrypted = () => JSON.stringify(keyValueStore.keys().map(keyValueStore.get))
  const inTheClear = async () => JSON.stringify(await AsyncStorage.multiGet(await AsyncStorage.getAllKeys()))
  await waitFor(() => expect(encrypted()).toContain('camille'))
  await new Promise((resolve) => setTimeout(resolve, 1100)) // the kit's own delay
  expect((await inTheClear()) + encrypted()).not.toContain('isPregnant')
  expect(await inTheClear()).not.toContain('camille')
  analytics.reset()
  await waitFor(() => expect(encrypted()).not.toContain('camille'))
})
