import { QueryClient } from '@tanstack/react-query'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { PDFDocument } from 'pdf-lib'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { arrivals } from '@local-server/common/uploads'
import { frDocuments } from '@local-server/fr/documents/documents'
import { dayOfMonth } from '@local-server/http'
import { createTestApi } from '@test/api'
import { withLocalServer } from '@test/server'
import { FetchingXhr, type PhoneFormData } from '@test/xhr'
import { authHelpers, CommonApiSdkProvider, createCamelCaseApi, url, useApiSdk } from '@/api-sdk/core'
import type { FormFields } from '@/api-sdk/core/http/files'
import { createTools } from '@/api-sdk/core/tools'
import { showToast } from '@/design-system'
import { files } from '@/platform/files'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { createStore, keepSaved, storeResetAction } from '@/shared/common-mobile/store/createStore'
import { delay } from '@/foundation/delay'
import { forgetMember } from '@/foundation/signOut'
import { frStore, type FrState } from '../../../store/frStore'
import { useTypedDispatch } from '../../../store/hooks'
import * as running from '@/shared/common-mobile/papers/sending/queue/running'
import * as joining from '@/platform/joinPages'
import { removeLeftoverCopies } from '@/shared/common-mobile/papers/sending/copies'
import { copiesToKeep } from './fileUploads'
import { asPaper } from './prepareUpload'
import { usePendingUploads } from './usePendingUploads'
import { useRetryUpload } from './useRetryUpload'
import { useStartUpload, type UploadCallbacks, type UploadSettings } from './useStartUpload'
import { addAttempt } from '@/shared/common-mobile/papers/sending/queue/attempts'
import { abandonAttemptAction, forgetGroup, insuranceDocumentUploadRemoveAction, queue } from './queue'

jest.mock('@/design-system', () => ({ showToast: jest.fn(), dropToasts: jest.fn() }))

const local = withLocalServer()

const pdf = (words: string) => new TextEncoder().encode(`%PDF-1.7 ${words}`)
const pick = async (fileName = 'Reçu.pdf', bytes: Uint8Array = pdf(fileName)) => ({
  fileUri: await files.write('downloads', fileName, bytes),
  fileName,
})
const arrived = () => local.world.state(arrivals)
const posts = () => local.requests.filter((request) => request.startsWith('POST'))
const toasts = () =>
  jest.mocked(showToast).mock.calls.map(([{ message }]) => String(message).split('.').pop())
const settle = () => act(() => delay(60))

/** The next request stops after that much of its body, which at 100 % the server has. Gives what cuts the line. */
function stallAt(percent: number) {
  const stalled: FetchingXhr[] = []
  const { send } = FetchingXhr.prototype
  const spy = jest.spyOn(FetchingXhr.prototype, 'send')
  spy.mockImplementation(async function (this: FetchingXhr, form: PhoneFormData) {
    spy.mockRestore()
    stalled.push(this)
    this.onload = undefined
    if (percent === 100) await send.call(this, form)
    else this.upload.onprogress?.({ loaded: percent, total: 100 })
  })
  return () => act(async () => stalled[0]?.onerror?.())
}

/** Each call is a start of the app, from what the last one saved. */
function launch<More>(params?: UploadSettings & UploadCallbacks, useMore?: () => More) {
  const store = createStore(frStore)
  const stopSaving = keepSaved(store, frStore)
  void removeLeftoverCopies(copiesToKeep(store.getState() as FrState))
  const rawApi = createTestApi()
  const sdk = {
    rawApi,
    camelCaseApi: createCamelCaseApi(rawApi),
    queryClient: new QueryClient(),
    currentUserIdGetter: () => authHelpers.currentUserID(),
    dispatch: store.dispatch,
  }
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <CommonApiSdkProvider {...sdk}>{children}</CommonApiSdkProvider>
    </Provider>
  )
  type Start = ReturnType<typeof useStartUpload>
  function useStart(): Start {
    const startUpload = useStartUpload()
    return ({ override }) => startUpload({ override: { ...params, ...override } })
  }
  const useAll = () => ({
    rows: usePendingUploads(),
    start: useStart(),
    retry: useRetryUpload(),
    dispatch: useTypedDispatch(),
    more: useMore?.() as More,
  })
  const { result, unmount } = renderHook(useAll, { wrapper })
  return {
    result,
    store,
    state: () => store.getState() as FrState,
    async send(override: Parameters<Start>[0]['override']) {
      await settle()
      await act(() => result.current.start({ override }))
      await settle()
    },
    async pressRetryTwice() {
      const [row] = result.current.rows
      act(() => [row, row].forEach((entry) => result.current.retry(entry!)))
      await settle()
    },
    die() {
      stopSaving()
      unmount()
    },
  }
}

