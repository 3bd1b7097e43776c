import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { arrivals } from '@local-server/common/uploads'
import { dayOfMonth } from '@local-server/http'
import { aCareEvent } from '@test/frClaims'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { queryClient } from '@/api-sdk/core'
import { alerts } from '@/platform/alerts'
import { files } from '@/platform/files'
import { pickers } from '@/platform/pickers'
import { keepCallbacks } from '@/shared/common-mobile/navigation/callbacks'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../../FrApp'
import type { FrRouteName, FrRoutes } from '../../../typed'

jest.mock('@/platform/PdfView', () => ({ PdfView: () => null }))
jest.setTimeout(90_000)
const server = withLocalServer()

const stack = () => rootNavigation.getRootState()?.routes.map(({ name }) => name)
const settled = () => waitFor(() => expect(queryClient.isFetching()).toBe(0))

async function open<Name extends FrRouteName>(name: Name, params: FrRoutes[Name]) {
  server.signIn(101)
  await renderApp(FrApp)
  await waitFor(() => expect(server.requests).toContain('GET /plans/601'))
  await settled()
  act(() => rootNavigation.navigate<string>(name, params))
}

async function pressTwice(text: string) {
  const control = await screen.findByText(text)
  await act(async () => [0, 1].forEach(() => fireEvent.press(control)))
}

async function chooseFile(name: string) {
  const uri = await files.write('downloads', name, new TextEncoder().encode(`%PDF-1.7 ${name}`))
  jest.spyOn(pickers, 'file').mockResolvedValueOnce({ uri, name, size: 20 })
  await pressTwice('Choose a file')
}

test('a caller’s own handler wins over sending at once, and the picker stays', async () => {
  const handleUpload = jest.fn()
  await open('UploadDocument', { callbacks: keepCallbacks({ handleUpload }), skipUploadPreview: true })
  await chooseFile('a.pdf')
  await waitFor(() =>
    expect(handleUpload.mock.calls).toMatchObject([[{ documentType: 'claim' }, 'document']]),
  )
  expect([stack(), server.world.state(arrivals)]).toEqual([['Dashboard', 'UploadDocument'], []])
})

test.each([true, false])('a double press sends once (without the preview: %s)', async (skipUploadPreview) => {
  const onComplete = jest.fn()
  await open('UploadDocument', { skipUploadPreview, callbacks: keepCallbacks({ onComplete }) })
  await chooseFile('a.pdf')
  if (!skipUploadPreview) await pressTwice('Send')
  await waitFor(() => expect(onComplete.mock.calls).toMatchObject([[{ error: null }]]))
  expect(server.requests.filter((request) => request === 'POST /insurance_documents')).toHaveLength(1)
  expect(stack()).toEqual(['Dashboard'])
})

test('going back from several pages gives up the last one alone', async () => {
  await open('UploadDocument', {})
  await chooseFile('a.pdf')
  for (const name of ['b.pdf', 'c.pdf']) {
    fireEvent.press(await screen.findByText('Add a page'))
    await chooseFile(name)
  }
  await screen.findByLabelText('Page 3 of 3')
  fireEvent.press(screen.getByLabelText('Go back'))
  await screen.findByLabelText('Page 2 of 2')
})

test('confirming an attachment twice hands it over once, and closes its two screens only', async () => {
  const onSelectedFile = jest.fn()
  await open('UploadedDuplicate', {})
  const callbacks = keepCallbacks({ onSelectedFile })
  act(() => rootNavigation.navigate('ConversationAttachmentUploadPicker', { callbacks }))
  fireEvent.press(await screen.findByRole('tab', { name: 'Files' }))
  await chooseFile('a.pdf')
  await pressTwice('Attach this document')
  expect(onSelectedFile.mock.calls).toEqual([[expect.any(String), 'application/pdf', 'a.pdf']])
  expect(stack()).toEqual(['Dashboard', 'UploadedDuplicate'])
})

test('the papers of a sick leave are gathered, newest first, and sent together', async () => {
  const event = { prevoyanceEventId: 9501, prevoyanceEventType: 'work_stoppage' } as const
  await open('PrevoyanceDocumentSelection', { ...event, documentType: 'payslip' })
  await chooseFile('été.pdf')
  await screen.findByText('t.pdf')
  fireEvent.press(screen.getByText('Add a document'))
  await chooseFile('b.pdf')
  await screen.findByText('b.pdf')
  fireEvent.press(screen.getByText('Send'))
  await waitFor(() => expect(stack()).toEqual(['Dashboard']))
  expect(server.world.state(arrivals)).toMatchObject([{ fileName: 'b.pdf' }, { fileName: 't.pdf' }])
})

