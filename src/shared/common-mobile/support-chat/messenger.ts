import { useNavigation } from '@react-navigation/native'
import { Platform } from 'react-native'
import { useStore } from 'react-redux'
import { useCurrentUserId, useGlobalFeatureFlags } from '@/api-sdk/core'
import { speakNow, speaksNow } from '@/platform/speaksNow'
import { supportChat } from '@/platform/supportChat'
import { Logger } from '@/foundation/logger'
import { useCountryApp } from '../app/CountryApp'
import type { Navigation } from '../app/feature'
import { MESSAGE } from '../contact-form/feature'
import { useCountry } from '../country/CountryProvider'
import { rootNavigation } from '../navigation/rootNavigation'
import { isNotSent } from '../papers/sending/queue/attempts'
import type { HeldRequest } from '../papers/sending/queue/heldRequest'
import type { WithAttempts } from '../papers/sending/queue/rules'
import { startIntercom } from './intercomUser'

interface FormParams {
  initialMessage?: string
  careContext?: Record<string, unknown>
}

/** Each country gives these two itself. */
interface Routes {
  AsyncContactForm: FormParams
  IntercomWebComposer: object
}

/** One view of the messenger, in each of the three ways to show it. */
interface View {
  openKit(): Promise<unknown>
  webParams: object
  formParams?: FormParams
  isNewMessage?: boolean
}

export interface ComposerOptions {
  initialMessage?: string
  isLoggedOut?: boolean
  /** For support to read, over the country's `composerAttributes`. */
  attributes?: Record<string, unknown>
  actionOnClose?: () => void
}

function warn(error: unknown) {
  Logger.warn('The support chat refused a call', { error })
  return false
}

/** Whether a message that was written in the form, while the messenger couldn't serve, still waits there. */
function useHasUnsentMessage() {
  const store = useStore<Partial<WithAttempts<HeldRequest>>>()
  const isVisitor = useCurrentUserId() === null
  return () =>
    store
      .getState()
      .fileUploads?.some(
        (entry) => entry.kind === MESSAGE && isNotSent(entry) && Boolean(entry.isVisitors) === isVisitor,
      )
}

/** Opens the web messenger's screen while its flag is on, else the kit; the form when neither can serve. */
function useOpenMessenger() {
  const navigation = useNavigation<Navigation<Routes>>()
  const app = useCountryApp()
  const { country, intercomCountry } = useCountry()
  const { isEnabled } = useGlobalFeatureFlags({ staleTime: 0, refetchInterval: 30_000 })
  const hasUnsentMessage = useHasUnsentMessage()

  return async ({ openKit, webParams, formParams = {}, isNewMessage }: View) => {
    // A toast's button may outlive its page, and still counts once the messenger has refused.
    const speak = speaksNow() ? speakNow : (work: () => void) => work()
    // Who asks for the chat in that form has their words in it already.
    const openForm = () =>
      rootNavigation.getCurrentRoute()?.name !== 'AsyncContactForm' &&
      speak(() => navigation.navigate('AsyncContactForm', formParams))
    // Below the messenger, the member finds what they have yet to send: in some countries nothing else opens the form.
    if (hasUnsentMessage()) openForm()

    const chat = app.supportChat
    // The messenger stays with the country that the app started in.
    const canServe = chat && (country === intercomCountry || (chat.readsAcrossCountries && !isNewMessage))

    // In a browser it is a stand-in, which needs no workspace.
    const hasWebMessenger = chat?.webAppId || Platform.OS === 'web'
    if (canServe && isEnabled(chat.webMessengerFlag) && hasWebMessenger)
      return navigation.navigate('IntercomWebComposer', webParams)
    if (canServe && (await startIntercom(app)) && (await openKit().then(() => true, warn))) return
    openForm()
  }
}

export function useDisplayIntercomComposer() {
  const usualAttributes = useCountryApp().supportChat?.composerAttributes
  const open = useOpenMessenger()

  return ({ initialMessage, isLoggedOut, attributes, actionOnClose }: ComposerOptions = {}) => {
    const customAttributes = { ...usualAttributes, ...attributes }
    void open({
      isNewMessage: true,
      openKit() {
        if (isLoggedOut) supportChat.logInVisitor().catch(warn)
        if (Object.keys(customAttributes).length) supportChat.updateUser({ customAttributes }).catch(warn)
        return supportChat.compose(initialMessage, actionOnClose)
      },
      webParams: {
        ...customAttributes,
        intercomMessage: initialMessage ? 'showNewMessage' : 'show',
        intercomPayload: initialMessage,
        isLoggedOut,
        actionOnClose,
      },
      formParams: { initialMessage },
    })
  }
}

/** `careContext` goes with the form, when that opens in the messenger's place. */
export function useDisplayIntercomUserConversationsList() {
  const open = useOpenMessenger()
  return ({ careContext }: Pick<FormParams, 'careContext'> = {}) =>
    void open({
      openKit: supportChat.showConversations,
      webParams: { intercomMessage: 'showMessages' },
      formParams: { careContext },
    })
}

export function useDisplayIntercomHome() {
  const open = useOpenMessenger()
  return () => void open({ openKit: supportChat.showHome, webParams: { intercomMessage: 'show' } })
}

export function useOpenSyncIntercomConversation() {
  const open = useOpenMessenger()
  return (conversationId: string) =>
    void open({
      openKit: () => supportChat.showConversation(conversationId),
      webParams: { intercomMessage: 'showConversation', conversationId },
    })
}
