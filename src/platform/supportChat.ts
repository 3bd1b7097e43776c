import type * as IntercomKit from '@intercom/intercom-react-native'
import { NativeEventEmitter, NativeModules, Platform } from 'react-native'
import { afterFirstFrame, lazyKit } from './lazyKit'
import { lockGate } from './lockGate'
import { privacyCover } from './privacyCover'

/** The messenger's standard attributes, and all others under `customAttributes`. */
export type ChatAttributes = Record<string, unknown> & { customAttributes?: Record<string, unknown> }

/**
 * The support messenger, which opens above the app. Calls run one after the other; none opens it over the lock, and those
 * that open it reject while nobody is logged in.
 */
export interface SupportChat {
  /** The first workspace stays for as long as the app runs. Resolves to whether there is a messenger. */
  start(workspace: { appId?: string; apiKey?: string }): Promise<boolean>
  /** `hash` is the server's signature of the id. */
  logIn(userId: string, hash: string): Promise<unknown>
  logInVisitor(): Promise<unknown>
  updateUser(attributes: ChatAttributes): Promise<unknown>
  /** Where an answer finds a member whose app is closed. The messenger itself opens what is pressed. */
  setPushToken(token: string): Promise<unknown>
  /** `onClose` runs once, when the messenger is next closed. */
  compose(initialMessage?: string, onClose?: () => void): Promise<unknown>
  showHome(): Promise<unknown>
  showConversations(): Promise<unknown>
  showConversation(id: string): Promise<unknown>
  /** For the lock, which the messenger would lie above. */
  hide(): Promise<unknown>
  /** Closes the messenger too. */
  logOut(): Promise<unknown>
}

const intercom = lazyKit<typeof IntercomKit>()

const present: typeof intercom.call = (show) =>
  intercom.call(async (kit) => {
    // After a log-in that has failed, the kit would open nothing, or only say that something went wrong.
    if (!(await kit.default.isUserLoggedIn())) throw new Error('The messenger knows nobody')
    // The kit may take a while to start, and the app can lock in the meantime.
    if (!lockGate.isClosed()) await show(kit)
  })

function onceClosed(kit: typeof IntercomKit, onClose: () => void) {
  const stopEvents = kit.default.bootstrapEventListeners()
  const events = new NativeEventEmitter(NativeModules.IntercomEventEmitter)
  const subscription = events.addListener(kit.IntercomEvents.IntercomWindowDidHide, () => {
    subscription.remove()
    stopEvents()
    onClose()
  })
}

export const supportChat: SupportChat = {
  start: ({ appId, apiKey }) =>
    intercom.start(async (started) => {
      if (started || !appId || !apiKey) return started
      await afterFirstFrame()
      const kit = await import('@intercom/intercom-react-native')
      // A notification that has started the app may open the messenger at once.
      waitForTheCode(kit)
      await kit.default.initialize(apiKey, appId)
      return kit
    }),
  logIn: (userId, hash) =>
    intercom.call(async ({ default: messenger }) => {
      // Android refuses a log-in while a member is logged in, even the same one.
      const { userId: known } = await messenger.fetchLoggedInUserAttributes()
      if (known && known !== userId) await messenger.logout()
      await messenger.setUserHash(hash)
      if (known !== userId) await messenger.loginUserWithUserAttributes({ userId })
    }),
  logInVisitor: () => intercom.call((kit) => kit.default.loginUnidentifiedUser()),
  // The kit spells its standard attributes in camel case, and ignores the others.
  updateUser: ({ user_id, language_override, signed_up_at, unsubscribed_from_emails, ...rest }) =>
    intercom.call((kit) => {
      const renamed = {
        userId: user_id,
        languageOverride: language_override,
        signedUpAt: signed_up_at,
        unsubscribedFromEmails: unsubscribed_from_emails,
      }
      const known = Object.entries({ ...rest, ...renamed }).filter(([, value]) => value != null)
      return kit.default.updateUser(Object.fromEntries(known))
    }),
  // On Android the kit's own service hears of the token too, but on an iPhone nothing else tells it.
  setPushToken: (token) =>
    intercom.call(async (kit) => {
      // An iPhone refuses the token while nobody is logged in.
      if (await kit.default.isUserLoggedIn()) await kit.default.sendTokenToIntercom(token)
    }),
  compose: (initialMessage, onClose) =>
    present(async (kit) => {
      await kit.default.presentMessageComposer(initialMessage)
      if (onClose) onceClosed(kit, onClose)
    }),
  showHome: () => present((kit) => kit.default.presentSpace(kit.Space.home)),
  showConversations: () => present((kit) => kit.default.presentSpace(kit.Space.messages)),
  showConversation: (id) =>
    present((kit) => kit.default.presentContent(kit.IntercomContent.conversationWithConversationId(id))),
  hide: () => intercom.call((kit) => kit.default.hideIntercom()),
  logOut: () =>
    intercom.call(async (kit) => {
      await kit.default.hideIntercom().catch(() => {})
      if (await kit.default.isUserLoggedIn()) await kit.default.logout()
    }),
}

/**
 * A notification that is pressed opens the messenger without us, and so above the lock. It closes there, and the member
 * finds the conversations once the app is unlocked.
 */
function waitForTheCode(kit: typeof IntercomKit) {
  const showAgain = () => void supportChat.showConversations()
  const onShown = () => {
    if (!lockGate.isClosed()) return
    void supportChat.hide()
    lockGate.whenOpen(showAgain)
  }
  if (Platform.OS === 'ios') {
    const events = new NativeEventEmitter(NativeModules.IntercomEventEmitter)
    events.addListener(kit.IntercomEvents.IntercomWindowDidShow, onShown)
  } else {
    // Android's kit doesn't tell, but the system does.
    privacyCover.addListener('activityOpened', (activity) => {
      if (activity?.name.startsWith('io.intercom.')) onShown()
    })
  }
}
