/*
 * Runs the multi-page paper screen and the prescription preview inside a rendered app, against a
 * local server. The first test joins picked sheets into one PDF and follows an unreadable sheet
 * from the error message to its removal. The second lets an upload fail after its page was left,
 * then sends it again from outside that page. Both build their PDFs with the same helper and press
 * buttons by their accessible names.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { PDFDocument } from 'pdf-lib'
import { Text } from 'react-native'
import { arrivals } from '@local-server/common/uploads'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, testApp } from '@test/testApp'
import { alerts } from '@/platform/alerts'
import { files, type LocalFile } from '@/platform/files'
import { documentPicker } from '@/shared/common-mobile/papers/choosing/feature'
import { documentPreview } from '@/shared/common-mobile/papers/looking/feature'
import { callbacksOf, type CallbacksKey } from '@/shared/common-mobile/navigation/callbacks'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { toOneFile } from '@/shared/common-mobile/papers/sending/toOneFile'
import FrApp from '../../../FrApp'
import { customUpload } from '../../papers/pages/feature'
import { PaperPages } from './PaperPages'
import { PrescriptionPreview } from './prescription/PrescriptionPreview'

jest.setTimeout(60_000)
const server = withLocalServer()

/**
 * Writes a one-page PDF to the cache. With isReadable false the file has only a PDF header
 * followed by text, so it still claims to be a PDF by name and type but can't be parsed.
 */
async function sheet(name: string, isReadable = true): Promise<LocalFile> {
  const pdf = await PDFDocument.create()
  pdf.addPage()
  const bytes = isReadable ? await pdf.save() : new TextEncoder().encode('%PDF-1.7 locked')
  return { fileUri: await files.write('cache', name, bytes), mimeType: 'application/pdf' }
}

type PickerProps = { route: { params: { callbacks: CallbacksKey<{ handleUpload(file: LocalFile): void }> } } }

test('a paper goes with all its sheets: one that can’t be read holds it back until it is taken out', async () => {
  const first = await sheet('front.pdf')
  let paper: LocalFile | undefined
  // If toOneFile rejects, the assignment never happens, so an undefined paper proves that nothing
  // was confirmed.
  const onConfirm = async (pages: readonly LocalFile[]) => void (paper = await toOneFile(pages))
  let picker: PickerProps['route']['params'] | undefined
  const Paper = () => <PaperPages first={first} onConfirm={onConfirm} notSent="Not sent" />
  const routes = {
    Paper: screenOf(Paper),
    UploadDocument: screenOf(({ route }: PickerProps) => {
      // Keeps the params the page navigated with, so that add can hand over a file as a real
      // picker would.
      picker = route.params
      return <Text>Picker</Text>
    }),
  }
  server.signIn(140)
  await renderApp(testApp([documentPicker, documentPreview, customUpload, { routes }]))
  await act(async () => rootNavigation.navigate('Paper'))

  async function add(page: LocalFile) {
    await press('My document has several pages')
    await screen.findByText('Picker')
    await act(async () => callbacksOf(picker?.callbacks)?.handleUpload(page))
  }
  const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }))

  await add(await sheet('locked.pdf', false))
  await press('Confirm this document')
  await screen.findByText(/couldn’t read page 2/)
  // The first sheet is fine, yet it must not go alone: one bad page stops the whole paper.
  expect(paper).toBeUndefined()

  const question = jest.spyOn(alerts, 'show')
  await press('Go back')
  // Going back with pages added has to ask first. The spy still calls the real alert, and the test
  // goes on with the same page still open.
  expect(question).toHaveBeenCalled()
  await press('Take out page 2')
  await add(await sheet('back.pdf'))
  expect(screen.queryByText(/couldn’t read/)).toBeNull()
  await press('Confirm this document')
  await waitFor(() => expect(paper).toBeDefined())
  // Two pages are front.pdf and back.pdf with one each; the sheet that was taken out adds none.
  expect((await PDFDocument.load(await files.read(paper!.fileUri))).getPageCount()).toBe(2)
})

test('a prescription that fails once its page was left is really sent by “Try again”', async () => {
  const file = await sheet('prescription.pdf')
  const Paper = () => <PrescriptionPreview file={file} onSent={jest.fn()} />
  server.signIn(101)
  const features = [...FrApp.features, { routes: { Paper: screenOf(Paper) } }]
  await renderApp({ ...FrApp, features } as never)
  await screen.findByText('Profile')
  await act(async () => rootNavigation.navigate('Paper'))
  // One POST gets a 500, held back until “upload” is released. With times at 1 the second attempt
  // goes through.
  server.fault({ path: '/insurance_documents', method: 'POST', status: 500, hold: 'upload', times: 1 })
  fireEvent.press(await screen.findByRole('button', { name: 'Confirm this document' }))
  // The request must have reached the server before the page is left, or there would be no upload
  // under way to fail.
  await waitFor(() => expect(server.requests).toContain('POST /insurance_documents'))
  act(() => rootNavigation.goBack())
  await server.control('/release/upload')
  fireEvent.press(await screen.findByRole('button', { name: 'Try again' }))
  await screen.findByText('Done.')
  // Exactly one arrival: the failed attempt left nothing behind, and the retry sent the paper
  // once.
  expect(server.world.state(arrivals)).toHaveLength(1)
})
