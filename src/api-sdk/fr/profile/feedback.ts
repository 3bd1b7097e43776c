import { mutation, url, type Id } from '../../core'

export const RatedFeature = {
  CareEventProcessed: 'care_event_processed',
  OutOfPocketExplanation: 'out_of_pocket_explanation',
  HealthGuarantee: 'health_guarantee',
  HealthDocument: 'health_document',
  HelpCenterArticle: 'help_center_article',
} as const
export type RatedFeature = (typeof RatedFeature)[keyof typeof RatedFeature]

/** 1 is yes. */
export type Rating = 0 | 1

export interface Feedback {
  ratedFeature: RatedFeature
  rating: Rating
  /** What is rated, in the server's keys: `{ care_event_id: 9001 }`. */
  parameters: Record<string, unknown>
}

/** The answer keeps the server's keys: the store looks in `parameters` for what was rated. */
export const usePostFeedbackMutation = mutation({
  ifLost: 'unknown',
  send: ({ ratedFeature, rating, parameters }: Feedback, { rawApi, userId }) =>
    rawApi.post<{ id: Id }>('/user_feedback', {
      user_id: userId,
      rated_feature: ratedFeature,
      rating,
      parameters,
      platform: 'mobile',
    }),
})

export const useCommentFeedbackMutation = mutation({
  ifLost: 'again',
  send: ({ userFeedbackId, comment }: { userFeedbackId: Id; comment: string }, { api }) =>
    api.patch(url`/user_feedback/${userFeedbackId}`, { comment }),
})
