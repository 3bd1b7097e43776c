import { act, screen, waitFor } from '@testing-library/react-native'
import { Text } from 'react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, screenSaying, testApp } from '@test/testApp'
import { useGlobalFeatureFlags } from '@/api-sdk/core'
import { supportChat as kit } from '@/platform/supportChat'
import { forgetMember } from '@/foundation/signOut'
import type { CountryApp } from '../app/CountryApp'
import { MESSAGE } from '../contact-form/feature'
import { common } from '../feature'
import { CountryContext, useCountry } from '../country/CountryProvider'
import { rootNavigation } from '../navigation/rootNavigation'
import { newAttempt, UploadStatuses } from '../papers/sending/queue/attempts'
import { useDisplayIntercomComposer, useDisplayIntercomUserConversationsList } from './messenger'

const server = withLocalServer()
const chat = {
  appId: 'workspace',
  webAppId: 'web workspace',
  webMessengerFlag: 'web_messenger',
  composerAttributes: { urgent: false },
}

interface Situation extends Partial<CountryApp> {
  hasMoved?: boolean
  flag?: string
  hasKit?: boolean
  /** The log-in has failed. */
  knowsNobody?: boolean
}

async function start({ hasMoved, flag = 'another', hasKit = true, knowsNobody, ...changes }: Situation) {
  const entries = { compose() {}, list() {} }
  function Entries() {
    const compose = useDisplayIntercomComposer()
    Object.assign(entries, {
      compose: () => compose({ initialMessage: 'Hello' }),
      list: useDisplayIntercomUserConversationsList(),
    })
    return useGlobalFeatureFlags().areFeatureFlagsLoaded && <Text>Ready</Text>
  }
  const Landing = () => (
    <CountryContext value={{ ...useCountry(), intercomCountry: hasMoved ? 'es' : 'fr' }}>
      <Entries />
    </CountryContext>
  )
  const routes = {
    Landing: screenOf(Landing),
    AsyncContactForm: screenSaying('Form'),
    IntercomWebComposer: screenSaying('Web'),
  }
  await server.control('/flags', { name: flag })
  jest.spyOn(kit, 'start').mockResolvedValue(hasKit)
  if (knowsNobody) jest.spyOn(kit, 'compose').mockRejectedValue(new Error('The messenger knows nobody'))
  const features = [common, { when: 'signedOut' as const, routes }]
  await renderApp(testApp([], { features, supportChat: chat, ...changes }))
  await screen.findByText('Ready')
  return entries
}

const flag = chat.webMessengerFlag
const form = { name: 'AsyncContactForm' }
const filledForm = { ...form, params: { initialMessage: 'Hello' } }
const webParams = { intercomMessage: 'showNewMessage', intercomPayload: 'Hello', urgent: false }

test.each<[Situation, 'compose' | 'list', object]>([
  [{}, 'compose', { kit: 'Hello' }],
  [{ flag }, 'compose', { name: 'IntercomWebComposer', params: webParams }],
  [{ flag, supportChat: { ...chat, webAppId: undefined } }, 'compose', { kit: 'Hello' }],
  [{ hasKit: false }, 'compose', filledForm],
  [{ knowsNobody: true }, 'compose', filledForm],
  [{ supportChat: undefined }, 'compose', filledForm],
  [{ hasMoved: true, flag }, 'list', form],
  [{ hasMoved: true, supportChat: { ...chat, readsAcrossCountries: true } }, 'list', { kit: 'list' }],
  [{ hasMoved: true, supportChat: { ...chat, readsAcrossCountries: true } }, 'compose', filledForm],
])('support is reached in the way that can serve (%#)', async (situation, entry, expected) => {
  let opened: object | undefined
  jest.spyOn(kit, 'compose').mockImplementation(async (message) => (opened = { kit: message }))
  jest.spyOn(kit, 'showConversations').mockImplementation(async () => (opened = { kit: 'list' }))
  const entries = await start(situation)
  await act(async () => entries[entry]())
  await waitFor(() => expect(opened ?? rootNavigation.getCurrentRoute()).toMatchObject(expected))
})

test('what the form could never send lies below the messenger', async () => {
  const compose = jest.spyOn(kit, 'compose').mockResolvedValue(undefined)
  const { store } = testApp()
  const unsent = { ...newAttempt(), kind: MESSAGE, isVisitors: true, status: UploadStatuses.Failed }
  const entries = await start({
    store: { ...store, reducers: { ...store.reducers, fileUploads: () => [unsent] } },
  })
  compose.mockClear()
  await act(async () => entries.compose())
  await waitFor(() => expect(compose).toHaveBeenCalledTimes(1))
  expect(rootNavigation.getCurrentRoute()).toMatchObject(form)
})

test('sign-out leaves the country’s workspace, although nothing has opened the messenger', async () => {
  const logOut = jest.spyOn(kit, 'logOut')
  await start({})
  logOut.mockClear()
  await act(async () => forgetMember())
  expect(kit.start).toHaveBeenLastCalledWith(expect.objectContaining({ appId: 'workspace' }))
  expect(logOut).toHaveBeenCalledTimes(1)
})
