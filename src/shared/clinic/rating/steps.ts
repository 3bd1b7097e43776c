import { MedicalConversationSpecialty } from '@/api-sdk/clinic/enums'
import type { ChatSurveyData } from '@/api-sdk/clinic/rating'

export const STEP_COUNT = 7

/** In the order in which they are asked. A detail bears the number of its question. */
export const steps = {
  SatisfactionFeedbackScreen: { field: 'lowSatisfactionDetail', number: 1 },
  HelpAnswerScreen: { field: 'helpAnswer', number: 2 },
  HelpAnswerDetailScreen: { field: 'helpAnswerDetail', number: 2 },
  ClarityAnswerScreen: { field: 'clarityAnswer', number: 3 },
  TrustAnswerScreen: { field: 'trustAnswer', number: 4 },
  EmpathyAnswerScreen: { field: 'empathyAnswer', number: 5 },
  EfficacyAnswerScreen: { field: 'efficacyAnswer', number: 6 },
  EfficacyAnswerDetailScreen: { field: 'efficacyAnswerDetail', number: 6 },
  AlternativeAnswerScreen: { field: 'alternativeAnswer', number: 7 },
  AlternativeAnswerDetailScreen: { field: 'alternativeAnswerDetail', number: 7 },
  FollowUpAnswerScreen: { field: 'followUpAnswer', number: undefined },
  FollowUpAnswerDetailScreen: { field: 'followUpAnswerDetail', number: undefined },
} as const satisfies Record<string, { field: keyof ChatSurveyData; number?: number }>

export type Step = keyof typeof steps

const order = Object.keys(steps) as Step[]

export const isSatisfied = (rating: number) => rating >= 3

/** General medicine asks seven questions. The other specialties ask too few to count them. */
const isLong = (specialty: MedicalConversationSpecialty) =>
  specialty === MedicalConversationSpecialty.GeneralMedicine

export const stepNumber = (step: Step, specialty: MedicalConversationSpecialty) =>
  isLong(specialty) ? steps[step].number : undefined

/** What was answered after this step goes: the member has come back, and may take another way from here. */
export function withAnswer(survey: ChatSurveyData, step: Step, answer: Partial<ChatSurveyData>) {
  const answered = { ...survey, ...answer }
  for (const later of order.slice(order.indexOf(step) + 1)) delete answered[steps[later].field]
  return answered
}

/** Nothing follows the last step: the rating is then sent. */
export function stepAfter(
  step: Step,
  survey: ChatSurveyData,
  specialty: MedicalConversationSpecialty,
): Step | undefined {
  const afterHelp = isLong(specialty) ? 'ClarityAnswerScreen' : 'FollowUpAnswerScreen'
  switch (step) {
    case 'SatisfactionFeedbackScreen':
      return isSatisfied(survey.rating) ? 'HelpAnswerScreen' : afterHelp
    case 'HelpAnswerScreen':
      return survey.helpAnswer === 'yes_completely' ? afterHelp : 'HelpAnswerDetailScreen'
    case 'HelpAnswerDetailScreen':
      return afterHelp
    case 'ClarityAnswerScreen':
      return 'TrustAnswerScreen'
    case 'TrustAnswerScreen':
      return 'EmpathyAnswerScreen'
    case 'EmpathyAnswerScreen':
      return 'EfficacyAnswerScreen'
    case 'EfficacyAnswerScreen':
      return survey.efficacyAnswer === 'other' ? 'EfficacyAnswerDetailScreen' : 'AlternativeAnswerScreen'
    case 'EfficacyAnswerDetailScreen':
      return 'AlternativeAnswerScreen'
    case 'AlternativeAnswerScreen':
      return survey.alternativeAnswer === 'other' ? 'AlternativeAnswerDetailScreen' : undefined
    default:
      return undefined
  }
}
