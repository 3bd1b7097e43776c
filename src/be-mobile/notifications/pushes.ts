import type { QueryKey } from '@tanstack/react-query'
import { DECLARATIONS_KEY } from '@/api-sdk/be/keys'
import { MEDICAL_CHAT_QUERIES_KEY } from '@/api-sdk/clinic/keys'
import type { NotificationData } from '@/shared/common-mobile/notifications/types'
import { asId, asText } from '@/shared/common-mobile/notifications/values'
import type { Target } from '../links/memberLink'

interface Push {
  /** Where a press leads. Without a target, as when the id is missing, it leads to "Home". */
  opens?(data: NotificationData): Target | undefined
  /** What is loaded again, also when the notification is only delivered. */
  refreshes?: QueryKey
}

/** A care that was dealt with changes the journal, its own page, and what is owed or left to spend. */
const EVERYTHING: QueryKey = []

/** The notifications that have a rule of their own, by `name`. Any other follows its `redirect_screen`. */
export const PUSHES: Record<string, Push> = {
  medical_conversation_response_push_notification: {
    refreshes: [MEDICAL_CHAT_QUERIES_KEY],
    opens(data) {
      const medicalConversationId = asText(data.medical_conversation_id)
      return medicalConversationId
        ? { name: 'MedicalConversation', params: { medicalConversationId } }
        : { name: 'Health' }
    },
  },
  care_act_push_notification: { refreshes: EVERYTHING },
  no_reimbursement_push_notification: { refreshes: EVERYTHING },
  hospitalization_status_changed: {
    opens(data) {
      const hospitalizationDeclarationId = asId(data.hospitalization_declaration_id)
      if (!hospitalizationDeclarationId) return undefined
      return { name: 'HospitalizationDeclarationDetails', params: { hospitalizationDeclarationId } }
    },
    refreshes: DECLARATIONS_KEY,
  },
  claim_overpayment: {
    opens(data) {
      const userId = asId(data.user_id)
      return userId ? { name: 'OverpaymentDetails', params: { userId } } : undefined
    },
    refreshes: EVERYTHING,
  },
}
