import { configureStore } from '@reduxjs/toolkit'
import { renderHook } from '@testing-library/react-native'
import { ApiError, NetworkError, type Tools } from '@/api-sdk/core'
import { fitShape } from '@/api-sdk/core/shape'
import { files } from '@/platform/files'
import { delay } from '@/foundation/delay'
import { LostFileError } from '../checkFile'
import { attemptsReducer, isUnconfirmed } from './attempts'
import { createQueue } from './createQueue'
import { copiesOfRequests, heldRequestShape, type HeldRequest } from './heldRequest'
import { holdRequest, requestRules } from './requests'
import * as running from './running'
import { useFormSlot } from './useFormSlot'

interface Claim {
  id: number
  person: string
  paper: string
}

/** What becomes of a request. */
type Fate = 'arrives' | 'is refused' | 'is a duplicate' | 'is lost' | 'loses its answer' | 'is on its way'

const read = async (uri: string) => new TextDecoder().decode(await files.read(uri))

/** Its API tells whom a claim is for, but not what for. */
function setUp() {
  const server = {
    claims: [{ id: 1, person: 'Noor', paper: 'older' }] as Claim[],
    isReachable: true,
    failingLists: 0,
    hasLostPapers: false,
  }
  let fates: Fate[] = []
  let release = () => {}
  async function receive(entry: HeldRequest) {
    if (!server.isReachable) throw new NetworkError()
    const fate = fates.shift() ?? 'arrives'
    if (fate === 'is on its way') await new Promise<void>((resolve) => (release = resolve))
    if (fate === 'is refused') throw new ApiError(400)
    if (fate === 'is a duplicate') throw new ApiError(409, { kivocode: 322, document_id: 1 })
    if (fate === 'is lost') throw new NetworkError()
    const paper = await read(entry.papers[0]!.fileUri)
    const claim = { id: server.claims.length + 1, person: String(entry.subject), paper }
    server.claims.push(claim)
    if (fate === 'loses its answer') {
      server.isReachable = false
      throw new NetworkError()
    }
    return claim
  }
  const queue = createQueue<HeldRequest, Claim>({
    ...requestRules,
    send: receive,
    async fetchAnswers() {
      if (!server.isReachable) throw new NetworkError()
      if (server.failingLists-- > 0) throw new ApiError(500)
      return [...server.claims]
    },
    idOf: ({ id }) => id,
    isAbout: ({ subject }, { person }) => subject === person,
    async hasContentOf({ papers }, { paper }) {
      if (server.hasLostPapers) throw new ApiError(404)
      return (await read(papers[0]!.fileUri)) === paper
    },
  })
  const store = configureStore({
    reducer: { fileUploads: attemptsReducer<HeldRequest>() },
    middleware: (defaults) => defaults({ serializableCheck: false }),
  })
  const tools = { hasSessionEnded: () => false } as Tools
  const rows = () => store.getState().fileUploads

  async function press({ person = 'Noor', purpose = 'dentist', paper = 'invoice', slot = 'form' } = {}) {
    const fileUri = await files.write('cache', 'a.pdf', new TextEncoder().encode(paper))
    const papers = [
      { fileUri, fileName: 'invoice', filePostDataName: 'invoice', mimeType: 'application/pdf' },
    ]
    const claim = { kind: 'claim', subject: person, path: '/claims', fields: { purpose }, papers, slot }
    const onComplete = jest.fn()
    await store.dispatch(queue.start({ tools, onComplete, prepare: () => holdRequest(claim) }))
    await delay(20)
    return onComplete
  }

  async function retryAll() {
    for (const row of rows()) store.dispatch(queue.retry(row, { tools }))
    await delay(20)
  }
  const meet = (...next: Fate[]) => void (fates = next)
  return { server, queue, store, tools, press, retryAll, rows, meet, release: () => release() }
}

afterEach(async () => {
  jest.restoreAllMocks()
  for (const uri of await files.list('uploads')) await files.remove(uri)
})

/** The end of the app: nobody hears of the request any more, whatever becomes of it. */
function kill({ queue, store, rows }: ReturnType<typeof setUp>) {
  const { isRunning } = running
  const dead = rows().map(({ id }) => id)
  jest.spyOn(running, 'isRunning').mockImplementation((one) => !dead.includes(one.id) && isRunning(one))
  store.dispatch(queue.timeOutStale())
}