test('a claim’s missing paper leaves once, however often “Send” is pressed', async () => {
  const careEvent = aCareEvent({ id: 9003, careActs: [] })
  await open('MissingCareDocumentsUpload', { careEvent, missingDocuments: ['health_professional_invoice'] })
  fireEvent.press(await screen.findByText('The invoice'))
  await chooseFile('a.pdf')
  await pressTwice('Send')
  await waitFor(() => expect(server.world.state(arrivals)).toHaveLength(1))
  expect(server.requests.filter((request) => request === 'POST /insurance_documents')).toHaveLength(1)
})

async function addToQuote(name: string) {
  fireEvent.press(await screen.findByText('Add a document'))
  await chooseFile(name)
  await pressTwice('Keep this page')
}

test('a quote’s file that we know from elsewhere is named, and the other is sent', async () => {
  await open('QuoteDocuments', undefined)
  for (const name of ['known.pdf', 'new.pdf']) await addToQuote(name)
  server.fault({ path: '/insurance_documents', method: 'POST', status: 409, kivocode: 322, times: 1 })
  await pressTwice('Send')
  await screen.findByText(/We’ve received your quote, except “\w+\.pdf”/)
  expect(server.world.state(arrivals)).toHaveLength(1)
})

test('a page that can’t be read shows after its page has closed: the paper waits, and is sent without it', async () => {
  await open('UploadDocument', {})
  await chooseFile('broken.pdf')
  fireEvent.press(await screen.findByText('Add a page'))
  await chooseFile('whole.pdf')
  await pressTwice('Send')
  await screen.findByText(/couldn’t read page 1/)
  expect(stack()).toEqual(['Dashboard'])

  act(() => rootNavigation.navigate('InsuranceTab', { subTab: 'documents' }))
  await pressTwice('Choose again')
  await screen.findByText(/couldn’t read page 1/)
  fireEvent.press(screen.getByRole('button', { name: 'Choose again' }))
  fireEvent.press(await screen.findByLabelText('Page 1 of 2'))
  fireEvent.press(await screen.findByLabelText('Take out page 1'))
  await pressTwice('Send')
  await waitFor(() => expect(server.world.state(arrivals)).toHaveLength(1))
  await waitFor(() => expect(screen.queryByText('Choose again')).toBeNull())
})

test('a proof waits nowhere, so its pages stay open until all of them can be read', async () => {
  await server.control('/fr/members/101/switches/portability-begins')
  const proof = { policyId: 401, month: dayOfMonth(0), justificationType: 'last_payslip' } as const
  await open('MonthlyAniJustificationItem', proof)
  await pressTwice('Send my payslip')
  await chooseFile('broken.pdf')
  fireEvent.press(await screen.findByText('Add a page'))
  await chooseFile('whole.pdf')
  await pressTwice('Send')
  await screen.findByText(/couldn’t read page 1/)
  fireEvent.press(await screen.findByLabelText('Page 1 of 2'))
  fireEvent.press(await screen.findByLabelText('Take out page 1'))
  await pressTwice('Send')
  await waitFor(() => expect(server.world.state(arrivals)).toHaveLength(1))
})

test.each<[string, () => Promise<void>]>([
  [
    'of a claim’s missing paper',
    async () => {
      const careEvent = aCareEvent({ id: 9003, careActs: [] })
      const missingDocuments = ['health_professional_invoice'] as const
      await open('MissingCareDocumentsUpload', { careEvent, missingDocuments })
      fireEvent.press(await screen.findByText('The invoice'))
    },
  ],
  [
    'of a new prescription for an early renewal',
    async () => {
      await open('SightHasChanged', undefined)
      fireEvent.press(await screen.findByText('New prescription'))
    },
  ],
  [
    'for a sick leave',
    () =>
      open('PrevoyanceDocumentSelection', {
        prevoyanceEventId: 9501,
        prevoyanceEventType: 'work_stoppage',
        documentType: 'payslip',
      }),
  ],
])('Back asks before it drops two pages %s', async (_, pickFirst) => {
  const question = jest.spyOn(alerts, 'show').mockClear()
  await pickFirst()
  await chooseFile('a.pdf')
  fireEvent.press(await screen.findByText(/^Add a (page|document)$/))
  await chooseFile('b.pdf')
  await waitFor(() => expect(stack()).toHaveLength(2))
  fireEvent.press(await screen.findByLabelText('Go back'))
  expect([question.mock.calls.length, stack()?.length]).toEqual([1, 2])
})

