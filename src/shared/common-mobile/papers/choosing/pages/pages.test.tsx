import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenSaying, testApp } from '@test/testApp'
import type { LocalFile } from '@/platform/files'
import { alerts } from '@/platform/alerts'
import { UnreadablePageError } from '@/platform/joinPages'
import { rootNavigation } from '../../../navigation/rootNavigation'
import { documentPreview } from '../../looking/feature'
import { RefusedFileError } from '../../sending/checkFile'
import { toOneFile } from '../../sending/toOneFile'
import { documentPicker } from '../feature'
import { documentUploadScreens } from './feature'
import { startPicking } from './picking'

jest.mock('../../sending/toOneFile')
jest.mock('../../looking/DocumentPreview', () => ({ DocumentPreview: () => null }))
const server = withLocalServer()

const stack = () => rootNavigation.getRootState()?.routes.map(({ name }) => name)
const navigate = (...target: [string, object?]) => act(() => rootNavigation.navigate(...target))
const photo = (name: string) => ({ fileUri: `file:///${name}`, fileName: name, mimeType: 'image/jpeg' })

async function open() {
  server.signIn(101)
  const routes = { Claim: screenSaying('Claim'), News: screenSaying('News') }
  await renderApp(
    testApp([documentUploadScreens, documentPicker, documentPreview, { routes }], { locales: ['en-FR'] }),
  )
  await screen.findByText('Dashboard')
}

test('a screen above the picker of another one opens its own', async () => {
  await open()
  navigate(...startPicking({ titleOverride: 'Invoice' }, jest.fn()))
  navigate('News')
  navigate(...startPicking({ titleOverride: 'Prescription' }, jest.fn()))
  expect(stack()).toEqual(['Dashboard', 'DocumentUploadPicker', 'News', 'DocumentUploadPicker'])
})

const [one, two] = ['one.jpg', 'two.jpg'].map(photo)
const three = { ...photo('three.jpg'), fileName: undefined }

function pickTwo(onConfirmed: jest.Mock) {
  const [name, first] = startPicking({ titleOverride: 'Invoice', defaultName: 'invoice' }, onConfirmed)
  navigate(name, first)
  navigate('DocumentUploadPreview', { ...first, pages: [one, two] })
  return first
}

test('any page is taken out, the others stay together, and only a question gives them up', async () => {
  const file = { fileUri: 'file:///joined.pdf', mimeType: 'application/pdf' }
  jest
    .mocked(toOneFile)
    .mockRejectedValueOnce(new RefusedFileError('pagesTooLarge'))
    .mockRejectedValueOnce(new UnreadablePageError(0, undefined))
    .mockResolvedValue(file)
  const question = jest.spyOn(alerts, 'show')
  await open()
  const onConfirmed = jest.fn()
  const first = pickTwo(onConfirmed)
  fireEvent.press(await screen.findByRole('button', { name: 'Add a page' }))
  await screen.findByText('Choose a photo')
  // What the second picker does with a page.
  navigate('DocumentUploadPreview', { ...first, pages: [one, two, three] })
  expect(stack()).toEqual(['Dashboard', 'DocumentUploadPicker', 'DocumentUploadPreview'])

  for (const problem of [/^Together, these pages are larger than 20/, /couldn’t read page 1/]) {
    fireEvent.press(screen.getByRole('button', { name: 'Use this document' }))
    await screen.findByText(problem)
  }
  fireEvent.press(screen.getByRole('button', { name: 'Go back' }))
  expect(question).toHaveBeenCalledTimes(1)
  expect(stack()).toHaveLength(3)

  fireEvent.press(screen.getByRole('button', { name: 'Page 1 of 3' }))
  fireEvent.press(screen.getByRole('button', { name: 'Take out page 1' }))
  fireEvent.press(screen.getByRole('button', { name: 'Use this document' }))
  await waitFor(() => expect(onConfirmed).toHaveBeenCalledWith(file))
  expect(jest.mocked(toOneFile).mock.lastCall?.[0]).toEqual([two, { ...three, fileName: 'invoice.jpg' }])
  expect(stack()).toEqual(['Dashboard'])
})

test('whoever adds a page to a paper that the form keeps goes back without a question', async () => {
  await open()
  const [name, picking] = startPicking({ titleOverride: 'Invoice' }, jest.fn(), [photo('one.jpg')])
  navigate(name, picking)
  navigate('DocumentUploadPreview', { ...picking, pages: [one, two] })
  fireEvent.press(await screen.findByRole('button', { name: 'Go back' }))
  expect(stack()).toEqual(['Dashboard', 'DocumentUploadPicker'])
})

test.each([
  ['another screen opens', () => navigate('News'), ['Dashboard', 'Claim', 'News'], 1],
  ['the member goes back', () => act(() => rootNavigation.goBack()), undefined, 0],
])('while two pages are joined, %s', async (_, meanwhile, stackAfter, handedOver) => {
  let finish!: (file: LocalFile) => void
  jest.mocked(toOneFile).mockReturnValue(new Promise((resolve) => (finish = resolve as typeof finish)))
  await open()
  const onConfirmed = jest.fn()
  navigate('Claim')
  pickTwo(onConfirmed)
  await waitFor(() => expect(stack()).toHaveLength(4))
  fireEvent.press(await screen.findByRole('button', { name: 'Use this document' }))
  meanwhile()
  const left = stack()
  await act(async () => finish({ fileUri: 'file:///joined.pdf', mimeType: 'application/pdf' }))

  expect(stack()).toEqual(stackAfter ?? left)
  expect(onConfirmed).toHaveBeenCalledTimes(handedOver)
})
