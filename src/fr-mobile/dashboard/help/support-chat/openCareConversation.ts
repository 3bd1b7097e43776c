import { url, type Api } from '@/api-sdk/core'
import { isBuilt, type FrNavigation } from '../../../typed'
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

/** Whether support takes messages by the form only. A failure says no: a contact button must always do something. */
export const enforceIntercomAsync = (api: Api) =>
  api.get(url<{ sync_status: string } | null>`/intercom_configs/sync_status`).then(
    (answer) => answer?.sync_status === 'async_only',
    () => false,
  )

export async function openCareConversation({
  navigation,
  api,
  forceAsync,
  modal,
  ...options
}: CareConversationOptions & { navigation: Pick<FrNavigation, 'navigate'>; api: Api }) {
  const hub = modal ? 'ContactCareModal' : 'ContactCare'
  const isAboutARecord = options.document || options.careEvent || options.healthGuarantee

  if (forceAsync || isAboutARecord || !isBuilt(hub) || (await enforceIntercomAsync(api))) {
    navigation.navigate('AsyncContactForm', {
      initialMessage: options.allowInitialMessageInAsync ? options.initialMessage : null,
      preventDocumentUpload: options.preventDocumentUpload,
      careContext: getCareContext(options),
      voiceMessageEnabled: options.voiceMessageEnabled,
    })
  } else navigation.navigate(hub, { ...options, leftIcon: modal ? 'Close' : undefined })
}
