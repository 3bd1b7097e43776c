import { QueryClient } from '@tanstack/react-query'
import { renderHook } from '@testing-library/react-native'
import { AppState, type AppStateStatus } from 'react-native'
import { storage } from '@/foundation/storage'
import {
  clearPersistedQueryClientStorage,
  queryClient,
  usePersistedQueryClient,
} from './persistedQueryClient'
import { persistQueries, type Busters } from './persister'
import { defaultConfig, forgetRefused, prepareQuery } from './queries'

const busters: Busters = {
  defaultBuster: '1',
  queryBusters: [{ queryKey: ['dato', 'programs'], buster: '1' }],
}

const DAY = 24 * 3600_000

function start(versions = busters) {
  const client = new QueryClient(defaultConfig)
  const keys = () =>
    client
      .getQueryCache()
      .getAll()
      .map(({ queryKey }) => queryKey.join())
  return { client, keys, ...persistQueries(client, versions, storage) }
}

function save(...keys: string[][]) {
  const { client, stop } = start()
  for (const key of keys) client.setQueryData(key, { key })
  stop()
}

test('answers come back stale, less those of another version and those that are too old', () => {
  save(['dato', 'programs', 'fr'], ['dato', 'articles'])
  const { client, keys, stop } = start({
    ...busters,
    queryBusters: [{ queryKey: ['dato', 'programs'], buster: '2' }],
  })
  expect(keys()).toEqual(['dato,articles'])
  expect(client.getQueryState(['dato', 'articles'])).toMatchObject({ status: 'success', isInvalidated: true })

  client.setQueryData(['card'], {}, { updatedAt: Date.now() - 60 * DAY })
  client.setQueryData(['dato', 'articles'], {}, { updatedAt: Date.now() - 15 * DAY })
  stop()
  const next = start({ ...busters, lasting: [['card']] })
  expect([next.keys(), storage.keys()]).toEqual([['card'], [expect.stringContaining('card')]])
})

test.each(['["1",17', 'null', '{"clientState":{}}', '["1",null,7,{}]'])(
  'the bad entry %s costs one entry',
  (text) => {
    save(['a'], ['b'], ['c'])
    storage.setString(storage.keys().find((key) => key.includes('"b"')) ?? '', text)
    expect(start().keys()).toEqual(['a', 'c'])
  },
)

test('a failed refresh keeps the saved answer; secrets and what is not JSON are never saved', async () => {
  const { client, stop } = start()
  client.setQueryData(['kept'], 1, { updatedAt: Date.now() - 60_000 })
  await client.prefetchQuery({ queryKey: ['kept'], queryFn: () => Promise.reject(new Error('down')) })
  await client.prefetchQuery(
    prepareQuery(client, {
      queryKey: ['keys'],
      queryFn: async () => 'secret',
      savedShape: 'string',
      saved: false,
    }),
  )
  client.setQueryData(['keys'], 'changed secret')
  client.setQueryData(['dated'], [{ day: new Date() }])
  stop()
  expect(start().keys()).toEqual(['kept'])
})

test('one refused record of a relative takes the others along, also those read before a restart', async () => {
  const { client, stop } = start()
  for (const [name, mayBeWithdrawn] of [['illness', true], ['stay', true], ['own']] as const)
    await client.prefetchQuery(
      prepareQuery(client, {
        queryKey: [name],
        queryFn: async () => name,
        savedShape: 'string',
        mayBeWithdrawn,
      }),
    )
  stop()
  const next = start()
  forgetRefused(next.client, ['illness'])
  next.stop()
  expect(start().keys()).toEqual(['own'])
})

test('leaving the app saves, only a return from the background invalidates, and the wipe is immediate', () => {
  const listen = jest.spyOn(AppState, 'addEventListener')
  const go = (...states: AppStateStatus[]) => {
    for (const state of states) for (const [, listener] of listen.mock.calls) listener(state)
    return queryClient.getQueryState(['a'])?.isInvalidated
  }
  renderHook(() => usePersistedQueryClient(busters))
  queryClient.setQueryData(['a'], 1)
  expect([go('inactive', 'active'), go('background', 'active')]).toEqual([false, true])
  expect(storage.keys()).toHaveLength(1)

  queryClient.setQueryData(['b'], 2)
  clearPersistedQueryClientStorage()
  expect(storage.keys()).toEqual([])
})