beforeEach(() => {
  jest.restoreAllMocks()
  jest.mocked(showToast).mockClear()
  forgetMember()
  local.signIn(101)
})

test('a paper arrives with its bytes and fields, and counts as sent whatever fails afterwards', async () => {
  const onComplete = jest.fn(() => JSON.parse('{'))
  const app = launch({ documentType: 'quote', selectedCareHubKey: 'dentaire', onComplete })
  const file = await pick()
  jest.spyOn(files, 'remove').mockRejectedValue(new Error('busy'))
  await app.send({ ...file, documentType: 'health' })

  expect(arrived()).toMatchObject([
    { bytes: pdf('Reçu.pdf'), fileName: expect.stringMatching(/^doc_\w+\.pdf$/) },
  ])
  expect(arrived()[0]?.fields).toEqual({
    document_type: 'health',
    as_insurance_document_public: 'true',
    policy_id: '401',
    user_id: '101',
    selected_care_hub: 'dentaire',
    device_id: expect.any(String),
    platform: expect.any(String),
  })
  expect(onComplete.mock.calls).toEqual([[{ error: null, localFileUri: file.fileUri }]])
  expect(toasts()).toEqual(['success'])
  expect(app.state().insuranceDocumentsPublic).toMatchObject([{ id: arrived()[0]?.id }])
  expect(app.result.current.rows).toEqual([])
})

describe.each([0, 50, 100])('at %i percent', (percent) => {
  test.each(['the line is cut', 'the app dies'])('%s: shown as not sent, then there once', async (event) => {
    let app = launch()
    const file = await pick()
    // The app can't make out that the file has arrived, so only the answer to the retry tells.
    local.fault({ path: '/files/*', status: 503 })
    const cut = stallAt(percent)
    await app.send(file)
    expect(app.result.current.rows).toMatchObject([{ status: 'uploading', progress: percent / 100 }])

    if (event === 'the app dies') app.die()
    await cut()
    await settle()
    if (event === 'the app dies') app = launch()
    await files.remove(file.fileUri)
    await settle()
    expect(app.result.current.rows).toMatchObject([
      { status: event === 'the app dies' ? 'timedout' : 'failed' },
    ])

    local.requests = []
    jest.mocked(showToast).mockClear()
    await app.pressRetryTwice()
    expect(posts()).toHaveLength(1)
    expect(local.requests).toContain('GET /users/101') // the lists are refreshed
    expect(arrived()).toMatchObject([{ bytes: pdf('Reçu.pdf') }])
    expect(toasts()).toEqual(['success'])
    expect([app.result.current.rows, await files.list('uploads')]).toEqual([[], []])
  })
})

async function sheets(...widths: number[]) {
  const all = widths.map(async (width) => {
    const sheet = await PDFDocument.create()
    sheet.addPage([width, 50])
    return pick(`${width}.pdf`, await sheet.save({ useObjectStreams: false }))
  })
  return asPaper(await Promise.all(all))
}

test.each([
  ['while its pages are joined', undefined, 0],
  ['while it is on its way', 50, 0],
  ['once it has arrived', 100, 1],
])(
  'a paper of two pages whose app ends %s is there once after one press',
  async (_, percent, arrivedBefore) => {
    const first = launch()
    // The app can't make out that the file has arrived, so only the answer to the retry tells.
    local.fault({ path: '/files/*', status: 503 })
    let cut = () => Promise.resolve()
    if (percent !== undefined) cut = stallAt(percent)
    else
      jest.spyOn(joining, 'joinPages').mockReturnValueOnce(
        new Promise((_resolve, reject) => {
          cut = async () => reject(new Error())
        }),
      )
    await first.send(await sheets(11, 12))
    await waitFor(() => expect(arrived()).toHaveLength(arrivedBefore))
    // That is when the page says that it is on its way, and when a sign-out asks first.
    expect(first.state().fileUploads).toMatchObject([{ status: 'uploading', pages: [{}, {}] }])

    first.die()
    await cut()
    await settle()
    await files.empty('cache')
    await files.empty('downloads')
    const app = launch()
    await settle()
    expect(app.result.current.rows).toMatchObject([{ status: 'timedout' }])
    await app.pressRetryTwice()
    await waitFor(() => expect(app.result.current.rows).toEqual([]))
    const pages = (await PDFDocument.load(arrived()[0]!.bytes)).getPages()
    expect([arrived().length, pages.map((page) => page.getWidth())]).toEqual([1, [11, 12]])
    expect(await files.list('uploads')).toEqual([])
  },
)

