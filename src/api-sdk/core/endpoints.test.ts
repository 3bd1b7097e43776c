import { onlineManager } from '@tanstack/react-query'
import { act, waitFor } from '@testing-library/react-native'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { storage } from '@/foundation/storage'
import {
  authHelpers,
  clearPersistedQueryClientStorage,
  NetworkError,
  queryClient,
  SessionEndedError,
  UnconfirmedError,
  useGlobalFeatureFlags,
  usePersistedQueryClient,
} from '.'
import { forCurrentUser, mutation, orNull, query, url, type Id } from './endpoints'

interface Note {
  noteText: string
}

const useNotes = query((userId: Id) => ({
  key: ['notes', { userId }],
  get: url<Note[]>`/users/${userId}/notes`,
  shape: [{ noteText: 'string' }],
  feed: (payload, { dispatch }) => dispatch({ type: 'notes', payload }),
}))
const useMyNotes = forCurrentUser(useNotes)

const useAddNote = mutation({
  ifLost: 'unknown',
  send: (text: string, { api, userId }) => api.post(url`/users/${userId}/notes`, { note_text: text }),
  edits: (noteText, { userId }) => [
    { key: useNotes.getKey(userId), to: (notes: Note[]) => [...notes, { noteText }], restore: true },
  ],
  refresh: () => [['notes']],
  waits: true,
})

const server = withLocalServer((world) => {
  const notes = [{ note_text: 'first' }]
  world.api.get('/users/:userId/notes', (c) => c.json(world.self(c).id === 601 ? notes : []))
  world.api.post('/users/:userId/notes', async (c) => c.json(world.self(c) && notes.push(await c.req.json())))
})
const pause = (ms = 20) => act(() => new Promise<void>((resolve) => setTimeout(resolve, ms)))
const first = [{ noteText: 'first' }]

describe('query', () => {
  test.each([
    ['plain', 601, undefined, 1],
    ['plain', 601, false, 0],
    ['plain', undefined, true, 0],
    ['fixed', 601, false, 1],
    ['optIn', 601, undefined, 0],
    ['optIn', 601, true, 1],
    ['caller', undefined, true, 0],
  ] as const)('rule %s with id %p and enabled %p sends %p', async (rule, id, enabled, sent) => {
    const useRuled = query((userId: Id) => ({
      key: [userId],
      get: url`/users/${userId}/notes`,
      shape: 'unknown',
      rule,
    }))
    renderApiHook(server, () => useRuled(id, { enabled }), { as: 601 })
    await pause()
    expect(server.requests).toHaveLength(sent)
  })

  test('what was drawn for a member asks nothing once they have signed out', async () => {
    const { result, sdk } = renderApiHook(server, () => useMyNotes(), { as: 601 })
    await waitFor(() => expect(result.current.data).toEqual(first))
    const before = server.requests.length
    await act(async () => {
      sdk.rawApi.authHelpers.logout()
      await result.current.refetch()
    })
    expect(server.requests).toHaveLength(before)
  })

  test('it waits for a member, follows the next one, and shares its entry with `many` and `fetch`', async () => {
    const { result, sdk } = renderApiHook(server, () => ({
      texts: useMyNotes({ select: (notes) => notes.map(({ noteText }) => noteText) }).data satisfies
        string[] | undefined,
      many: useNotes
        .many([601, null].filter(() => authHelpers.currentUserID() === 601))
        .map(({ data }) => data),
    }))
    await pause()
    expect(result.current).toEqual({ texts: undefined, many: [] })

    act(() => server.signIn(601))
    await waitFor(() => expect(result.current).toEqual({ texts: ['first'], many: [first, undefined] }))
    expect(await useNotes.fetch(sdk, 601)).toEqual(first)
    expect(sdk.dispatch.mock.calls).toEqual([[{ type: 'notes', payload: first }]])

    act(() => server.signIn(603))
    await waitFor(() => expect(result.current.texts).toEqual([]))
    expect(server.requests).toEqual(['GET /users/601/notes', 'GET /users/603/notes'])
  })

  test.each([
    [403, 1],
    [429, 3],
    [500, 3],
  ])('status %p is asked %p times', async (status, times) => {
    server.fault({ path: '*', status })
    const { result } = renderApiHook(server, () => useNotes(601), { as: 601 })
    await waitFor(() => expect(result.current.error?.status).toBe(status))
    expect(server.requests).toHaveLength(times)
  })

  test.each([
    ['a relative’s', true, undefined, 0],
    ['the member’s own, since a refusal may pass', undefined, first, 1],
  ] as const)('refused at its refresh: %s', async (_, mayBeWithdrawn, data, saved) => {
    const useRecord = query((userId: Id) => ({
      key: ['record', userId],
      get: url<Note[]>`/users/${userId}/notes`,
      shape: [{ noteText: 'string' }],
      mayBeWithdrawn,
    }))
    const useSavedRecord = () => {
      usePersistedQueryClient({ defaultBuster: '1', queryBusters: [] })
      const { data, error, refetch } = useRecord(601)
      return { data, error, refetch }
    }
    const { result } = renderApiHook(server, useSavedRecord, { as: 601, queryClient })
    await waitFor(() => expect(storage.keys('@KivoQuery:')).toHaveLength(1), { timeout: 2000 })
    server.fault({ path: '*', status: 403 })
    await act(() => result.current.refetch())
    await pause(1200)
    expect(result.current).toMatchObject({ data, error: { status: 403 } })
    expect(storage.keys('@KivoQuery:')).toHaveLength(saved)
  })

  test('an answer without a shape is never saved', async () => {
    const useAnything = query((userId: Id) => ({
      key: ['anything', userId],
      get: url`/users/${userId}/notes`,
    }))
    const useBoth = () => {
      usePersistedQueryClient({ defaultBuster: '1', queryBusters: [] })
      return [useAnything(601), useNotes(601)].map(({ data }) => data)
    }
    const { result } = renderApiHook(server, useBoth, { as: 601, queryClient })
    await waitFor(() => expect(storage.keys('@KivoQuery:')).toHaveLength(1), { timeout: 2000 })
    expect(result.current).toEqual([first, first])
  })

  test('no value, picked or recovered, is cached as null', async () => {
    const useOne = query((path: string) => ({
      key: [path],
      get: url<Note[]>`/users/601/${path}`,
      shape: [{ noteText: 'string' }],
      pick: (notes) => notes[5],
      pickedShape: orNull({ noteText: 'string' }),
      recover: () => undefined,
    }))
    const { result } = renderApiHook(server, () => [useOne('notes').data, useOne('none').data], { as: 601 })
    await waitFor(() => expect(result.current satisfies (Note | null | undefined)[]).toEqual([null, null]))
  })
})

