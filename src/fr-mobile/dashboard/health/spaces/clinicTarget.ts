import { MedicalConversationSpecialty, MedicalConversationTopic } from '@/api-sdk/clinic/enums'
import type { ConversationOpening } from '@/features/spaces/SpacesContext'
import type { Target } from '../../../links/memberLink'
import type { FrT } from '../../../typed'
import type { FrTriageItem } from '../../help/professionals/topics'
import { destinationOf } from '../triage/destinations'

/**
 * Where a question to the clinic begins: at the topics that the space names, at the only one of them, or in a
 * conversation. The general practitioner takes what editors have written for nobody whom this version knows.
 */
export function clinicTarget(
  { triageItemKeys = [], defaultMessage, specialty, topic }: ConversationOpening,
  items: FrTriageItem[],
  t: FrT,
): Target {
  const topics = items.filter(({ key }) => triageItemKeys.includes(key))
  const [only, other] = topics
  if (other)
    return { name: 'MedicalChat', params: { defaultMessage, triageItemKeys: topics.map(({ key }) => key) } }

  const conversation: Target = {
    name: 'MedicalConversation',
    params: {
      defaultMessage,
      specialty:
        Object.values(MedicalConversationSpecialty).find((known) => known === specialty) ??
        MedicalConversationSpecialty.GeneralMedicine,
      topic: Object.values(MedicalConversationTopic).find((known) => known === topic),
    },
  }
  return (only && destinationOf(only, { defaultMessage }, t)) ?? conversation
}