test('a request whose app ends while its second paper is joined stays one request', async () => {
  const request = { key: 'glasses', title: 'Lunettes', emoji: '👓' }
  const first = launch({ request })
  let end = () => {}
  jest
    .spyOn(joining, 'joinPages')
    .mockReturnValueOnce(new Promise((_, reject) => (end = () => reject(new Error()))))
  await first.send(await pick('bill.pdf'))
  await first.send(await sheets(11, 12))
  await waitFor(() => expect(arrived()).toHaveLength(1))
  first.die()
  end()
  await settle()
  forgetGroup(request)

  const app = launch()
  await settle()
  await app.pressRetryTwice()
  await waitFor(() => expect(arrived()).toHaveLength(2))
  const [group, other] = arrived().map(({ fields }) => (fields as FormFields).document_group_id)
  expect([group, other]).toEqual([expect.any(String), group])
})

test('of two papers for one claim, the start settles the one that arrived, and keeps the other', async () => {
  const first = launch({ relatedCareEventId: 9005 })
  // They have the same length.
  const [lost, there] = [await pick('a.pdf'), await pick('b.pdf')]
  stallAt(50)
  await first.send(lost)
  stallAt(100)
  await first.send(there)
  first.die()
  jest.spyOn(running, 'isRunning').mockReturnValue(false)

  local.requests = []
  const app = launch()
  await waitFor(() => expect(app.result.current.rows).toMatchObject([{ isInDoubt: false }]))
  await settle()
  const copies = await Promise.all((await files.list('uploads')).map(files.read))
  expect(copies.map((bytes) => [...bytes])).toEqual([[...pdf('a.pdf')]])
  expect(posts()).toEqual([])
})

test.each([
  ['the same file', { name: 'a.pdf' }, 0],
  ['another file for the same slot', { name: 'b.pdf', slot: 'invoice' }, 0],
  ['another file for another slot', { name: 'b.pdf', slot: 'prescription' }, 1],
])('after a failure, %s', async (_, { name, ...settings }, rowsLeft) => {
  const app = launch({ relatedCareEventId: 9005 })
  local.fault({ path: '/insurance_documents', status: 500, times: 1 })
  await app.send({ ...(await pick('a.pdf')), slot: 'invoice' })
  await app.send({ ...(await pick(name)), ...settings })
  expect(arrived()).toHaveLength(1)
  expect([app.result.current.rows.length, (await files.list('uploads')).length]).toEqual([rowsLeft, rowsLeft])
})

test('one bill for two children: what waits for the one is left alone, and a known file leads to another photo', async () => {
  const app = launch({ selectedCareHubKey: 'consultation' })
  const bill = await pick()
  local.offline = true
  await app.send({ ...bill, selectedBeneficiaryId: 203 })
  local.offline = false
  await app.send({ ...bill, selectedBeneficiaryId: 201 })
  expect(app.result.current.rows).toMatchObject([{ postData: { selected_beneficiary_id: 203 } }])
  expect(arrived()).toMatchObject([{ fields: { selected_beneficiary_id: '201' } }])

  jest.mocked(showToast).mockClear()
  await app.pressRetryTwice()
  expect(app.result.current.rows).toMatchObject([{ error: { document_id: arrived()[0]?.id } }])
  const navigate = jest.spyOn(rootNavigation, 'navigate').mockReturnValue()
  jest.mocked(showToast).mock.calls[0]?.[0].action?.onPress?.()
  expect(navigate.mock.calls).toMatchObject([
    [
      'UploadedDuplicate',
      {
        originalDocumentId: arrived()[0]?.id,
        selectedBeneficiaryId: 203,
        selectedCareHubKey: 'consultation',
      },
    ],
  ])

  const [, purpose] = navigate.mock.calls[0] as unknown as [string, UploadSettings]
  await app.send({ ...purpose, ...(await pick('another photo.pdf')) })
  expect(arrived()).toMatchObject([{}, { fields: { selected_beneficiary_id: '203' } }])
  expect([app.result.current.rows, await files.list('uploads')]).toEqual([[], []])
})

