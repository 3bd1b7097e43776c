import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { PDFDocument } from 'pdf-lib'
import { Text } from 'react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, testApp } from '@test/testApp'
import { alerts } from '@/platform/alerts'
import { files, type LocalFile } from '@/platform/files'
import { documentPicker } from '@/shared/common-mobile/papers/choosing/feature'
import { documentPreview } from '@/shared/common-mobile/papers/looking/feature'
import { callbacksOf, type CallbacksKey } from '@/shared/common-mobile/navigation/callbacks'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { customUpload } from '../../papers/pages/feature'
import { PaperPages } from './PaperPages'

const server = withLocalServer()

async function sheet(name: string, isReadable = true): Promise<LocalFile> {
  const pdf = await PDFDocument.create()
  pdf.addPage()
  const bytes = isReadable ? await pdf.save() : new TextEncoder().encode('%PDF-1.7 locked')
  return { fileUri: await files.write('cache', name, bytes), mimeType: 'application/pdf' }
}

type PickerProps = { route: { params: { callbacks: CallbacksKey<{ handleUpload(file: LocalFile): void }> } } }

test('a paper goes with all its sheets: one that can’t be read holds it back until it is taken out', async () => {
  const first = await sheet('front.pdf')
  const onConfirm = jest.fn()
  let picker: PickerProps['route']['params'] | undefined
  const Paper = () => <PaperPages first={first} onConfirm={onConfirm} notSent="Not sent" />
  const routes = {
    Paper: screenOf(Paper),
    UploadDocument: screenOf(({ route }: PickerProps) => {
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
  expect(onConfirm).not.toHaveBeenCalled()

  const question = jest.spyOn(alerts, 'show')
  await press('Go back')
  expect(question).toHaveBeenCalled()
  await press('Take out page 2')
  await add(await sheet('back.pdf'))
  expect(screen.queryByText(/couldn’t read/)).toBeNull()
  await press('Confirm this document')
  await waitFor(() => expect(onConfirm).toHaveBeenCalled())
  const [[paper]] = onConfirm.mock.calls as [[LocalFile]]
  expect((await PDFDocument.load(await files.read(paper.fileUri))).getPageCount()).toBe(2)
})
