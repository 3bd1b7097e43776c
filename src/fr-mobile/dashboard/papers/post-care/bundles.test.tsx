import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { PDFDocument } from 'pdf-lib'
import { arrivals } from '@local-server/common/uploads'
import { frClaims } from '@local-server/fr/claims/claims'
import { aCareEvent } from '@test/frClaims'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { queryClient } from '@/api-sdk/core'
import type { MissingInfo } from '@/api-sdk/fr/enums/careEvents'
import { alerts } from '@/platform/alerts'
import { files } from '@/platform/files'
import { pickers } from '@/platform/pickers'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../../FrApp'

jest.mock('@/platform/PdfView', () => ({ PdfView: () => null }))
jest.setTimeout(90_000)
const server = withLocalServer()

const press = async (text: string | RegExp) => fireEvent.press((await screen.findAllByText(text)).at(-1)!)
const isAt = (name: string) => waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe(name))

/** A sheet is known by its width. */
async function choose(width: number, change = (bytes: Uint8Array) => bytes) {
  await isAt('UploadDocument')
  const pdf = await PDFDocument.create()
  pdf.addPage([width, 50])
  const bytes = change(await pdf.save({ useObjectStreams: false }))
  const uri = await files.write('downloads', `${width}.pdf`, bytes)
  jest.spyOn(pickers, 'file').mockResolvedValueOnce({ uri, name: `${width}.pdf`, size: 20 })
  await press('Choose a file')
}

async function open(name: string, params?: object) {
  server.signIn(101)
  await renderApp(FrApp)
  await waitFor(() => expect(rootNavigation.isReady()).toBe(true))
  await waitFor(() => expect(queryClient.isFetching()).toBe(0))
  act(() => rootNavigation.navigate(name, params))
}

async function begin(...sheets: number[]) {
  await open('PostCareActionsV2')
  await press('Add a document')
  for (const [index, sheet] of sheets.entries()) {
    if (index) await press(index === 1 ? 'My document has several pages' : 'Add a page')
    await choose(sheet)
    await isAt('PostCareActionsV2Home')
  }
  await press('Confirm this document')
}

async function add(button: string | RegExp, sheet: number, page = 'SummaryUploadDoc') {
  await press(button)
  await choose(sheet)
  await isAt(page)
}

/** What the server holds, each paper by its kind and the widths of its pages. */
async function received() {
  const all = server.world.state(arrivals)
  expect(new Set(all.map(({ fields }) => (fields as Record<string, string>).document_group_id)).size).toBe(1)
  const papers = await Promise.all(
    all.map(async ({ bytes, fields }) => [
      (fields as Record<string, string>).selected_refund_request_document_category,
      (await PDFDocument.load(bytes)).getPages().map((page) => page.getWidth()),
    ]),
  )
  return Object.fromEntries(papers) as Record<string, number[]>
}

test('glasses: a bill of two pages, both sides of a prescription and a first insurer’s statement', async () => {
  await begin(11, 12)
  await press('Invoice')
  await press('Glasses')
  await press('Julien')
  await add('Add the prescription', 21)
  await add('Add a page', 22)
  await add('Add another document for this care', 31)
  await press('Send')
  await isAt('SuccessfulDocUpload')
  expect(await received()).toEqual({ invoice: [11, 12], prescription: [21, 22], other: [31] })
})

test('a hospital stay, which no list names: the statement and the invoice', async () => {
  await begin(11)
  await press('Other insurer’s statement')
  await press('Carry on without choosing')
  await press('Julien')
  await add('Add another document for this care', 21)
  await press('Send')
  await isAt('SuccessfulDocUpload')
  expect(await received()).toEqual({ mutuelle_decompte: [11], other: [21] })
})

