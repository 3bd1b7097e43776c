import { Linking } from 'react-native'
import type { Country } from '../country/countries'
import { getMatchingDeeplinkHandler } from './getMatchingDeeplinkHandler'
import { openLink } from './openLink'
import { parseDeeplink } from './parseDeeplink'

const wrapped = (link: string) => `kivomobile://force-open-link?url=${encodeURIComponent(link)}`

test.each<[string, Country | undefined, object]>([
  ['kivomobile://walk/brisk/?type=x#top', 'fr', { path: '/walk/brisk', hash: '#top', type: 'scheme' }],
  ['kivomobile:///walk/brisk', 'fr', { path: '/walk/brisk' }],
  ['kivomobile://ca/login', 'ca', { path: '/ca/login', country: 'ca', forceCountry: undefined }],
  ['kivomobile://ca/login', 'fr', { path: '/ca/login', forceCountry: 'ca' }],
  ['kivomobile://ca/login', undefined, { country: 'fr' }],
  ['/login', 'be', { path: '/login', country: 'be' }],
  ['https://kivo.example/', 'be', { path: '/', type: 'kivo', country: 'fr', env: 'prod' }],
  ['https://stage.es.link.kivo.example/a', 'fr', { type: 'branch', country: 'es', env: 'stage' }],
  [wrapped('https://kivo.example/help'), 'be', { path: '/help', uri: 'https://kivo.example/help' }],
  ['zadizizavedi://card?country=be', 'fr', { path: '/card', forceCountry: 'be' }],
  ['kivomobile://card?country=constructor', 'fr', { forceCountry: undefined }],
  ['kivomobile://card/%E0%A4%A?x=%', 'fr', { path: '/card/%E0%A4%A' }],
])('%s in %s is understood', (uri, country, expected) => {
  expect(parseDeeplink(uri, country)).toMatchObject(expected)
})

test.each<[string, Country?]>([
  ['zadizizavedi://card', 'fr'],
  ['/login'],
  ['https://kivo.example.evil.test/login', 'fr'],
  ['https://kivo.example@evil.test/login', 'fr'],
  ['javascript://kivo.example/%0aalert(1)', 'fr'],
  [wrapped('https://evil.test/login'), 'fr'],
  ['https://[', 'fr'],
  ['//[', 'fr'],
])('%s is none of ours', (uri, country = undefined) => {
  expect(parseDeeplink(uri, country)).toBeNull()
})

test('an exact path wins, then the predicate of the lowest order', () => {
  const broad = { path: () => true, order: 9 }
  const narrow = { path: (path: string, hash: string) => path.startsWith('/shop') && hash === '#top' }
  const exact = { path: '/shop/orders' }
  const match = (path: string, hash: string) => getMatchingDeeplinkHandler(path, hash, [broad, narrow, exact])
  expect([match('/shop/orders', '#top'), match('/shop', '#top'), match('/shop', ''), match('', '')]).toEqual([
    exact,
    narrow,
    broad,
    undefined,
  ])
})

test.each([
  ['https://elsewhere.test/a', true],
  ['tel:+33123456789', true],
  [' Java\nScript:alert(1)', false],
  ['data:text/html,hello', false],
  ['file:///etc/hosts', false],
  ['intent://x#Intent;end', false],
  ['no link', false],
])('openLink hands %j to the system: %s', async (url, isOpened) => {
  const openURL = jest.mocked(Linking.openURL).mockClear()
  expect(await openLink(url)).toBe(isOpened)
  expect(openURL.mock.calls).toEqual(isOpened ? [[url]] : [])
})
