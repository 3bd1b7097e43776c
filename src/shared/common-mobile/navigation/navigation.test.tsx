import { act, fireEvent, screen } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, screenSaying, testApp } from '@test/testApp'
import type { NavigationState, PartialState } from '@react-navigation/native'
import { AppState, Text } from 'react-native'
import { readToday } from '@/foundation/dates'
import { changeLocale, textHook } from '@/foundation/texts'
import type { Feature, Navigation, RoutesOf } from '../app/feature'
import { openWhenReady } from './openLater'
import { rootNavigation } from './rootNavigation'
import { collectRoutes } from './routes'
import { Stack } from './Stack'

const server = withLocalServer()

interface Routes {
  Profile: undefined
  ProfileHome: undefined
  Address: { id: number }
  Article: { slug: string }
  Help: undefined
}
const profile: Feature<Routes> = {
  routes: {
    Profile: { load: screenOf(Stack), rooted: true, aliases: ['Account'] },
    ProfileHome: { load: screenSaying('ProfileHome'), in: 'Profile' },
    Address: { load: screenSaying('Address'), in: 'Profile' },
    Article: { load: screenSaying('Article'), getId: ({ slug }) => slug },
    Help: { load: screenSaying('Help'), when: 'always' },
  },
}

const outline = (state?: NavigationState | PartialState<NavigationState>): string =>
  state?.routes.map(({ name, state }) => (state ? `${name}(${outline(state)})` : name)).join(' ') ?? ''

async function open(name: string, params?: object) {
  await act(async () => rootNavigation.navigate(name, params))
}

type Step = [name: string, params?: object]

test.each<[string, Step[], string]>([
  ['an inner screen, with a way back', [['Address', { id: 1 }]], 'Dashboard Profile(ProfileHome Address)'],
  ['a screen that lies below', [['Profile'], ['Help'], ['ProfileHome']], 'Dashboard Profile(ProfileHome)'],
  ['a second name', [['Account', { screen: 'Address' }]], 'Dashboard Profile(ProfileHome Address)'],
  ['a screen that the named navigator does not hold', [['Profile', { screen: 'Help' }]], 'Dashboard Help'],
  [
    'one screen for each id',
    ['a', 'b', 'c', 'b'].map((slug) => ['Article', { slug }]),
    'Dashboard Article Article',
  ],
])('a plain name reaches %s', async (_, steps, expected) => {
  server.signIn(101)
  await renderApp(testApp([profile]))
  await screen.findByText('Dashboard')
  for (const step of steps) await open(...step)
  expect(outline(rootNavigation.getRootState())).toBe(expected)
})

test('a screen that is put below others leaves their inner screens open', async () => {
  server.signIn(101)
  await renderApp(testApp([profile]))
  await screen.findByText('Dashboard')
  await open('ProfileHome')
  await open('Address', { id: 1 })
  const [first, ...others] = rootNavigation.getRootState()?.routes ?? []
  const routes = [first, { name: 'Help' }, ...others] as PartialState<NavigationState>['routes']
  await act(async () => rootNavigation.reset({ index: 2, routes }))
  expect(outline(rootNavigation.getRootState())).toBe('Dashboard Help Profile(ProfileHome Address)')
})

test('a route exists only for a member who is entitled to it', async () => {
  const onlyWith = (...entitlements: string[]) => ({ load: screenSaying('Open'), onlyWith: entitlements })
  const routes = { Meals: onlyWith('food', 'nursery'), Travel: onlyWith('transport') }
  server.signIn(101)
  await renderApp(testApp([{ routes }], { useEntitlements: () => ['food'] }))
  await screen.findByText('Dashboard')
  expect(rootNavigation.getRootState()?.routeNames).toEqual(['Dashboard', 'Meals'])
})

test('a target that comes before the dashboard stands opens once it does', async () => {
  server.signIn(101)
  openWhenReady('Address', { id: 7 })
  await renderApp(testApp([profile]))
  await screen.findByText('Address')
  expect(rootNavigation.getCurrentRoute()?.params).toEqual({ id: 7 })
})

test('a screen that fails to load or crashes shows an error, and can be tried again', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  let broken = true
  const Crashing = () => {
    if (broken) throw new Error('bad answer')
    return <Text>Mended</Text>
  }
  const load = jest.fn(screenOf(Crashing)).mockRejectedValueOnce(new Error('no network'))
  await renderApp(testApp([{ when: 'always', routes: { Fragile: load } }]))
  await screen.findByText('Landing')
  await open('Fragile')
  await act(async () => fireEvent.press(await screen.findByText('Try again')))
  broken = false
  fireEvent.press(await screen.findByText('Try again'))
  await screen.findByText('Mended')
})

test.each(['signedIn', 'always'] as const)(
  'a member’s first screen waits for no other texts; a later one (%s) is never drawn without them',
  async (when) => {
    const useT = textHook<string>()
    const drawn = new Set<string>()
    function Later() {
      const text = useT()(`${when}:later`)
      drawn.add(text)
      return <Text>{text}</Text>
    }
    let arrive = () => {}
    const arrival = new Promise<void>((resolve) => (arrive = resolve))
    const wording = (text: string) =>
      jest.fn(() => arrival.then(() => ({ default: { [`${when}:later`]: text } })))
    const texts = { en: wording('Later'), fr: wording('Plus tard') }
    const memberStart = { routes: ['Dashboard'], textsOf: [] }

    server.signIn(101)
    await renderApp(testApp([{ texts }, { when, routes: { Later: screenOf(Later) } }], { memberStart }))
    screen.getByText('Dashboard')
    await act(() => changeLocale('fr-FR'))
    expect(texts.fr).not.toHaveBeenCalled()

    await open('Later')
    await act(async () => arrive())
    await act(() => changeLocale('en-FR'))
    expect([...drawn]).toEqual(['Plus tard', 'Later'])
  },
)

test('an open screen is drawn again when the member returns on another day', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener')
  const Day = screenOf(() => <Text>{readToday()}</Text>)
  await renderApp(testApp([{ when: 'always', routes: { Day } }]))
  await screen.findByText('Landing')
  await open('Day')
  const clock = jest.spyOn(Date, 'now').mockReturnValue(new Date(2099, 0, 2).getTime())
  for (const state of ['background', 'active'] as const)
    act(() => listen.mock.calls.forEach(([event, listener]) => event === 'change' && listener(state)))
  expect(screen.getByText('2099-01-02')).toBeOnTheScreen()
  clock.mockRestore()
})

test('a route is given once', () => {
  expect(() => collectRoutes({ features: [profile, profile] })).toThrow(
    'Two features give the route "Profile"',
  )
})

test('a wrong route name or a missing parameter does not compile', () => {
  const navigate: Navigation<RoutesOf<[typeof profile, Feature]>>['navigate'] = jest.fn()
  navigate('Address', { id: 1 })
  // @ts-expect-error no such route
  navigate('Adress', { id: 1 })
  // @ts-expect-error a parameter is missing
  navigate('Address')
  expect(navigate).toHaveBeenCalledTimes(3)
})

test('a developer who asks for it sees the name of the focused route', async () => {
  const preferences = () => ({ env: 'prod', showScreenNames: true })
  const help: Feature<Pick<Routes, 'Help'>> = {
    when: 'always',
    routes: { Help: screenSaying('How can we help?') },
  }
  await renderApp(testApp([help], { store: { key: 'namesRoot', reducers: { preferences }, saved: {} } }))
  await screen.findByText('Landing')
  await open('Help')
  await screen.findByText('Help', { includeHiddenElements: true })
})
