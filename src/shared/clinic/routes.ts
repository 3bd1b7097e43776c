import type { MedicalConversationSpecialty, MedicalConversationTopic } from '@/api-sdk/clinic/enums'
import type { IconName } from '@/design-system'

/** A message that the member can begin with. */
export interface SuggestedGoal {
  title: string
  message: string
}

/** A conversation that exists, or the one that the first message or file will create. */
export interface ConversationTarget {
  medicalConversationId?: string
  specialty?: MedicalConversationSpecialty
  topic?: MedicalConversationTopic
}

export interface CustomIntro {
  visual: IconName
  title: string
  content: { paragraph: string; button?: string; trackingEvent?: string }
}

/** The routes whose screen each country writes itself, since it hands the clinic its own rules there. */
export interface HostRoutes {
  /** The stack of the medical team and the rating survey. */
  Clinic: undefined
  /** The stack of the booking screens and the emergency numbers. */
  ClinicBooking: undefined
  MedicalConversation: ConversationTarget & {
    suggestedGoals?: SuggestedGoal[]
    customIntro?: CustomIntro
    /** The composer starts with it. */
    defaultMessage?: string
  }
}
