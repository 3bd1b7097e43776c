import type { MedicalConversationSpecialty } from '@/api-sdk/clinic/enums'
import type { Feature, LoadScreen, RouteDefinition } from '@/shared/common-mobile/app/feature'
import type { Step } from './steps'

// The answers are in the flow's context, so no step has parameters.
interface Routes extends Record<Step, undefined> {
  ClinicChatSurveyNavigator: {
    medicalConversationId: string
    medicalConversationPartId: string
    /** The face that was pressed on the card. */
    rating: number
    specialty: MedicalConversationSpecialty
  }
}

const step = (load: LoadScreen): RouteDefinition => ({
  load,
  in: 'ClinicChatSurveyNavigator',
  options: { animation: 'ios_from_right' },
})
const question = step(() => import('./QuestionScreen'))

export const conversationRating: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    ClinicChatSurveyNavigator: { load: () => import('./ClinicChatSurveyNavigator'), in: 'Clinic' },
    SatisfactionFeedbackScreen: step(() => import('./SatisfactionFeedbackScreen')),
    HelpAnswerScreen: question,
    HelpAnswerDetailScreen: question,
    ClarityAnswerScreen: question,
    TrustAnswerScreen: question,
    EmpathyAnswerScreen: question,
    EfficacyAnswerScreen: question,
    EfficacyAnswerDetailScreen: question,
    AlternativeAnswerScreen: question,
    AlternativeAnswerDetailScreen: question,
    FollowUpAnswerScreen: question,
    FollowUpAnswerDetailScreen: question,
  },
  texts: {
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
    nl: () => import('./texts/nl.json'),
  },
}
