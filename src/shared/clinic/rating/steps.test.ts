/*
 * Checks which way a member is led through the survey and what a changed answer leaves behind. The
 * walk starts at the satisfaction step and follows stepAfter until it returns undefined, so one
 * string shows both the order and the numbering. The second test gives withAnswer a survey that
 * already holds later answers.
 */
import type { MedicalConversationSpecialty } from '@/api-sdk/clinic/enums'
import type { ChatSurveyData } from '@/api-sdk/clinic/rating'
import { stepAfter, stepNumber, withAnswer, type Step } from './steps'

const ids = { medicalConversationId: 'mc-1', medicalConversationPartId: 'p-1' }

/** The steps that a member with these answers sees, each with its number if it has one. */
function walk(specialty: MedicalConversationSpecialty, survey: ChatSurveyData) {
  const seen: string[] = []
  let step: Step | undefined = 'SatisfactionFeedbackScreen'
  while (step) {
    // HelpAnswerDetailScreen becomes HelpDetail, then HelpDetail2 in general medicine. Other
    // specialties have no number, and ?? keeps the word undefined out of the string.
    seen.push(step.replace(/Feedback|Answer|Screen/g, '') + (stepNumber(step, specialty) ?? ''))
    step = stepAfter(step, survey, specialty)
  }
  return seen.join(' ')
}

// Ratings 2 and 3 stand on both sides of isSatisfied: 3 leads to the help question and 2 skips it.
test.each<[MedicalConversationSpecialty, Omit<ChatSurveyData, keyof typeof ids>, string]>([
  [
    'general_medicine',
    { rating: 3, helpAnswer: 'yes_completely' },
    'Satisfaction1 Help2 Clarity3 Trust4 Empathy5 Efficacy6 Alternative7',
  ],
  [
    'general_medicine',
    { rating: 2, efficacyAnswer: 'nothing', alternativeAnswer: 'nothing' },
    'Satisfaction1 Clarity3 Trust4 Empathy5 Efficacy6 Alternative7',
  ],
  [
    'general_medicine',
    { rating: 4, helpAnswer: 'no', efficacyAnswer: 'other', alternativeAnswer: 'other' },
    'Satisfaction1 Help2 HelpDetail2 Clarity3 Trust4 Empathy5 Efficacy6 EfficacyDetail6 Alternative7 AlternativeDetail7',
  ],
  ['physiotherapy', { rating: 4, helpAnswer: 'yes_completely' }, 'Satisfaction Help FollowUp'],
  ['psychology', { rating: 3, helpAnswer: 'yes_partly' }, 'Satisfaction Help HelpDetail FollowUp'],
  ['pediatrics', { rating: 0, followUpAnswer: 'not_helpful_at_all' }, 'Satisfaction FollowUp'],
])('%s with %j asks %s', (specialty, answers, seen) => {
  expect(walk(specialty, { ...ids, ...answers })).toBe(seen)
})

test('answering a step again keeps what came before it and drops what came after', () => {
  const before = { ...ids, rating: 4, lowSatisfactionDetail: '' }
  // Frozen, so that withAnswer would throw if it changed this survey and not a copy.
  const survey = Object.freeze({
    ...before,
    helpAnswer: 'no',
    helpAnswerDetail: 'Trop court',
    trustAnswer: 'somewhat_trusted',
  } as const)
  // The strict comparison also fails on a dropped answer that stays as a key holding undefined.
  expect(withAnswer(survey, 'HelpAnswerScreen', { helpAnswer: 'yes_completely' })).toStrictEqual({
    ...before,
    helpAnswer: 'yes_completely',
  })
  expect(withAnswer(survey, 'SatisfactionFeedbackScreen', { rating: 1 })).toStrictEqual({
    ...before,
    rating: 1,
  })
})