test('after an update has moved the folder, a paper that never left is found, and leftovers go', async () => {
  local.offline = true
  const first = launch()
  await first.send(await pick())
  const [entry] = first.result.current.rows
  const moved = {
    ...entry!,
    status: 'queued' as const,
    fileUri: `file:///before/kivo-uploads/${entry?.fileName}`,
  }
  act(() => {
    first.store.dispatch(storeResetAction())
    first.store.dispatch(addAttempt(moved))
  })
  first.die()
  await files.write('uploads', 'doc_orphan.pdf', pdf('orphan'))

  local.offline = false
  const app = launch()
  expect(app.result.current.rows).toMatchObject([{ status: 'timedout' }])
  await app.pressRetryTwice()
  expect([arrived().length, await files.list('uploads')]).toEqual([1, []])
})

test('a slow upload that was marked as stale is not sent a second time', async () => {
  const app = launch()
  stallAt(50)
  await app.send(await pick())
  const statuses = [300, 0].map((limit) => {
    act(() => app.result.current.dispatch(queue.timeOutStale(limit)))
    return app.result.current.rows[0]?.status
  })
  await app.pressRetryTwice()
  expect([...statuses, app.result.current.rows[0]?.status]).toEqual(['uploading', 'timedout', 'uploading'])
  expect(posts()).toEqual([])
})

test.each([{ documentGroupId: 999_999 }, { relatedCareEventId: 999_999 }])(
  'a paper for a request that is gone, %j, becomes one of its own',
  async (target) => {
    const app = launch(target)
    await app.send(await pick())
    expect(arrived()).toEqual([])
    await app.pressRetryTwice()
    expect(toasts()).toEqual(['requestGone', 'success'])
    expect(arrived()).toHaveLength(1)
  },
)

test('a paper that is deleted while it is arriving still has its group', async () => {
  const app = launch({}, useApiSdk)
  const tools = createTools(app.result.current.more)
  const group = { user_id: 101, title: 'Lunettes', emoji: '👓' }
  const { id } = await tools.api.post(url<{ id: number }>`/insurance_document_groups`, group)
  local.fault({ path: '/insurance_documents', delay: 300, times: 1 })
  await app.send({ ...(await pick()), documentGroupId: id })
  const { rows, dispatch } = app.result.current
  await act(() => dispatch(abandonAttemptAction(rows[0]!, tools)))
  expect(arrived()).toMatchObject([{ fields: { document_group_id: String(id) } }])
  expect(local.world.state(frDocuments).groups.has(id)).toBe(true)
})

test('each upload reports its own end, and only a failed one keeps its row and copy', async () => {
  const [onComplete, handleDuplicate] = [jest.fn(), jest.fn()]
  const app = launch({ onComplete, handleDuplicate })
  const [a, b, c, twin] = [
    await pick('a.pdf'),
    await pick('b.pdf'),
    await pick('c.pdf'),
    await pick('d.pdf', pdf('a.pdf')),
  ]
  await app.send(a)
  local.fault({ path: '/insurance_documents', status: 500, times: 1 })
  await app.send(b)
  local.fault({ path: '/insurance_documents', body: 'Welcome to the hotel', times: 1 })
  await app.send({ ...c, showToaster: false })
  await app.send(twin)

  expect(onComplete.mock.calls.flat()).toMatchObject([
    { localFileUri: a.fileUri, error: null },
    { localFileUri: b.fileUri, error: { status: 500 } },
    { localFileUri: c.fileUri, error: expect.any(Error) },
    { localFileUri: twin.fileUri, error: { kivocode: 322 } },
  ])
  expect(handleDuplicate.mock.calls).toMatchObject([[{ error: { document_id: arrived()[0]?.id } }]])
  expect(toasts()).toEqual(['success', 'uploadFailed'])
  const { rows, dispatch } = app.result.current
  expect(await files.list('uploads')).toEqual(rows.map(({ fileUri }) => fileUri))

  await act(() => dispatch(insuranceDocumentUploadRemoveAction(rows[0]!)))
  expect(app.result.current.rows).toEqual([rows[1]])
  expect(await files.list('uploads')).toHaveLength(1)
})

test.each(['copying', 'sending'])('a sign-out while %s leaves nothing to the next member', async (moment) => {
  const onComplete = jest.fn()
  const app = launch({ onComplete })
  const { copy } = files
  if (moment === 'sending') local.fault({ path: '/insurance_documents', delay: 400 })
  else {
    jest.spyOn(files, 'copy').mockImplementation(async (uri, folder, name) => {
      const bytes = await files.read(uri)
      await delay(400)
      return copy(await files.write(folder, name, bytes), folder, name)
    })
  }
  const override = await pick()
  void app.result.current.start({ override })
  await settle()
  act(() => {
    authHelpers.logout()
    forgetMember()
    app.store.dispatch(storeResetAction())
    local.signIn(140)
  })
  await act(() => delay(600))

  expect(app.state()).toMatchObject({ fileUploads: [], insuranceDocumentsPublic: [] })
  expect([await files.list('uploads'), toasts(), onComplete.mock.calls]).toEqual([[], [], []])
  expect(posts()).toHaveLength(moment === 'sending' ? 1 : 0)
})

