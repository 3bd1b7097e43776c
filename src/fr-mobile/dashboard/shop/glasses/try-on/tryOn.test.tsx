import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp, testApp } from '@test/testApp'
import { callPermissions, type PermissionStatus } from '@/platform/callPermissions'
import { links } from '@/platform/links'
import { lockGate } from '@/platform/lockGate'
import { WebPage } from '@/platform/WebPage'
import { setGlobalCameraPermissionStatus } from '@/shared/common-mobile/camera-permission/useCameraPermissions'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { tryOn } from './feature'

const mockFilming = jest.fn()
jest.mock('@/platform/WebPage', () => {
  const { useEffect } = jest.requireActual<typeof import('react')>('react')
  function FilmingPage() {
    useEffect(() => {
      mockFilming(true)
      return () => mockFilming(false)
    }, [])
    return null
  }
  return { WebPage: jest.fn(FilmingPage) }
})

const server = withLocalServer()
const openInBrowser = jest.spyOn(links, 'openInBrowser').mockResolvedValue(true)
const request = jest.spyOn(callPermissions, 'request')

const page = () => jest.mocked(WebPage).mock.lastCall![0]
const frameSent = () => JSON.parse(page().message!).data
const retry = () => fireEvent.press(screen.getByRole('button', { name: 'Try again' }))

async function open(frameId: number, permission: PermissionStatus = 'granted') {
  jest.spyOn(callPermissions, 'check').mockResolvedValue(permission)
  setGlobalCameraPermissionStatus(permission)
  server.signIn(102)
  await renderApp(testApp([tryOn]))
  await screen.findByText('Dashboard')
  act(() => rootNavigation.navigate('EyewearVTOModal', { frameId }))
  await screen.findByText(frameId === 801 ? 'Lune' : 'Rivage')
}

test('after a refusal, the camera can be allowed, and the page gets the frame with or without its clip-on', async () => {
  request.mockResolvedValueOnce('blocked').mockResolvedValueOnce('granted')
  await open(801, 'denied')
  expect(await screen.findByRole('alert')).toHaveTextContent(/allow Kivo to use the camera/)
  expect(mockFilming).not.toHaveBeenCalled()

  retry()
  const clipOn = await screen.findByRole('switch', { name: 'Sun clip-on' })
  const frame = { vtoId: 'vto-801', clipOnVtoId: 'vto-801c', pupillaryDistance: 65 }
  await waitFor(() => expect(frameSent()).toEqual({ ...frame, isClipOn: false }))
  fireEvent.press(clipOn)
  expect(frameSent()).toEqual({ ...frame, isClipOn: true })
})

test('the camera is off behind the lock and once the try-on is closed', async () => {
  await open(804)
  expect(screen.queryByRole('switch')).toBeNull()
  act(() => lockGate.setClosed(true))
  expect(mockFilming).toHaveBeenLastCalledWith(false)
  act(() => lockGate.setClosed(false))
  expect(mockFilming).toHaveBeenLastCalledWith(true)
  act(() => rootNavigation.goBack())
  expect(mockFilming).toHaveBeenLastCalledWith(false)
})

test('a page that fails is tried again once, then offered in the browser', async () => {
  await open(801)
  act(() => page().onMessage?.('{"type":"vto-authorization","data":{"status":"denied"}}'))
  retry()
  act(() => page().onFailure?.())
  retry()
  act(() => page().onMessage?.('no JSON'))
  act(() => page().onMessage?.('{"type":"vto-loading","data":{"isLoading":false}}'))
  expect(screen.queryByRole('alert')).toBeNull()
  expect(openInBrowser).not.toHaveBeenCalled()
  act(() => page().onFailure?.())
  expect(screen.getByRole('alert')).toHaveTextContent(/in your browser/)
  retry()
  expect(openInBrowser.mock.lastCall?.[0]).toMatch(
    /\/eyewear\/mobile-vto\?frameId=801&vtoId=vto-801&clipOnVtoId=vto-801c&faceIndicator=true&faceIndicatorMessage=Place\+your\+face\+in\+the\+middle&r=\d$/,
  )
})
