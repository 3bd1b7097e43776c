import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenSaying, testApp } from '@test/testApp'
import type { BareVideoProps } from '@/platform/videoPlayer'
import type { AnyFeature } from '@/shared/common-mobile/app/feature'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { playerControls } from '@/shared/health-content/controls/feature'
import { videos } from './feature'
import { subtitleChoices } from './subtitleChoices'

const { BareVideo } = jest.requireMock<{ BareVideo: jest.Mock<null, [BareVideoProps]> }>(
  '@/platform/videoPlayer',
)
const server = withLocalServer()
const tab: AnyFeature = { routes: { HealthTab: screenSaying('Health') } }

const route = () => {
  const { name, params } = rootNavigation.getCurrentRoute() ?? {}
  return [name, params]
}
const close = () => screen.getByRole('button', { name: 'Close' })
const ways = {
  // The page that loads has a button of its own, which a press would miss as the film takes its place.
  closing: async () => {
    await screen.findByText('Sleep better')
    fireEvent.press(close())
  },
  'closing while it loads': async () => fireEvent.press(await waitFor(close)),
  'the end': async () => {
    await screen.findByText('Sleep better')
    act(() => BareVideo.mock.lastCall![0].onEnd())
  },
}
const program = ['HealthTab', { redirectTo: 'healthProgram', redirectToParams: { programSlug: 'back-pain' } }]

test.each([
  ['closing', undefined, ['Dashboard', undefined]],
  ['closing', 'back-pain', program],
  ['closing while it loads', undefined, ['Dashboard', undefined]],
  ['the end', undefined, ['Dashboard', undefined]],
  ['the end', 'back-pain', program],
] as const)('%s leads from a film of the programme %s to %j', async (way, programSlug, target) => {
  server.signIn(101)
  await renderApp(testApp([playerControls, videos, tab]))
  await screen.findByText('Dashboard')
  if (way === 'closing while it loads') server.fault({ path: '/outside/content', hold: 'film' })
  act(() => rootNavigation.navigate('VideoPlayer', { videoId: 'v-1', programSlug }))
  await ways[way]()
  await waitFor(() => expect(route()).toEqual(target), { timeout: 3000 })
})

test('a film that a link opens lies over the one that plays, with subtitles of its own', async () => {
  server.signIn(101)
  await renderApp(testApp([playerControls, videos]))
  await screen.findByText('Dashboard')
  act(() => rootNavigation.navigate('VideoPlayer', { videoId: 'v-1' }))
  await screen.findByText('Sleep better')
  act(() => rootNavigation.navigate('VideoPlayer', { videoId: 'TKPOPfVKQDWGDkCNLio9qQ' }))
  await screen.findByText('Two minutes to breathe')
  act(() => rootNavigation.goBack())
  expect(route()).toEqual(['VideoPlayer', { videoId: 'v-1' }])
})

test('the app’s language comes first, the others by their codes, and those without a file not at all', () => {
  const file = (locale: string) => ({ locale, value: { url: `${locale}.vtt` } })
  const locales = [file('nl'), { locale: 'de', value: null }, file('es'), file('fr'), file('en')]
  expect(subtitleChoices(locales, 'fr').map(({ uri }) => uri)).toEqual([
    'fr.vtt',
    'en.vtt',
    'es.vtt',
    'nl.vtt',
  ])
})
