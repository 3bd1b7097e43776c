import { configureStore } from '@reduxjs/toolkit'
import { renderHook } from '@testing-library/react-native'
import type { Tools } from '@/api-sdk/core'
import { fitShape } from '@/api-sdk/core/shape'
import { files } from '@/platform/files'
import { delay } from '@/foundation/delay'
import { attemptsReducer } from './attempts'
import { createQueue } from './createQueue'
import { copiesOfRequests, heldRequestShape, type HeldRequest } from './heldRequest'
import { holdRequest, requestRules } from './requests'
import { useFormSlot } from './useFormSlot'

interface Claim {
  id: number
  person: string
}

/** Its API tells no more of a claim than whom it is for. */
function setUp() {
  const server = { claims: [{ id: 1, person: 'Elias' }], isReachable: true, answersAreLost: false }
  const api = {
    async post() {
      if (!server.isReachable) throw new Error('offline')
      const claim = { id: server.claims.length + 1, person: 'Elias' }
      server.claims.push(claim)
      if (server.answersAreLost) {
        server.isReachable = false
        throw new Error('cut')
      }
      return claim
    },
  }
  const queue = createQueue<HeldRequest, Claim>({
    ...requestRules,
    async fetchAnswers() {
      if (!server.isReachable) throw new Error('offline')
      return [...server.claims]
    },
    idOf: ({ id }) => id,
    isAbout: ({ subject }, { person }) => subject === person,
  })
  const store = configureStore({
    reducer: { fileUploads: attemptsReducer<HeldRequest>() },
    middleware: (defaults) => defaults({ serializableCheck: false }),
  })
  const tools = { rawApi: api, hasSessionEnded: () => false } as unknown as Tools

  async function press(content = 'invoice', slot?: string) {
    const fileUri = await files.write('cache', 'a.pdf', new TextEncoder().encode(content))
    const papers = [
      { fileUri, fileName: 'invoice', filePostDataName: 'invoice', mimeType: 'application/pdf' },
    ]
    const claim = { kind: 'claim', subject: 'Elias', path: '/claims', fields: {}, papers, slot }
    await store.dispatch(queue.start({ tools, prepare: () => holdRequest(claim) }))
    await delay(50)
  }
  return { server, queue, store, tools, press, rows: () => store.getState().fileUploads }
}

test.each(['by a retry', 'by the same claim once more', 'at the next start'])(
  'a claim whose answer was lost is found %s, and not made again',
  async (way) => {
    const { server, queue, store, tools, press, rows } = setUp()
    server.answersAreLost = true
    await press()
    expect(rows()).toMatchObject([{ status: 'failed' }])
    expect(copiesOfRequests(store.getState())).toEqual(await files.list('uploads'))
    expect(fitShape(JSON.parse(JSON.stringify(rows())), [heldRequestShape])).toMatchObject({ faults: [] })

    // While the server can't be asked, nothing more is sent.
    store.dispatch(queue.retry(rows()[0]!, { tools }))
    await delay(50)
    expect([rows()[0]?.status, server.claims.length]).toEqual(['failed', 2])

    Object.assign(server, { isReachable: true, answersAreLost: false })
    if (way === 'by a retry') store.dispatch(queue.retry(rows()[0]!, { tools }))
    else if (way === 'at the next start') await store.dispatch(queue.settle(tools))
    else await press()
    await delay(50)
    expect(rows()).toMatchObject([{ status: 'succeed', response: { id: 2 } }])
    expect([server.claims.length, await files.list('uploads')]).toEqual([2, []])
  },
)

test('while its form is open, a claim whose answer was lost is left to the next press', async () => {
  const { server, queue, store, tools, press, rows } = setUp()
  const form = renderHook(useFormSlot)
  server.answersAreLost = true
  await press('invoice', form.result.current)
  Object.assign(server, { isReachable: true, answersAreLost: false })
  // The member has been to the phone's settings and back.
  await store.dispatch(queue.settle(tools))
  await press('invoice', form.result.current)
  expect(rows()).toMatchObject([{ status: 'succeed', response: { id: 2 } }])
  expect(server.claims.length).toBe(2)
})

test('a claim that never left, and one with other papers, are made', async () => {
  const { server, queue, store, tools, press, rows } = setUp()
  server.isReachable = false
  await press()
  server.isReachable = true
  store.dispatch(queue.retry(rows()[0]!, { tools }))
  await delay(50)
  await press('another invoice')
  expect([rows().map(({ status }) => status), server.claims.length]).toEqual([['succeed', 'succeed'], 3])
})
