import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { Id } from '@/api-sdk/core'
import type { Feedback, RatedFeature } from '@/api-sdk/fr/profile/feedback'
import { blank, formatResourceFromBackend, parseBackendResourceList } from '@/api-sdk/fr/store/kit'

type GivenFeedback = Partial<Feedback & { id: Id; ratingType: string; comment: string }>

const defaultFeedback = blank('id ratedFeature rating ratingType parameters comment')

const userFeedback = createSlice({
  name: 'userFeedback',
  initialState: [] as GivenFeedback[],
  reducers: {
    sync: (_, { payload }: PayloadAction<unknown>) => parseBackendResourceList(payload, defaultFeedback),
    upsert(state, { payload }: PayloadAction<object>) {
      const feedback = formatResourceFromBackend(payload, defaultFeedback)
      return [...state.filter(({ id }) => id !== feedback.id), feedback]
    },
  },
})
export const UserFeedbackReducer = userFeedback.reducer
export const { sync: userFeedbackSyncAction, upsert: userFeedbackUpsertAction } = userFeedback.actions

/** What the member has rated already. `parameters` keeps the server's keys. */
const submitted = (feature: RatedFeature, parameter: string) =>
  createSelector(
    (state: { userFeedback: GivenFeedback[] }) => state.userFeedback,
    (all) => {
      const ofFeature = all.filter(({ ratedFeature }) => ratedFeature === feature)
      return [...new Set(ofFeature.flatMap(({ parameters }) => parameters?.[parameter] ?? []))]
    },
  )

export const getSubmittedFeedbackOutOfPocketExplanation = submitted(
  'out_of_pocket_explanation',
  'care_event_id',
)
export const getSubmittedFeedbackCareEventProcessed = submitted('care_event_processed', 'care_event_id')
export const getSubmittedFeedbackHealthDocument = submitted('health_document', 'health_document_id')
export const getSubmittedFeedbackHelpCenterArticle = submitted(
  'help_center_article',
  'help_center_article_slug',
)
export const getSubmittedFeedbackHealthGuarantee = submitted('health_guarantee', 'health_guarantee_title')
