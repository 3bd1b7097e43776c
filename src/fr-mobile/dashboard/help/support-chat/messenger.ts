import { useGlobalFeatureFlags } from '@/api-sdk/core'
import { supportChat } from '@/platform/supportChat'
import { useCountry } from '@/shared/common-mobile/country/CountryProvider'
import { Logger } from '@/foundation/logger'
import { isBuilt } from '../../../notBuilt'
import { useFrNavigation } from '../../../typed'
import { startIntercom } from './intercomUser'

export interface ComposerOptions {
  initialMessage?: string
  isLoggedOut?: boolean
  covidRelated?: boolean
  actionOnClose?: () => void
}

const warn = (error: unknown) => Logger.warn('The support chat refused a call', { error })

/** Opens the web messenger's screen while its flag is on, else the kit; the form in a build without one. */
function useOpenMessenger() {
  const navigation = useFrNavigation()
  const { isEnabled } = useGlobalFeatureFlags({ staleTime: 0, refetchInterval: 30_000 })

  return async (webParams: object, openKit: () => Promise<unknown>, initialMessage?: string) => {
    if (isEnabled('new_intercom_workspace_fr_web') && isBuilt('IntercomWebComposer')) {
      navigation.navigate('IntercomWebComposer', webParams)
    } else if (await startIntercom()) await openKit().catch(warn)
    else navigation.navigate('AsyncContactForm', { initialMessage })
  }
}

export function useDisplayIntercomComposer() {
  const navigation = useFrNavigation()
  const { country, intercomCountry } = useCountry()
  const open = useOpenMessenger()

  return ({ initialMessage, isLoggedOut, covidRelated = false, actionOnClose }: ComposerOptions = {}) => {
    // The messenger stays with the country that the app started in.
    if (country !== intercomCountry) return navigation.navigate('AsyncContactForm', { initialMessage })

    function compose() {
      if (isLoggedOut) supportChat.logInVisitor().catch(warn)
      supportChat.updateUser({ customAttributes: { covidRelated } }).catch(warn)
      return supportChat.compose(initialMessage, actionOnClose)
    }
    const intercomMessage = initialMessage ? 'showNewMessage' : 'show'
    void open(
      { intercomMessage, intercomPayload: initialMessage, isLoggedOut, covidRelated, actionOnClose },
      compose,
      initialMessage,
    )
  }
}

export function useDisplayIntercomUserConversationsList() {
  const open = useOpenMessenger()
  return () => void open({ intercomMessage: 'showMessages' }, supportChat.showConversations)
}

export function useOpenSyncIntercomConversation() {
  const open = useOpenMessenger()
  return (conversationId: string) =>
    void open({ intercomMessage: 'showConversation', conversationId }, () =>
      supportChat.showConversation(conversationId),
    )
}
