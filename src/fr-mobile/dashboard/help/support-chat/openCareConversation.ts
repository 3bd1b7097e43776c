import type { ApiSdk } from '@/api-sdk/core'
import { useSyncStatusQuery } from '@/api-sdk/fr/insurance/support'
import { delay } from '@/foundation/delay'
import { openAbove } from '@/shared/common-mobile/navigation/openAbove'
import type { FrNavigation } from '../../../typed'
import { getCareContext, type CareSubject } from './careContext'

export interface CareConversationOptions extends CareSubject {
  initialMessage?: string | null
  /** Without it, only the chat starts with `initialMessage`. */
  allowInitialMessageInAsync?: boolean
  covidRelated?: boolean
  preventDocumentUpload?: boolean
  isLoggedOut?: boolean
  /** Opens the form, whatever else is open to the member. */
  forceAsync?: boolean
  modal?: boolean
  voiceMessageEnabled?: boolean
}

const PATIENCE_MS = 3000

/**
 * Whether support takes messages by the form only. A failure or a long silence says no: a contact button must always
 * do something.
 */
const enforceIntercomAsync = (sdk: ApiSdk) =>
  Promise.race([
    useSyncStatusQuery.fetch(sdk).then(
      ({ syncStatus }) => syncStatus === 'async_only',
      () => false,
    ),
    delay(PATIENCE_MS).then(() => false),
  ])

export async function openCareConversation({
  navigation,
  sdk,
  forceAsync,
  modal,
  ...options
}: CareConversationOptions & { navigation: Pick<FrNavigation, 'dispatch' | 'isFocused'>; sdk: ApiSdk }) {
  const isAboutARecord = options.document || options.careEvent || options.healthGuarantee

  const isByForm = forceAsync || isAboutARecord || (await enforceIntercomAsync(sdk))
  // Whoever has gone elsewhere in the meantime stays there. A question in the middle of an order must not close it.
  if (!navigation.isFocused()) return

  if (isByForm) {
    openAbove(navigation, 'AsyncContactForm', {
      initialMessage: options.allowInitialMessageInAsync ? options.initialMessage : null,
      preventDocumentUpload: options.preventDocumentUpload,
      careContext: getCareContext(options),
      voiceMessageEnabled: options.voiceMessageEnabled,
    })
  } else if (modal) openAbove(navigation, 'ContactCareModal', { ...options, leftIcon: 'Close' })
  else openAbove(navigation, 'ContactCare', options)
}
