import { act, waitFor } from '@testing-library/react-native'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { query, url, type Id } from '../endpoints'

const useNotes = query((id: Id) => ({
  key: ['notes', id],
  get: url<string[]>`/notes/${id}`,
  shape: ['string'],
}))
const server = withLocalServer(({ api }) => api.get('/notes/:id', (c) => c.json(['first'])))

test.each([
  ['one query', () => useNotes(1)],
  ['several', () => useNotes.many([1])[0]!],
])('%s: who has seen a failure keeps it until the answer, and who comes later waits', async (_, useRead) => {
  const follow = (seen: string[]) => () => {
    const { data, error, isError, isLoading, isPending } = useRead()
    const state = data ? 'data' : isLoading && isPending ? 'loading' : error && isError ? 'failed' : 'none'
    if (seen.at(-1) !== state) seen.push(state)
  }
  const seen: string[] = []
  const seenLater: string[] = []
  server.fault({ path: '/notes/1', status: 400, times: 2 })
  const { sdk } = renderApiHook(server, follow(seen), { as: 101 })
  await waitFor(() => expect(seen).toEqual(['loading', 'failed']))

  await act(() => sdk.queryClient.invalidateQueries())
  renderApiHook(server, follow(seenLater), { queryClient: sdk.queryClient })
  await waitFor(() => expect(seen).toEqual(['loading', 'failed', 'data']))
  expect(seenLater).toEqual(['loading', 'data'])
})
