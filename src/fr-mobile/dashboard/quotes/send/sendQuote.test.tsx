import { act, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { arrivals } from '@local-server/common/uploads'
import { frDocuments } from '@local-server/fr/documents/documents'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { createTools } from '@/api-sdk/core/tools'
import { files } from '@/platform/files'
import { endingOf } from '@/shared/common-mobile/papers/sending/queue/running'
import { createStore } from '@/shared/common-mobile/store/createStore'
import { frStore } from '../../../store/frStore'
import { useTypedDispatch } from '../../../store/hooks'
import type { Paper } from '../../papers/pages/paper'
import { latestFrom, type FileUpload } from '../../papers/uploads/fileUploads'
import { queue } from '../../papers/uploads/queue'
import { useSendQuote, type Outcome } from './useSendQuote'

const server = withLocalServer()
const PAPERS = { path: '/insurance_documents', method: 'POST', times: 1 }

const hasGroup = (id: unknown) => server.world.state(frDocuments).groups.has(Number(id))
const groupIds = () =>
  server.world
    .state(arrivals)
    .map(({ fields }) => (fields as { document_group_id: string }).document_group_id)

async function open() {
  const store = createStore(frStore)
  const provider = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
  const useAll = () => ({ ...useSendQuote(), dispatch: useTypedDispatch() })
  const { result, sdk } = renderApiHook(server, useAll, { as: 101, provider })
  await waitFor(() => expect(sdk.queryClient.isFetching()).toBe(0))

  async function add(name: string) {
    const fileUri = await files.write('downloads', name, new TextEncoder().encode(`%PDF-1.7 ${name}`))
    act(() => result.current.add({ fileUri, fileName: name, mimeType: 'application/pdf' }))
  }
  /** Gives what the member is told, or nothing after a failure. */
  async function send() {
    let told: Outcome | undefined
    await act(() => result.current.send((outcome) => (told = outcome)))
    return told
  }
  const settle = () => act(() => result.current.dispatch(queue.settle(createTools(sdk))))
  /** From the list of documents. */
  const retry = (entry: FileUpload) =>
    act(async () => {
      result.current.dispatch(queue.retry(entry, { tools: createTools(sdk) }))
      await endingOf(entry)
    })
  const rowOf = ({ slot }: Paper) => latestFrom(slot, store.getState().fileUploads as FileUpload[])!
  return { result, add, send, settle, retry, rowOf }
}

test('each quote from one page has a request of its own, and a known one isn’t taken for the last', async () => {
  const { add, send } = await open()
  for (const name of ['first.pdf', 'second.pdf']) {
    await add(name)
    expect(await send()).toEqual({ is: 'sent', leftOut: [] })
  }
  expect(new Set(groupIds()).size).toBe(2)

  await add('known.pdf')
  server.fault({ ...PAPERS, status: 409, kivocode: 322 })
  expect(await send()).toMatchObject({ is: 'duplicate' })
  expect(groupIds().map(hasGroup)).toEqual([true, true])
})

test('a quote that is sent twice waits for its estimate, unless we have refused it', async () => {
  const { add, send } = await open()
  const sendAgain = async () => {
    await add('quote.pdf')
    return send()
  }
  await sendAgain()
  expect(await sendAgain()).toMatchObject({ is: 'duplicate', isHeldQuote: true })
  const [sent] = [...server.world.state(frDocuments).all.values()].slice(-1)
  sent!.record.status = 'rejected_incomplete'
  expect(await sendAgain()).toMatchObject({ is: 'duplicate', isHeldQuote: false })
  server.fault({ ...PAPERS, status: 409, body: { kivocode: 322, document_id: String(sent!.record.id) } })
  expect(await sendAgain()).toMatchObject({ documentId: sent!.record.id, isHeldQuote: false })
})

test('a quote that was found after its answer was lost counts as sent, and keeps its request', async () => {
  const { result, add, send, settle } = await open()
  await add('a.pdf')
  server.fault({ ...PAPERS, cut: 'after' })
  server.fault({ path: '/files/*', status: 503, times: 1 })
  expect(await send()).toBeUndefined()
  expect(result.current.papers).toMatchObject([{ refusal: expect.any(Error) }])

  await settle()
  expect(await send()).toEqual({ is: 'sent', leftOut: [] })
  expect(groupIds().map(hasGroup)).toEqual([true])
})

test('a page that is sent again from the list of documents keeps its quote together', async () => {
  const { result, add, send, retry, rowOf } = await open()
  for (const name of ['a.pdf', 'b.pdf']) await add(name)
  server.fault({ path: '/insurance_document_groups', method: 'POST', status: 400, times: 1 })
  expect(await send()).toBeUndefined()

  await retry(rowOf(result.current.papers[0]!))
  await add('c.pdf')
  expect(await send()).toEqual({ is: 'sent', leftOut: [] })
  expect(groupIds()).toHaveLength(3)
  expect(new Set(groupIds()).size).toBe(1)
})

test('a page that fails in the list of documents as well leaves its request to the next try', async () => {
  const { result, add, send, retry, rowOf } = await open()
  await add('a.pdf')
  server.fault({ path: '/insurance_document_groups', method: 'POST', status: 502, times: 1 })
  expect(await send()).toBeUndefined()
  server.fault({ ...PAPERS, status: 502 })
  await retry(rowOf(result.current.papers[0]!))
  expect(await send()).toEqual({ is: 'sent', leftOut: [] })
  expect(groupIds().map(hasGroup)).toEqual([true])
})
