import { act, fireEvent, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, testApp } from '@test/testApp'
import { BarcodeCamera, type BarcodeCameraProps } from '@/platform/BarcodeCamera'
import { callPermissions } from '@/platform/callPermissions'
import { cameraPermission } from '@/shared/common-mobile/camera-permission/feature'
import { setGlobalCameraPermissionStatus } from '@/shared/common-mobile/camera-permission/useCameraPermissions'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { documentPicker } from '@/shared/common-mobile/papers/choosing/feature'
import { lensScanner } from './feature'
import { toProductNumber } from './productNumber'

const server = withLocalServer()
const camera = jest.mocked(BarcodeCamera)
const searches = () => server.requests.filter((line) => line.includes('search_by_ean'))

async function openScanner(permission: 'granted' | 'blocked' = 'granted') {
  jest.spyOn(callPermissions, 'check').mockResolvedValue(permission)
  setGlobalCameraPermissionStatus(permission)
  server.signIn(143)
  const Product = ({ route }: { route: { params: object } }) => <Text>{JSON.stringify(route.params)}</Text>
  const journey = {
    ContactLensJourney: screenOf(Stack),
    ContactLensProduct: { load: screenOf(Product), in: 'ContactLensJourney' },
  }
  await renderApp(testApp([lensScanner, cameraPermission, documentPicker, { routes: journey }]))
  await screen.findByText('Dashboard')
  act(() => rootNavigation.navigate('ContactLensBarcodeScannerModal'))
  await screen.findByRole('heading', { name: 'Find your lenses' })
}
const seen = () => camera.mock.lastCall?.[0] as BarcodeCameraProps
const read = (...codes: string[]) => act(async () => codes.forEach((code) => seen().onBarcode(code)))

test.each([
  ['0730822367202', '0730822367202'],
  ['730822367202', '0730822367202'],
  ['0 730822 367202', '0730822367202'],
  ['40170725', '40170725'],
  ['073082236720', '0073082236720'],
  ['1234', undefined],
  ['../../orders', undefined],
  ['07308223672-2', undefined],
  ['', undefined],
])('the code "%s" is the number %s', (code, number) => expect(toProductNumber(code)).toBe(number))

test('a barcode opens its lenses once, and Back returns to where the scanner was opened', async () => {
  await openScanner()
  await read('http://a.example')
  await read('730822367202', '730822367202')
  expect(
    await screen.findByText('{"productId":8201,"variation":{"power":-1.75,"radius":8.6,"diameter":14.2}}'),
  ).toBeVisible()
  expect(searches()).toHaveLength(1)
  act(() => rootNavigation.goBack())
  expect(await screen.findByText('Dashboard')).toBeVisible()
})

test('a search that failed reads on, and unknown lenses offer another try', async () => {
  await openScanner()
  server.offline = true
  await read('4006381333931')
  expect(await screen.findByText(/The search didn’t go through/)).toBeVisible()
  server.offline = false
  await read('4006381333931')
  fireEvent.press(await screen.findByRole('button', { name: 'Try again' }))
  await screen.findByRole('heading', { name: 'Find your lenses' })
  await read('4006381333931')
  fireEvent.press(await screen.findByRole('button', { name: 'Search by name' }))
  expect(await screen.findByText('Dashboard')).toBeVisible()
})

test('without the camera the member is led to the search', async () => {
  await openScanner('blocked')
  expect(camera).not.toHaveBeenCalled()
  fireEvent.press(await screen.findByRole('button', { name: 'Search by name' }))
  expect(await screen.findByText('Dashboard')).toBeVisible()
})

beforeEach(() => camera.mockClear())
