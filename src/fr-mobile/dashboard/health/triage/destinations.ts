import { CommonActions } from '@react-navigation/native'
import { TherapistBookingSessionType } from '@/api-sdk/clinic/bookingRecords'
import { useIsUserEligibleQuery } from '@/api-sdk/fr/help/automatedAnswers'
import type { TriageModality } from '@/shared/clinic/TriageItem'
import type { Target } from '../../../links/memberLink'
import { useFrNavigation, useT, type FrT } from '../../../typed'
import { conversationAbout } from '../../help/professionals/conversationAbout'
import type { FrTriageItem } from '../../help/professionals/topics'
import { useOpenAutomatedAnswers } from '../../help/support-chat/useAutomatedAnswerNavigation'

export interface SelectionOptions {
  /** Only these ways of contact are allowed. */
  modalities?: TriageModality[]
  defaultMessage?: string
}

/** Nothing for a topic that has no way of contact left. */
export function destinationOf(item: FrTriageItem, options: SelectionOptions, t: FrT): Target | undefined {
  if (!item.specialty) return item.screen && { name: item.screen }
  const { defaultMessage, modalities: allowed } = options
  const modalities = (item.modalities ?? []).filter((modality) => !allowed || allowed.includes(modality))

  if (modalities.length > 1) {
    const params = { triageItemKey: item.key, modalities, defaultMessage }
    return { name: 'TriageMedicalConversationModality', params }
  }
  if (modalities[0] === 'chat') {
    const params = conversationAbout(item, t('app:triageMedicalConversation.body.intro'), defaultMessage)
    return { name: 'MedicalConversation', params }
  }
  if (modalities[0] === 'therapy')
    return { name: 'BookingEntrypoint', params: { sessionType: TherapistBookingSessionType.Therapy } }
  return modalities[0] === 'video' ? { name: 'Telemedicine' } : undefined
}

/** What the assistant is told of a question about the insurance. */
const INSURANCE_QUESTION = {
  entryPoint: 'medical_chat',
  entryPointContext: { title: 'Health Insurance' },
  careConversationContextPage: 'TriageMedicalConversationHealthInsurance',
}

/** Like `useOpen`, it gives a topic's `onPress`, or nothing when the topic leads nowhere. */
export function useNavigateToSelectedTriageItem() {
  const t = useT()
  const navigation = useFrNavigation()
  const { data: assistant } = useIsUserEligibleQuery(INSURANCE_QUESTION.entryPoint)
  const openAutomatedAnswers = useOpenAutomatedAnswers()
  return (item: FrTriageItem, options: SelectionOptions = {}) => {
    if (item.key === 'health_insurance' && assistant?.isEligible) {
      const { followupChannels } = assistant
      return () => openAutomatedAnswers({ ...INSURANCE_QUESTION, followupChannels })
    }
    const target = destinationOf(item, options, t)
    return target && (() => navigation.dispatch(CommonActions.navigate(target.name, target.params)))
  }
}
