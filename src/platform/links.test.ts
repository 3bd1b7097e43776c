import { Platform } from 'react-native'
import { links } from './links'

const mockOpen = jest.fn()
const mockBrowsers = jest.fn()
jest.mock('expo-web-browser', () => ({
  getCustomTabsSupportingBrowsersAsync: () => mockBrowsers(),
  openBrowserAsync: (...args: unknown[]) => mockOpen(...args),
}))

test.each([
  ['the member’s own browser', { preferredBrowserPackage: 'own', browserPackages: ['other', 'own'] }, 'own'],
  ['one without tabs for other apps', { preferredBrowserPackage: null, browserPackages: ['other'] }, 'other'],
  ['whatever the system finds', { preferredBrowserPackage: null, browserPackages: [] }, undefined],
])('on Android, a page of our own site opens in %s', async (_, browsers, browserPackage) => {
  jest.replaceProperty(Platform, 'OS', 'android')
  mockBrowsers.mockResolvedValue(browsers)
  expect(await links.openInBrowser('https://web.test/session')).toBe(true)
  expect(mockOpen).toHaveBeenLastCalledWith('https://web.test/session', { browserPackage })
})
