import { buildMobileAppLink, getAppDownloadLink } from './appLinks'

jest.mock('expo-constants', () => ({
  expoConfig: {
    extra: {
      settings: {
        KIVO_FR_APP_STORE_URL: 'fr on ios',
        KIVO_FR_PLAY_STORE_URL: 'fr on android',
        KIVO_BE_APP_STORE_URL: 'be on ios',
      },
    },
  },
}))

test('the link to the app names only what is known, in a form that arrives whole', () => {
  expect(buildMobileAppLink('mail & co')).toBe('/open-or-download-mobile-app?origin=mail+%26+co&country=fr')
  expect(buildMobileAppLink('mail', 101, 'ios', 'be')).toBe(
    '/open-or-download-mobile-app?origin=mail&kivo_user_id=101&os=ios&country=be',
  )
})

test.each([
  ['ios', 'be', '', 'be on ios'],
  ['ios', 'ca', '', 'fr on ios'],
  ['android', undefined, 'iPhone', 'fr on android'],
  [null, undefined, 'Mozilla/5.0 (iPhone; CPU iPhone OS 17_0)', 'fr on ios'],
  [null, undefined, 'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7)', 'fr on ios'],
  ['windows', undefined, 'Mozilla/5.0 (X11; Linux)', 'fr on android'],
])('for "%s" in %s, on "%s", the store’s page is %s', (os, country, userAgent, link) => {
  Object.assign(globalThis, { navigator: { userAgent } })
  expect(getAppDownloadLink(os, country)).toBe(link)
})
