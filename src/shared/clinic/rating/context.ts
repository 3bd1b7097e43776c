import { createContext, use } from 'react'
import type { MedicalConversationSpecialty } from '@/api-sdk/clinic/enums'
import type { ChatSurveyData } from '@/api-sdk/clinic/rating'
import type { Step } from './steps'

export interface Survey {
  surveyData: ChatSurveyData
  specialty: MedicalConversationSpecialty
  isSending: boolean
  /** Stores a step's answer, then opens the next step or sends the rating. */
  answer(step: Step, given: Partial<ChatSurveyData>, open: (next: Step) => void): void
}

export const SurveyContext = createContext<Survey | null>(null)

export function useSurvey() {
  const survey = use(SurveyContext)
  if (!survey) throw new Error('A step of the rating needs <ClinicChatSurveyNavigator> above it')
  return survey
}