test.each([
  ['recognise', 'feuille_de_soins', 'Yes, that’s right'],
  ['can’t read', null, 'Treatment form'],
])('a treatment form that we %s, with the invoice stapled to it', async (_, parsedCategory, answer) => {
  await server.control('/recognition', { category: 'other', parsedCategory })
  await begin(11, 12)
  await press(answer)
  await press('There’s an invoice with it')
  await press('Invoice')
  await press('Alternative medicine')
  await press('Julien')
  await press('My document is complete')
  await press('Send the document')
  await isAt('SuccessfulDocUpload')
  expect(await received()).toEqual({ invoice: [11, 12] })
})

test('a page that can’t be read holds back its own paper, until it is taken out', async () => {
  await begin(11)
  await press('Invoice')
  await press('Glasses')
  await press('Julien')
  await add('Add the prescription', 21)
  await press('Add a page')
  await choose(22, (bytes) => bytes.subarray(0, 200))
  await isAt('SummaryUploadDoc')
  await press('Send')
  await isAt('DocumentsUploadError')
  expect(await received()).toEqual({ invoice: [11] })
  await press('Back to my documents')
  await screen.findByText(/couldn’t read page 2/)
  fireEvent.press(screen.getByLabelText('Take out page 2'))
  await press('Send')
  await isAt('SuccessfulDocUpload')
  expect(await received()).toEqual({ invoice: [11], prescription: [21] })
})

test('whoever leaves the rest of a request is asked about its new pages, and finds the one that can’t be read', async () => {
  await begin(11)
  await press('Invoice')
  await press('Glasses')
  await press('Julien')
  await add('Add the prescription', 21)
  await press('Add a page')
  await choose(22, (bytes) => bytes.subarray(0, 200))
  await isAt('SummaryUploadDoc')
  await press('Send')
  await press('Back to my documents')
  await add('Add another document for this care', 31)
  await press('Add a page')
  await choose(32)
  await isAt('SummaryUploadDoc')

  const question = jest.spyOn(alerts, 'show')
  fireEvent.press(screen.getAllByLabelText('Go back').at(-1)!)
  expect(rootNavigation.getCurrentRoute()?.name).toBe('SummaryUploadDoc')
  act(() => question.mock.calls[0]![0].buttons.at(-1)?.onPress?.())
  await isAt('InsuranceTab')
  act(() => rootNavigation.navigate('InsuranceTab', { subTab: 'documents' }))
  expect(await screen.findByText('Choose again')).toBeVisible()
})

test('a bill that gets another kind after a try in vain leaves nothing behind', async () => {
  await begin(11)
  await press('Other document')
  await press('Carry on without choosing')
  await press('Julien')
  server.fault({ path: '/insurance_document_groups', method: 'POST', status: 503, times: 1 })
  await press('Send')
  await screen.findByText(/didn’t go through/)
  for (const page of [
    'SelectBeneficiaryUploadFlow',
    'UploadDocumentSelectCareType',
    'UploadDocumentSelectCategory',
  ]) {
    act(() => rootNavigation.goBack())
    await isAt(page)
  }
  await press('Invoice')
  await press('Carry on without choosing')
  await press('Julien')
  await press('Send')
  await isAt('SuccessfulDocUpload')
  expect(await received()).toEqual({ invoice: [11] })
  act(() => rootNavigation.navigate('InsuranceTab', { subTab: 'documents' }))
  await screen.findByText('Supporting document no. 11')
  expect(screen.queryByText('Error')).toBeNull()
})

test('“the invoice with the prescription” that a claim lacks: three pages at once', async () => {
  const page = 'MissingCareDocumentsUpload'
  const missingDocuments: MissingInfo[] = ['invoice_and_prescription_or_decompte']
  const claim = server.world.state(frClaims).all.find(({ id }) => id === 9003)!
  for (const one of claim.careActs) one.missingInfoArray = missingDocuments
  await open(page, { careEvent: aCareEvent({ id: 9003, careActs: [] }), missingDocuments })
  await add(/^The invoice with the prescription/, 11, page)
  await add('Add a page', 12, page)
  await add('Add a page', 21, page)
  await press('Send')
  await waitFor(() => expect(server.world.state(arrivals)).toHaveLength(1))
  expect(Object.values(await received())).toEqual([[11, 12, 21]])
})