test('a second try tells that the paper is no longer on the phone', async () => {
  const { meet, press, queue, rows, store, tools } = setUp()
  meet('is lost')
  await press()
  await files.empty('uploads')
  const onComplete = jest.fn()
  store.dispatch(queue.retry(rows()[0]!, { tools, onComplete }))
  await delay(20)
  expect(onComplete).toHaveBeenCalledWith(expect.any(LostFileError))
})

const FIRST = 'Noor invoice'

describe.each([
  ['arrives', ['arrives']],
  ['is refused', ['is refused']],
  ['is a duplicate', ['is a duplicate']],
  ['is lost', ['is lost']],
  ['loses its answer', ['loses its answer']],
  ['is on its way', ['is on its way']],
  ['is cut short by the end of the app', ['is on its way']],
] as const)('the first %s', (outcome, fates) => {
  const hasArrived = ['arrives', 'loses its answer', 'is on its way'].includes(outcome)

  test.each([
    ['the same again', {}, outcome === 'arrives' ? [FIRST, FIRST] : [FIRST]],
    ['the same from a new form', { slot: 'new' }, outcome === 'arrives' ? [FIRST, FIRST] : [FIRST]],
    ['a correction', { paper: 'better' }, [...(hasArrived ? [FIRST] : []), 'Noor better']],
    ['the same paper for somebody else', { person: 'Elias', slot: 'new' }, [FIRST, 'Elias invoice']],
    ['the same paper for another care', { purpose: 'glasses', slot: 'new' }, [FIRST, FIRST]],
  ])('then %s: each request is there once in the end', async (_, second, expected) => {
    const all = setUp()
    const { server, meet, press, release, retryAll, rows } = all
    meet(...fates)
    await press()
    if (outcome.includes('end of the app')) kill(all)
    server.isReachable = true
    const onComplete = await press(second)
    if (outcome === 'is on its way') release()
    await delay(40)
    expect(onComplete.mock.calls).toMatchObject([[null, { id: expect.any(Number) }]])

    // What isn't sent still has its paper.
    const waiting = rows().filter(({ response }) => !response)
    expect(await files.list('uploads')).toEqual(waiting.map(({ papers }) => papers[0]!.fileUri))
    await retryAll()
    expect(
      server.claims
        .slice(1)
        .map(({ person, paper }) => `${person} ${paper}`)
        .sort(),
    ).toEqual([...expected].sort())
    expect([rows().every(({ response }) => response), await files.list('uploads')]).toEqual([true, []])
  })
})

test('two presses at once make one claim', async () => {
  const { server, press, rows } = setUp()
  const [one, two] = await Promise.all([press(), press()])
  expect([one.mock.calls, two.mock.calls]).toMatchObject([[[null, { id: 2 }]], [[null, { id: 2 }]]])
  expect([server.claims.length, rows().length, await files.list('uploads')]).toEqual([2, 1, []])
})

test('three versions from one form, while the first is on its way: the last one counts', async () => {
  const { server, meet, press, release, rows } = setUp()
  meet('is on its way')
  const told = [await press({ paper: 'one' }), await press({ paper: 'two' }), await press({ paper: 'three' })]
  release()
  await delay(60)
  expect(told.map(({ mock }) => mock.calls)).toMatchObject([2, 3, 4].map((id) => [[null, { id }]]))
  expect(server.claims.at(-1)).toMatchObject({ paper: 'three' })
  expect(rows()).toMatchObject([{ response: { id: 4 } }])
})

test('a claim whose answer was lost is found at the next start', async () => {
  const { server, queue, store, tools, meet, press, retryAll, rows } = setUp()
  meet('loses its answer')
  await press()
  // While the server can't be asked, nothing more is sent.
  await retryAll()
  expect(rows()).toMatchObject([{ status: 'failed' }])
  expect(copiesOfRequests(store.getState())).toEqual(await files.list('uploads'))
  expect(fitShape(JSON.parse(JSON.stringify(rows())), [heldRequestShape])).toMatchObject({ faults: [] })

  server.isReachable = true
  await store.dispatch(queue.settle(tools))
  expect(rows()).toMatchObject([{ status: 'succeed', response: { id: 2 } }])
  expect([server.claims.length, await files.list('uploads')]).toEqual([2, []])
})

