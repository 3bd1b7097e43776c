import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { Text } from 'react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, testApp } from '@test/testApp'
import { ApiError } from '@/api-sdk/core/errors'
import { getCareTitle } from '@/fr-mobile/policy/careLabels'
import type { FrT } from '@/fr-mobile/typed'
import { analytics } from '@/platform/analytics'
import { errorReports } from '@/platform/errorReports'
import { linkInbox } from '@/platform/linkInbox'
import { monitoring } from '@/platform/monitoring'
import { Logger } from '@/foundation/logger'
import type { CountryApp } from '../app/CountryApp'
import type { AnyFeature } from '../app/feature'
import { rootNavigation } from '../navigation/rootNavigation'
import { useLogout } from '../session/useLogout'
import { useTracking } from './TrackingProvider'

const local = withLocalServer()
const send = jest.spyOn(analytics, 'send')
const reset = jest.spyOn(analytics, 'reset')
const log = jest.spyOn(monitoring, 'log')
const setView = jest.spyOn(monitoring, 'setView')
const setUser = jest.spyOn(errorReports, 'setUser')
const report = jest.spyOn(errorReports, 'report')
const addBreadcrumb = jest.spyOn(errorReports, 'addBreadcrumb')
const sent = () => send.mock.calls.map(([call]) => call)

const RESET_LINK = 'https://kivo.example/password_reset?token=PLANTED'

const PICTURE = 'https://pictures.test/1712345678901-back.jpg?w=512'

function Order() {
  const { trackEvent } = useTracking()
  const { logout } = useLogout()
  const track = () => {
    trackEvent({ name: 'link_clicked', properties: { uri: RESET_LINK, password: 'PLANTED' } })
    trackEvent({ name: 'order_paid', options: { sendToCustomerIo: true } })
    const properties = { picture: PICTURE, uri: RESET_LINK }
    trackEvent({ name: 'message_planned', properties, options: { keepAddresses: true } })
  }
  return (
    <>
      <Text onPress={track}>Track</Text>
      <Text onPress={logout}>Sign out</Text>
    </>
  )
}

const shop: AnyFeature = {
  routes: {
    Order: { load: screenOf(Order), trackingId: ({ order }: { order: { id: number } }) => order.id },
    Diagnosis: { load: screenOf(Order), trackedAs: 'Survey' },
  },
  links: [{ name: 'topicLink', path: (path) => path.startsWith('/topic'), open() {} }],
}

const arrive = (uri: string) => linkInbox.put({ uri, isFromApp: true })

const whatLeft = () =>
  JSON.stringify([send, log, setView, report, addBreadcrumb].map(({ mock }) => mock.calls))

async function openOrder(
  tracking: CountryApp['tracking'],
  params: object = { order: { id: 7 }, ssn: 'PLANTED' },
) {
  const memberId = local.world.accounts[0]!.id
  local.signIn(memberId)
  jest.clearAllMocks()
  await renderApp(testApp([shop], { tracking }))
  await screen.findByText('Dashboard')
  act(() => rootNavigation.navigate('Order', params))
  fireEvent.press(await screen.findByText('Track'))
  return String(memberId)
}

test('the shell identifies the member, names the app and the screen, and forgets the member at sign-out', async () => {
  const userId = await openOrder({ appName: 'App' })
  const traits = expect.objectContaining({ last_mobile_app_name: 'App', a11y_prefers_reduced_motion: false })
  expect(sent()).toContainEqual({ type: 'identify', userId, traits })
  expect(sent().filter(({ type }) => type === 'screen')).toEqual([
    { type: 'screen', name: 'Dashboard', properties: { app: 'App' } },
    { type: 'screen', name: 'Order', properties: { app: 'App' } },
  ])
  const properties = { app: 'App', category: 'main_mobile_app', screen: 'Order' }
  expect(sent()).toContainEqual({ type: 'track', event: 'order_paid', properties })
  expect(setUser).toHaveBeenLastCalledWith(userId)

  send.mockClear()
  fireEvent.press(screen.getByText('Sign out'))
  await screen.findByText('Landing')
  expect(reset.mock.invocationCallOrder[0]).toBeLessThan(send.mock.invocationCallOrder[0]!)
  expect(sent().filter(({ type }) => type === 'identify')).toEqual([{ type: 'identify', traits }])
  expect(setUser).toHaveBeenLastCalledWith(undefined)
})