const GROUPS = '/insurance_document_groups'
const grant = { title: 'Birth grant', category: 'other', uploadStatus: 'notUploaded' } as const

/** Each is left while it sends, and its page is gone when the server refuses. */
test.each([
  [
    'a payslip',
    '/member/work_stoppages/9501/documents',
    async () => {
      const event = { prevoyanceEventId: 9501, prevoyanceEventType: 'work_stoppage' } as const
      await open('PrevoyanceDocumentSelection', { ...event, documentType: 'payslip' })
      await chooseFile('a.pdf')
      await pressTwice('Send')
    },
  ],
  [
    'a quote',
    GROUPS,
    async () => {
      await open('QuoteDocuments', undefined)
      await addToQuote('a.pdf')
      await pressTwice('Send')
    },
  ],
  [
    'a birth certificate',
    GROUPS,
    async () => {
      const fileUri = await files.write('downloads', 'a.pdf', new TextEncoder().encode('%PDF-1.7 birth'))
      const previewedDoc = { ...grant, fileUri, fileName: 'a.pdf', mimeType: 'application/pdf', pages: [] }
      const guarantee = { guaranteeTitle: 'Birth grant', guaranteeEmoji: '👶' }
      await open('BirthGrantUploadActionPreview', { ...guarantee, previewedDoc })
      await pressTwice('Confirm this document')
    },
  ],
  [
    'a proof of portability',
    '/ani_justifications',
    async () => {
      await server.control('/fr/members/101/switches/portability-begins')
      const proof = { policyId: 401, month: dayOfMonth(0), justificationType: 'last_payslip' } as const
      await open('MonthlyAniJustificationItem', proof)
      await pressTwice('Send my payslip')
      await chooseFile('a.pdf')
      await pressTwice('Send')
    },
  ],
])('%s whose page was left can be sent again', async (_, path, send) => {
  server.fault({ path, method: 'POST', status: 400, hold: 'refusal', times: 1 })
  await send()
  await waitFor(() => expect(server.requests).toContain(`POST ${path}`))
  act(() => rootNavigation.reset({ routes: [{ name: 'Dashboard' }] }))
  await server.control('/release/refusal')
  expect(server.world.state(arrivals)).toEqual([])
  await pressTwice('Try again')
  await waitFor(() => expect(server.world.state(arrivals)).toHaveLength(1))
})

test('of two proofs that fail, each can be sent again', async () => {
  await server.control('/fr/members/101/switches/portability-begins')
  server.fault({ path: '/ani_justifications', method: 'POST', status: 400, times: 2 })
  const month = { policyId: 401, month: dayOfMonth(0) }
  await open('MonthlyAniJustificationItem', { ...month, justificationType: 'last_payslip' })
  await pressTwice('Send my payslip')
  await chooseFile('payslip.pdf')
  await pressTwice('Send')
  await screen.findByText('Try again')
  act(() => rootNavigation.reset({ routes: [{ name: 'Dashboard' }] }))
  const proof = { ...month, justificationType: 'unemployment_proof' } as const
  act(() => rootNavigation.navigate('MonthlyAniJustificationItem', proof))
  await pressTwice('Send my proof')
  await chooseFile('unemployment.pdf')
  await pressTwice('Send')
  await waitFor(() =>
    expect(server.requests.filter((one) => one === 'POST /ani_justifications')).toHaveLength(2),
  )
  await settled()

  for (const count of [1, 2]) {
    await pressTwice('Try again')
    await waitFor(() => expect(server.world.state(arrivals)).toHaveLength(count))
  }
})

test.each([
  [{ documentType: 'quote', documentNumber: '12', removalType: 'delete' }, /quote no.\s12/],
  [{ documentType: 'quote', removalType: 'delete' }, /We keep this quote/],
  [{ removalType: 'delete' }, /must keep it as proof/],
] as const)('without leave to delete, %j is only explained', async (params, explanation) => {
  const answers = { onSuccess: jest.fn(), onCancel: jest.fn() }
  await open('DocumentDeleteConfirmationModal', { ...params, callbacks: keepCallbacks(answers) })
  await screen.findByText(explanation)
  await pressTwice('Got it')
  expect([answers.onSuccess.mock.calls.length, answers.onCancel.mock.calls.length]).toEqual([0, 1])
})
