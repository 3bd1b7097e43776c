import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenSaying, testApp } from '@test/testApp'
import type { LocalFile } from '@/platform/files'
import { rootNavigation } from '../../../navigation/rootNavigation'
import { documentPreview } from '../../looking/feature'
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

test.each([
  ['another screen opens', () => navigate('News'), ['Dashboard', 'Claim', 'News'], 1],
  ['the member goes back', () => act(() => rootNavigation.goBack()), undefined, 0],
])('while two pages are joined, %s', async (_, meanwhile, stackAfter, handedOver) => {
  let finish!: (file: LocalFile) => void
  jest.mocked(toOneFile).mockReturnValue(new Promise((resolve) => (finish = resolve as typeof finish)))
  await open()
  const onConfirmed = jest.fn()
  navigate('Claim')
  const [name, first] = startPicking({ titleOverride: 'Invoice' }, onConfirmed)
  const [one, two] = [photo('one.jpg'), photo('two.jpg')]
  navigate(name, first)
  navigate('DocumentUploadPreview', { ...first, pages: [one] })
  navigate(name, { ...first, previousPages: [one] })
  navigate('DocumentUploadPreview', { ...first, pages: [one, two] })
  await waitFor(() => expect(stack()).toHaveLength(6))
  fireEvent.press(await screen.findByRole('button', { name: 'Use this document' }))
  meanwhile()
  const left = stack()
  await act(async () => finish({ fileUri: 'file:///joined.pdf', mimeType: 'application/pdf' }))

  expect(stack()).toEqual(stackAfter ?? left)
  expect(onConfirmed).toHaveBeenCalledTimes(handedOver)
})