test.each([
  ['fails once: nothing leaves before there is something to compare a lost answer with', 1, [1, 2, 2]],
  ['always fails: the claim leaves all the same', 9, [1, 2]],
])('the list of claims %s', async (_, failingLists, expected) => {
  const { server, meet, press } = setUp()
  Object.assign(server, { failingLists })
  meet(failingLists > 1 ? 'arrives' : 'loses its answer')
  const counts: number[] = []
  for (const _press of expected) {
    server.isReachable = true
    await press()
    counts.push(server.claims.length)
  }
  expect(counts).toEqual(expected)
})

test('after a lost answer, while the list of claims fails, the same waits and a correction leaves', async () => {
  const { server, meet, press } = setUp()
  meet('loses its answer')
  await press()
  Object.assign(server, { isReachable: true, failingLists: 9 })
  const onComplete = await press()
  expect([onComplete.mock.calls, server.claims.length]).toMatchObject([[[{ name: 'NetworkError' }]], 2])
  await press({ paper: 'better' })
  expect(server.claims.at(-1)).toMatchObject({ paper: 'better' })
})

test('a record that two attempts may have made settles neither', async () => {
  const { server, queue, store, tools, meet, press, rows } = setUp()
  meet('is lost', 'loses its answer')
  await press({ slot: 'one' })
  await press({ slot: 'two', purpose: 'glasses' })
  server.isReachable = true
  await store.dispatch(queue.settle(tools))
  expect([server.claims.length, rows().map(({ status }) => status)]).toEqual([2, ['failed', 'failed']])
  expect(rows().map(isUnconfirmed)).toEqual([true, true])
})

test.each([
  ['never came', 'is lost', false],
  ['came, but whose paper the server can’t give back', 'loses its answer', true],
] as const)(
  'of a claim that %s, the list settles that it isn’t there, or leaves the doubt',
  async (_, fate, isInDoubt) => {
    const { server, queue, store, tools, meet, press, rows } = setUp()
    meet(fate)
    await press()
    Object.assign(server, { isReachable: true, hasLostPapers: true })
    await store.dispatch(queue.settle(tools))
    expect(rows().map(isUnconfirmed)).toEqual([isInDoubt])
  },
)

test('a claim that is sent again while the list is asked isn’t called missing by that list', async () => {
  const { queue, store, tools, meet, press, retryAll, rows } = setUp()
  meet('is lost', 'loses its answer')
  await press()
  await Promise.all([store.dispatch(queue.settle(tools)), retryAll()])
  expect(rows()).toMatchObject([{ status: 'failed' }])
  expect(rows().map(isUnconfirmed)).toEqual([true])
})

test('while its form is open, a claim whose answer was lost is left to the next press', async () => {
  const { server, queue, store, tools, meet, press, rows } = setUp()
  const slot = renderHook(useFormSlot).result.current
  meet('loses its answer')
  await press({ slot })
  server.isReachable = true
  // The member has been to the phone's settings and back.
  await store.dispatch(queue.settle(tools))
  await press({ slot })
  expect(rows()).toMatchObject([{ status: 'succeed', response: { id: 2 } }])
  expect(server.claims.length).toBe(2)
})

test('a second try has its own five minutes before it counts as not sent', async () => {
  const { queue, store, meet, press, retryAll, rows } = setUp()
  meet('is lost', 'is on its way')
  await press()
  const pressedAt = Date.now() + 3_600_000
  const now = jest.spyOn(Date, 'now').mockReturnValue(pressedAt)
  await retryAll()
  const statuses = [299, 301].map((seconds) => {
    now.mockReturnValue(pressedAt + seconds * 1000)
    store.dispatch(queue.timeOutStale())
    return rows()[0]?.status
  })
  expect(statuses).toEqual(['uploading', 'timedout'])
})

test('“Send again” on a claim that was found meanwhile tells so, and sends nothing', async () => {
  const { server, queue, store, tools, meet, press, rows } = setUp()
  meet('loses its answer')
  await press()
  const [seen] = rows()
  server.isReachable = true
  await store.dispatch(queue.settle(tools))
  const onComplete = jest.fn()
  store.dispatch(queue.retry(seen!, { tools, onComplete }))
  await delay(20)
  expect(onComplete.mock.calls).toMatchObject([[null, { id: 2 }]])
  expect(server.claims.length).toBe(2)
})