describe('mutation', () => {
  const [onError, onSettled] = [jest.fn(), jest.fn()]

  async function renderNotes(options?: Parameters<typeof renderApiHook>[2]) {
    const useBoth = () => {
      usePersistedQueryClient({ defaultBuster: '1', queryBusters: [] })
      return { notes: useMyNotes().data, add: useAddNote({ onError, onSettled }).mutateAsync }
    }
    const rendered = renderApiHook(server, useBoth, { as: 601, ...options })
    await waitFor(() => expect(rendered.result.current.notes).toEqual(first))
    return rendered
  }

  test('an edit shows at once, goes back on failure, and a success waits for its refresh', async () => {
    const { result, sdk } = await renderNotes()
    server.fault({ path: '*', status: 400, delay: 100, times: 2 })
    const failure = result.current.add('second').catch((error: unknown) => error)
    await pause()
    await waitFor(() => expect(result.current.notes).toHaveLength(2))
    expect(await act(() => failure)).toMatchObject({ status: 400 })
    await waitFor(() => expect(result.current.notes).toEqual(first))

    // The caller is told too, and that replaces none of this.
    expect([onError, onSettled].map(({ mock }) => mock.calls.length)).toEqual([1, 1])

    await act(() => result.current.add('third'))
    expect(sdk.dispatch).toHaveBeenLastCalledWith({
      type: 'notes',
      payload: [...first, { noteText: 'third' }],
    })
  })

  test('offline, reads and writes fail instead of waiting', async () => {
    server.offline = true
    onlineManager.setOnline(false)
    const { result } = renderApiHook(server, () => ({ error: useMyNotes().error, add: useAddNote() }), {
      as: 601,
    })
    await waitFor(() => expect(result.current.error).toBeInstanceOf(NetworkError))
    await act(() => expect(result.current.add.mutateAsync('x')).rejects.toThrow(UnconfirmedError))
    expect(server.requests.filter((sent) => sent.startsWith('POST'))).toHaveLength(1)
    await pause()
    onlineManager.setOnline(true)
  })

  test('what answers after a sign-out leaves no trace, and the sign-out sends nothing', async () => {
    const { result, sdk } = await renderNotes({ queryClient })
    sdk.rawApi.authHelpers.setCurrentUserIdChangedListener(() => void queryClient.invalidateQueries())
    server.fault({ path: '*', delay: 100 })
    const write = result.current.add('second').catch((error: unknown) => error)
    await pause()
    void queryClient.invalidateQueries()
    await pause()
    sdk.dispatch.mockClear()
    server.requests.length = 0

    act(() => {
      sdk.rawApi.authHelpers.logout()
      clearPersistedQueryClientStorage()
    })
    await pause(1200)
    expect(await write).toBeInstanceOf(SessionEndedError)
    expect(queryClient.getQueryData(useNotes.getKey(601))).toBeUndefined()
    expect([result.current.notes, storage.keys(), server.requests]).toEqual([undefined, [], []])
    expect(sdk.dispatch).not.toHaveBeenCalled()
  })

  test("a later step of one member's write never leaves with the next one's token", async () => {
    const useSlowWrite = mutation({
      ifLost: 'unknown',
      async send(_: void, { api }) {
        await Promise.resolve().then(() => server.signIn(603))
        return api.post('/users/603/notes', {})
      },
    })
    const { result } = renderApiHook(server, useSlowWrite, { as: 601 })
    await act(() => expect(result.current.mutateAsync()).rejects.toThrow(SessionEndedError))
    await pause()
    expect(server.requests).toEqual([])
  })
})

test('a flag lookup taken before the answer reads the latest list', async () => {
  await server.control('/flags', { name: 'chat', metadata: { workspace_id: 7 } })
  const { result } = renderApiHook(server, useGlobalFeatureFlags)
  const { isEnabled, getMetadata, areFeatureFlagsLoaded } = result.current
  expect([isEnabled('chat'), areFeatureFlagsLoaded]).toEqual([false, false])
  await waitFor(() => expect(result.current.areFeatureFlagsLoaded).toBe(true))
  expect([isEnabled('chat'), isEnabled('other'), getMetadata('chat')]).toEqual([
    true,
    false,
    { workspaceId: 7 },
  ])
})
