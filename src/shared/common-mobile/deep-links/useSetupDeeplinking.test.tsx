import { act, render, screen } from '@testing-library/react-native'
import { Linking, Text } from 'react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, testApp } from '@test/testApp'
import { linkInbox } from '@/platform/linkInbox'
import { NOWHERE } from '@/platform/settings'
import { addLogSink } from '@/foundation/logger'
import type { CountryApp } from '../app/CountryApp'
import { CountryRoot } from '../start/CountryRoot'
import type { Feature, ScreenProps } from '../app/feature'
import { prepareApp } from '../start/prepareApp'
import { useConfig } from '../config/ConfigProvider'
import { CountryProvider, useCountry } from '../country/CountryProvider'
import { TrackingProvider } from '../tracking/TrackingProvider'
import { openLink } from './openLink'
import type { DeeplinkHandlerEntry } from './types'

const local = withLocalServer()

interface Routes {
  Claim: { id: string | null }
  Login: undefined
}

const opened = jest.fn()
const links: DeeplinkHandlerEntry<Routes>[] = [
  {
    name: 'claimLink',
    path: '/claim',
    open({ navigate, loggedIn, query }) {
      opened(query.get('id'))
      if (loggedIn) navigate('Claim', { id: query.get('id') })
      else navigate('Login')
    },
  },
  { name: 'nextLink', path: '/next', open: ({ query }) => openLink(query.get('to') ?? '', 'fr') },
  { name: 'brokenLink', path: '/broken', open: ({ uri }) => Promise.reject(new Error(`Bad ${uri}`)) },
]
const Claim = ({ route }: ScreenProps<Routes, 'Claim'>) => <Text>Claim {route.params.id}</Text>
const Login = () => <Text>Login to {useConfig().env}</Text>
// A feature's links may lead to routes that it doesn't own.
const claims: Feature<Pick<Routes, 'Claim'>> = { routes: { Claim: screenOf(Claim) }, links }
const signIn: Feature<Pick<Routes, 'Login'>> = { when: 'signedOut', routes: { Login: screenOf(Login) } }

const tracked = jest.fn()
const app = testApp([claims, signIn], {
  Provider: ({ children }) => <TrackingProvider dispatch={tracked}>{children}</TrackingProvider>,
})

const arrive = (uri: string) => act(async () => linkInbox.put({ uri, isFromApp: false }))

async function start(signedIn: boolean) {
  if (signedIn) local.signIn(101)
  await renderApp(app)
  await screen.findByText(signedIn ? 'Dashboard' : 'Landing')
}

beforeEach(() => jest.clearAllMocks())

// The first of this file: the system is asked for the launch link once in a process.
test('the launch link waits for the dashboard and opens once; later ones come as events', async () => {
  jest.mocked(Linking.getInitialURL).mockResolvedValue('kivomobile://claim?id=7')
  local.signIn(101)
  const first = await renderApp(app)
  await screen.findByText('Claim 7')

  first.unmount()
  await start(true)
  expect(opened).toHaveBeenCalledTimes(1)

  const listeners = jest.mocked(Linking.addEventListener).mock.calls
  await act(async () => listeners.forEach(([, listener]) => listener({ url: 'kivomobile://claim?id=8' })))
  await screen.findByText('Claim 8')
})

test('signed out, a link that came before the start reaches its handler', async () => {
  await arrive('https://kivo.example/claim')
  await renderApp(app)
  await screen.findByText('Login to prod')
})

test('a second link within five seconds is dropped, unless the app itself opens it', async () => {
  await start(true)
  await arrive(`kivomobile://next?to=${encodeURIComponent('/claim?id=1')}`)
  await arrive('kivomobile://claim?id=2')
  const later = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 5001)
  await arrive('kivomobile://claim?id=3')
  later.mockRestore()
  expect(opened.mock.calls).toEqual([['1'], ['3']])
  expect(Linking.openURL).not.toHaveBeenCalled()
})