test('a screen whose name tells of the member’s health goes by another', async () => {
  const watched = jest.spyOn(errorReports, 'watchNavigation')
  await openOrder({ appName: 'App' })
  const container = watched.mock.lastCall?.[0] as typeof rootNavigation
  jest.clearAllMocks()
  act(() => rootNavigation.navigate('Diagnosis'))
  await waitFor(() => expect(sent()).toContainEqual(expect.objectContaining({ name: 'Survey' })))
  fireEvent.press((await screen.findAllByText('Track')).at(-1)!)
  expect(whatLeft()).toContain('"screen":"Survey"')
  expect(whatLeft()).not.toContain('Diagnosis')
  expect(container.getCurrentRoute()?.name).toBe('Survey')
})

test('a limited Customer.io gets the screens and the events that ask for it', async () => {
  await openOrder({ appName: 'App', limitCustomerIoDestination: true, identifiesMembersItself: true })
  const shown = { platform: 'ios', resource_id: 7 }
  expect(sent().map(({ type }) => type)).not.toContain('identify')
  expect(sent().slice(-5)).toMatchObject([
    {
      event: 'screen_viewed',
      properties: { ...shown, name: 'Order' },
      integrations: { All: false, 'Customer.io': true },
    },
    { name: 'Order', properties: shown, integrations: { 'Customer.io': false } },
    { event: 'link_clicked', integrations: { 'Customer.io': false } },
    { event: 'order_paid', integrations: { 'Customer.io': true } },
    // Whoever writes to the member must find the pictures.
    { event: 'message_planned', properties: { picture: PICTURE } },
  ])
})

test('no secret, query, route parameter or debug line reaches a service, also with parameters that make no sense', async () => {
  await openOrder({ appName: 'App', identifiesMembersItself: true }, { token: 'PLANTED' })
  Logger.debug('A whole record', { name: 'PLANTED' })
  Logger.warn('Request failed', { url: '/employees/autofill?last_name=PLANTED', refreshToken: 'PLANTED' })
  Logger.error(`Could not open ${RESET_LINK}`, {
    error: new Error(RESET_LINK),
    route: { params: { ssn: 'PLANTED' } },
  })

  expect(log).toHaveBeenCalledWith('warn', 'Request failed', {
    url: '/employees/autofill',
    refreshToken: 'REDACTED',
  })
  expect(report).toHaveBeenCalledTimes(1)
  expect(setView).toHaveBeenLastCalledWith('Order')
  expect(whatLeft()).not.toContain('PLANTED')
})

const CARD = '4242 4242 4242 4242'

test.each<[string, string, () => unknown]>([
  [
    'the name of a care',
    'A care has no',
    () => getCareTitle('PLANTED', { fromServer() {} } as unknown as FrT),
  ],
  [
    'a diagnosis that the server quotes',
    'ApiError',
    () => Logger.error('Refused', { error: new ApiError(422, { message: 'PLANTED', field: 'PLANTED' }) }),
  ],
  [
    'a search kit’s request',
    'Unreachable',
    () => Logger.info('No answer', { error: Object.assign(new Error('Unreachable'), { sent: 'PLANTED' }) }),
  ],
  ['a link in a message', 'sante.test', () => Logger.warn('Closed: https://me@sante.test/PLANTED?a=b')],
  [
    'the number of a card or an account',
    'REDACTED',
    () => {
      const pan = CARD.replaceAll(' ', '')
      Logger.error(`No card ${CARD}`, {
        pan,
        asNumber: Number(pan),
        ibans: ['BE68 5390 4242 7034', 'BE68539042427034'],
      })
    },
  ],
  ['a link’s token', 'kivomobile://topic/12?', () => arrive('kivomobile://topic/12?token=PLANTED&a=b')],
  [
    'a token in a link to our site',
    'kivo.example/topic/12',
    () => arrive('https://kivo.example/topic/12?token=PLANTED'),
  ],
  ['a link with one slash', 'kivomobile:/topic/12', () => arrive('kivomobile:/topic/12?token=PLANTED')],
  ['a link that leads nowhere', 'No deeplink handler', () => arrive('kivomobile:PLANTED/PLANTED')],
])('%s reaches no service', async (_, told, happen) => {
  await openOrder({ appName: 'App' })
  await act(async () => void happen())
  expect(whatLeft()).toContain(told)
  expect(whatLeft()).not.toMatch(/PLANTED|4242/i)
})
