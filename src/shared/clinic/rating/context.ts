import type { MedicalConversationSpecialty } from '@/api-sdk/clinic/enums'
import type { ChatSurveyData } from '@/api-sdk/clinic/rating'
import { neededContext } from '@/foundation/neededContext'
import type { Step } from './steps'

export interface Survey {
  surveyData: ChatSurveyData
  specialty: MedicalConversationSpecialty
  isSending: boolean
  /** Stores a step's answer, then opens the next step or sends the rating. */
  answer(step: Step, given: Partial<ChatSurveyData>, open: (next: Step) => void): void
}

export const [SurveyContext, useSurvey] = neededContext<Survey>(
  'A step of the rating needs <ClinicChatSurveyNavigator> above it',
)