test.each([
  ['empty', 'a.pdf', 0],
  ['tooLarge', 'a.jpg', 20 * 1024 * 1024 + 1],
  ['wrongKind', 'a.zip', 9],
  ['wrongKind', 'a.pdf.exe', 9],
])('refused as %s: %s', async (reason, name, size) => {
  const onComplete = jest.fn()
  const app = launch({ onComplete })
  await app.send(await pick(name, new Uint8Array(size)))
  expect(onComplete.mock.calls).toMatchObject([[{ error: { reason } }]])
  expect([toasts(), posts(), app.result.current.rows, await files.list('uploads')]).toEqual([
    [reason],
    [],
    [],
    [],
  ])
})

test.each([
  ['../"x', null, /^doc_\w+$/],
  ['Facture 12.03', 'application/pdf', /^doc_\w+\.pdf$/],
])('the name %s stays on the phone', async (name, mimeType, sentAs) => {
  const app = launch()
  await app.send({ ...(await pick(name)), mimeType })
  expect(arrived()).toMatchObject([{ fileName: expect.stringMatching(sentAs) }])
  expect(app.state().fileUploads).toMatchObject([{ status: 'succeed', mimeType }])
})

test.each<[UploadSettings, string, object]>([
  [
    { uploadCategory: 'aniJustification', aniMonth: '2025-03' },
    '/ani_justifications',
    { type: 'unemployment_proof', policy_id: 401, month_date: '2025-03' },
  ],
  [{ uploadCategory: 'exemptionJustification', exemptionId: 7 }, '/exemptions/7/upload-justification', {}],
])('a justification goes to its own path, without a toast: %j', async (params, path, postData) => {
  local.fault({ path, body: {} })
  const app = launch(params)
  await app.send(await pick())
  expect(app.state().fileUploads).toMatchObject([{ status: 'succeed', postData }])
  expect([posts(), toasts(), await files.list('uploads')]).toEqual([[`POST ${path}`], [], []])
})

test('a justification that failed is chosen anew, so nothing of it waits', async () => {
  local.fault({ path: '/ani_justifications', status: 400 })
  const onComplete = jest.fn()
  const app = launch({ uploadCategory: 'aniJustification', onComplete })
  await app.send(await pick())
  expect(onComplete.mock.calls).toMatchObject([[{ error: { status: 400 } }]])
  expect([app.state().fileUploads, await files.list('uploads')]).toEqual([[], []])
})

test.each<[string, number, UploadSettings]>([
  ['unemployment', 101, { uploadCategory: 'aniJustification', aniMonth: dayOfMonth(0).slice(0, 7) }],
  ['an exemption', 147, { uploadCategory: 'exemptionJustification', exemptionId: 1147 }],
])('a proof of %s whose answer was lost counts as sent when the server lists it', async (_, id, target) => {
  await local.control('/fr/members/101/switches/portability-begins')
  local.signIn(id)
  local.fault({ path: '/*justification*', method: 'POST', cut: 'after', times: 1 })
  const onComplete = jest.fn()
  const app = launch({ ...target, onComplete })
  await app.send(await pick())
  expect(onComplete.mock.calls).toMatchObject([[{ error: null }]])
})

test('a justification that was marked as stale before the app died doesn’t wait either, and the member hears of it', async () => {
  const first = launch({ uploadCategory: 'aniJustification' })
  stallAt(50)
  await first.send(await pick())
  act(() => first.result.current.dispatch(queue.timeOutStale(0)))
  expect(first.state().fileUploads).toMatchObject([{ status: 'timedout' }])
  first.die()
  jest.spyOn(running, 'isRunning').mockReturnValue(false)

  const app = launch()
  await settle()
  expect([app.state().fileUploads, await files.list('uploads')]).toEqual([[], []])
  expect(toasts()).toEqual(['cutShort'])
})

test('an attachment for support is only copied, and keeps its name', async () => {
  const onComplete = jest.fn()
  const app = launch({ uploadCategory: 'intercomAttachment', onComplete })
  await app.send(await pick('Relevé.docx'))
  const [fileUri] = await files.list('uploads')
  expect(onComplete.mock.calls).toMatchObject([
    [{ error: null, response: { fileUri, fileName: 'Relevé.docx' } }],
  ])
  expect([posts(), app.state().fileUploads]).toEqual([[], []])
})