test('an acceptance link changes the environment of a signed-out app', async () => {
  await start(false)
  await arrive('https://stage.kivo.example/claim')
  await screen.findByText('Login to stage')
})

test('a release without a server for acceptance ignores its links, and stays in production', async () => {
  const getConfig: CountryApp['getConfig'] = (env) => ({
    ...app.getConfig(env),
    ...(env === 'stage' && { API_HOST: `${NOWHERE}/api` }),
  })
  await renderApp({ ...app, getConfig })
  await screen.findByText('Landing')
  await act(() => openLink('https://stage.kivo.example/claim'))
  expect(opened).not.toHaveBeenCalled()
  await act(() => openLink('kivomobile://claim', 'fr'))
  await screen.findByText('Login to prod')
})

test.each([
  ['https://kivo.example/blog', ['https://kivo.example/blog']],
  ['https://fr.link.kivo.example/unknown', []],
  ['https://be.link.kivo.example/claim', []],
  ['https://stage.kivo.example/claim', []],
  ['https://evil.test/claim', []],
  ['kivomobile://claim?country=es', []],
  ['kivomobile://force-open-link?url=javascript%3Aalert(1)', []],
])('%s leaves a signed-in member where they are', async (uri, inBrowser) => {
  await start(true)
  await arrive(uri)
  expect(opened).not.toHaveBeenCalled()
  expect(jest.mocked(Linking.openURL).mock.calls.flat()).toEqual(inBrowser)
  expect(screen.getByText('Dashboard')).toBeVisible()
})

test.each([
  ['kivomobile://ca/employee-onboarding?token=1', 'Kivo Canada'],
  ['https://be.link.kivo.example/claim', 'Kivo België'],
])('whoever is signed in reads how to open another country’s link: %s', async (link, name) => {
  local.signIn(101)
  await prepareApp(app)
  render(
    <CountryProvider enabled={['fr', 'ca', 'be']}>
      <CountryRoot app={app} />
    </CountryProvider>,
  )
  await screen.findByText('Dashboard')
  await arrive(link)
  expect(await screen.findByText(new RegExp(`This link is for ${name}`))).toBeVisible()
})

test('clicks are tracked', async () => {
  const logged = jest.fn()
  const stop = addLogSink(logged)
  await start(false)
  for (const link of ['claim', 'broken']) await act(() => openLink(`https://fr.link.kivo.example/${link}`))
  stop()
  const click = { name: 'deeplink_clicked', properties: { name: 'claimLink', is_branch_link: true } }
  expect(tracked.mock.calls.map(([event]) => event).find(({ name }) => name === click.name)).toMatchObject(
    click,
  )
  expect(logged).toHaveBeenCalledWith('error', 'Could not open a deeplink', expect.anything())
})

test('a page of the site that another country’s app has too opens in the browser', async () => {
  await renderApp(await prepareApp({ ...app, country: 'be' }))
  await screen.findByText('Landing')
  await arrive('https://kivo.example/claim')
  expect([opened.mock.calls, jest.mocked(Linking.openURL).mock.calls]).toEqual([
    [],
    [['https://kivo.example/claim']],
  ])
})

test.each(['kivomobile://claim?id=4&country=be', 'https://be.link.kivo.example/claim?id=4'])(
  '%s is opened by the app of the country that it names, once',
  async (link) => {
    const apps: Record<string, CountryApp> = {
      fr: testApp(),
      be: await prepareApp({ ...app, country: 'be' }),
    }
    function Switch() {
      const { country } = useCountry()
      return <CountryRoot key={country} app={apps[country] ?? app} />
    }
    render(
      <CountryProvider enabled={['fr', 'be']}>
        <Switch />
      </CountryProvider>,
    )
    await screen.findByText('Landing')
    await arrive(link)
    await screen.findByText('Login to prod')
    expect(opened.mock.calls).toEqual([['4']])
  },
)
