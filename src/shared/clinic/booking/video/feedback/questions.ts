import type { TherapistBookingSessionType } from '@/api-sdk/clinic/bookingRecords'

export const UNANSWERED = -1

/** Each from 0, the worst, to 4. */
export type Ratings = Partial<Record<'rating' | 'discussionRating' | 'effectivenessRating', number>>

type Discussion = 'orientation' | 'consultation' | 'session'

interface Question {
  field: keyof Ratings
  /** Without it, the form's title is the question. */
  text?:
    'qualityQuestion' | `discussionQuestion.${Discussion}` | `effectiveness.question.${'therapy' | 'physio'}`
}

export interface FeedbackForm {
  title: 'qualityQuestion' | `title.${Discussion}`
  /** Each shows once the one before it has an answer. */
  questions: Question[]
  /** Sent without being asked. */
  unasked?: Ratings
}

const quality: Question = { field: 'rating', text: 'qualityQuestion' }

const regular: FeedbackForm = { title: 'qualityQuestion', questions: [{ field: 'rating' }] }

const withDiscussionRating = (type: Discussion): FeedbackForm => ({
  title: `title.${type}`,
  questions: [quality, { field: 'discussionRating', text: `discussionQuestion.${type}` }],
})

const therapy: FeedbackForm = {
  title: 'title.session',
  questions: [
    { field: 'discussionRating' },
    { field: 'effectivenessRating', text: 'effectiveness.question.therapy' },
    quality,
  ],
}

const secondPhysiotherapy: FeedbackForm = {
  title: 'title.session',
  questions: [{ field: 'effectivenessRating', text: 'effectiveness.question.physio' }, quality],
  unasked: { discussionRating: UNANSWERED },
}

export function feedbackFormOf(sessionType: TherapistBookingSessionType, pastSessions?: number | null) {
  if (sessionType === 'orientation' || sessionType === 'consultation')
    return withDiscussionRating(sessionType)
  if (sessionType === 'therapy') return therapy
  if (sessionType === 'physiotherapy' && pastSessions === 0) return withDiscussionRating('session')
  if (sessionType === 'physiotherapy' && pastSessions === 1) return secondPhysiotherapy
  return regular
}

/** The form that asks only one thing words its comment by the answer. */
export function commentTexts(form: FeedbackForm, rating: number) {
  if (form !== regular) return ['commentDiscussion', 'placeholderDiscussion'] as const
  if (rating >= 3) return ['commentHigh', 'placeholderHigh'] as const
  return [rating === 2 ? 'commentMedium' : 'commentLow', 'placeholderLow'] as const
}
