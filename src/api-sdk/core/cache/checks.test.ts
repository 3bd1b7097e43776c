import { act, waitFor } from '@testing-library/react-native'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { addLogSink } from '@/foundation/logger'
import { storage } from '@/foundation/storage'
import { mutation, query, url, type Id } from '../endpoints'
import { persistQueries } from './persister'
import { createQueryClient } from './queries'

const onFailure = jest.fn()
const useSums = query((userId: Id) => ({
  key: ['sums', { userId }],
  get: url<{ sum: number }[]>`/users/${userId}/sums`,
  shape: [{ sum: 'number' }],
  onFailure,
}))

const sums = [{ sum: 1 }]
const server = withLocalServer(({ api }) => api.get('/users/:id/sums', (c) => c.json(sums)))

/** A start of the app, with what the last one saved. */
function start(enabled = true) {
  const queryClient = createQueryClient()
  const { stop } = persistQueries(queryClient, { defaultBuster: '1', queryBusters: [] }, storage)
  const useSeen = () => {
    const { data, isIncomplete, error, refetch } = useSums(601, { enabled })
    return { data, isIncomplete, error, refetch }
  }
  return { ...renderApiHook(server, useSeen, { as: 601, queryClient }), stop }
}

test('a row that is left out is logged and known to be missing, also after a restart, until a whole answer comes', async () => {
  const logged = jest.fn()
  const stopLogging = addLogSink(logged)
  server.fault({ path: '*', body: [...sums, { sum: 'secret' }], times: 1 })
  const first = start()
  await waitFor(() => expect(first.result.current).toMatchObject({ data: sums, isIncomplete: true }))
  first.stop()
  stopLogging()
  expect(logged.mock.calls).toEqual([
    ['error', expect.any(String), { source: '/users/:id/sums', faults: ['string at value[].sum'] }],
  ])

  const { result, stop } = start(false)
  expect(result.current).toMatchObject({ data: sums, isIncomplete: true })
  await act(() => result.current.refetch())
  await waitFor(() => expect(result.current).toMatchObject({ data: sums, isIncomplete: false }))
  stop()
})

test.each([
  [{ not: 'a list' }, { data: undefined, isIncomplete: false }],
  [[null, ...sums], { data: sums, isIncomplete: true }],
])('the saved answer %j is checked before the first render', (saved, seen) => {
  const { sdk, stop, unmount } = start(false)
  unmount()
  sdk.queryClient.setQueryData(useSums.getKey(601), saved)
  stop()
  const next = start(false)
  expect(next.result.current).toMatchObject(seen)
  next.stop()
})

test('a saved answer that nobody has read is not edited, and stops no write', async () => {
  const first = start(false)
  first.unmount()
  first.sdk.queryClient.setQueryData(useSums.getKey(601), { not: 'a list' })
  first.stop()
  const queryClient = createQueryClient()
  persistQueries(queryClient, { defaultBuster: '1', queryBusters: [] }, storage).stop()
  const useAdd = mutation({
    ifLost: 'unknown',
    send: async () => 'sent',
    edits: () => [{ key: useSums.getKey(601), to: (all: typeof sums) => all.concat(sums) }],
  })
  const { result } = renderApiHook(server, () => useAdd().mutateAsync, { as: 601, queryClient })
  expect(await act(() => result.current())).toBe('sent')
})

test('a failure is told once, after the retries', async () => {
  onFailure.mockClear()
  server.fault({ path: '*', status: 500 })
  const { result } = renderApiHook(server, () => useSums(601).error, { as: 601 })
  await waitFor(() => expect(result.current).toBeTruthy())
  expect([server.requests.length, onFailure.mock.calls.length]).toEqual([3, 1])
})

test('an id names one entry as a text and as a number, for reads, edits and refreshes', async () => {
  const useAdd = mutation({
    ifLost: 'unknown',
    send: async (_: Id, { cache }) => cache.getQueryData(['sums', { userId: '601' }]),
    edits: (userId) => [{ key: ['sums', { userId }], to: () => [] }],
    refresh: (userId) => [['sums', { userId }]],
    waits: true,
  })
  const useAll = () => ({ lists: [useSums(601).data, useSums('601').data], add: useAdd().mutateAsync })
  const { result } = renderApiHook(server, useAll, { as: 601 })
  await waitFor(() => expect(result.current.lists).toEqual([sums, sums]))
  expect(server.requests).toHaveLength(1)

  expect(await act(() => result.current.add('601'))).toEqual([])
  await waitFor(() => expect(result.current.lists).toEqual([sums, sums]))
  expect(server.requests).toHaveLength(2)
  expect(useSums.getKey('0601')).not.toEqual(useSums.getKey(601))
})
