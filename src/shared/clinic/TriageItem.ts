import type { MedicalConversationSpecialty, MedicalConversationTopic } from '@/api-sdk/clinic/enums'
import type { IconName } from '@/design-system'
import type { SuggestedGoal } from './routes'

/** A way to reach a professional. */
export type TriageModality = 'chat' | 'video' | 'therapy'

/** A topic that a member can pick. `Screen` names the country's routes that a topic may lead to. */
export interface TriageItem<Screen extends string = string> {
  key: string
  /** Already in the member's language. */
  title: string
  visual: IconName
  specialty?: MedicalConversationSpecialty
  topic?: MedicalConversationTopic
  /** Every topic with a specialty has them. */
  modalities?: TriageModality[]
  /** An empty list counts as none. */
  suggestedGoals?: SuggestedGoal[]
  displayEmergencySection?: boolean
  /** Where a topic without a specialty leads. */
  screen?: Screen
}
