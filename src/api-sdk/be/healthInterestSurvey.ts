import { convertObjectKeysToSnakeCase, mutation, type Id } from '../core'

/** The answers themselves lie in the conversation, encrypted. It has one survey, however often it is told. */
interface SurveyRecord {
  userId: Id
  healthInterestName: string
  medicalConversationId: string
  surveyVersion: number
}

export const useSaveUserHealthInterestSurveyAnswersMutation = mutation({
  ifLost: 'again',
  send: (record: SurveyRecord, { api }) =>
    api.post('/health_interest_survey_answer', convertObjectKeysToSnakeCase(record)),
})
