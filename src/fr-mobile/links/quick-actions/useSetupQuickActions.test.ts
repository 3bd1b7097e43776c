import { renderHook } from '@testing-library/react-native'
import { loadTexts } from '@/foundation/texts/i18n'
import { device } from '@/platform/device'
import { quickActions } from '@/platform/quickActions'
import * as openLater from '@/shared/common-mobile/navigation/openLater'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { homeScreenShortcuts } from './feature'
import { useSetupQuickActions } from './useSetupQuickActions'

let mockIsLoggedIn = false
jest.mock('@/shared/common-mobile/session/LoginContext', () => ({
  useIsLoggedIn: () => ({ isLoggedIn: mockIsLoggedIn }),
}))

beforeAll(() => loadTexts([homeScreenShortcuts.texts!]))
afterEach(() => jest.restoreAllMocks())

test('the shortcut follows the sign-in of the moment, and leaves with the app', () => {
  const set = jest.spyOn(quickActions, 'set')
  const listen = jest.spyOn(quickActions, 'listen')
  const navigate = jest.spyOn(rootNavigation, 'navigate').mockImplementation()
  const openWhenReady = jest.spyOn(openLater, 'openWhenReady').mockImplementation()
  const { rerender, unmount } = renderHook(useSetupQuickActions)
  const shortcut = set.mock.lastCall![0].find(({ params }) => params?.type === 'medicalChat')!
  const choose = listen.mock.lastCall![0]

  choose({ ...shortcut, params: { type: 'unknown' } })
  choose(shortcut)
  expect(navigate.mock.calls).toEqual([['Login', { navigateTo: { name: 'MedicalChat' } }]])

  mockIsLoggedIn = true
  rerender({})
  choose(shortcut)
  expect(openWhenReady.mock.calls).toEqual([['MedicalChat', undefined]])

  unmount()
  expect(set).toHaveBeenLastCalledWith([])
})

test('Android gets none', () => {
  jest.replaceProperty(device, 'os', 'android')
  const set = jest.spyOn(quickActions, 'set')
  renderHook(useSetupQuickActions)
  expect(set).not.toHaveBeenCalled()
})
