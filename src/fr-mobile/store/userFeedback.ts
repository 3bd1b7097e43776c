import { createSelector } from '@reduxjs/toolkit'
import {
  baseAction,
  blank,
  formatResourceFromBackend,
  parseBackendResourceList,
  reducerOf,
  type Fields,
} from '@/api-sdk/fr/store/kit'

const defaultFeedback = blank('id ratedFeature rating ratingType parameters comment')

export const userFeedbackSyncAction = baseAction('kivo-web/userFeedback/SYNC')
export const userFeedbackUpsertAction = baseAction('kivo-web/userFeedback/UPSERT')

export const UserFeedbackReducer = reducerOf<Fields[]>([], {
  [userFeedbackSyncAction.type]: (_, list) => parseBackendResourceList(list, defaultFeedback),
  [userFeedbackUpsertAction.type]: (state, payload) => {
    const feedback = formatResourceFromBackend(payload, defaultFeedback)
    return [...state.filter(({ id }) => id !== feedback.id), feedback]
  },
})

/** What the member has rated already. `parameters` keeps the server's keys. */
const submitted = (feature: string, parameter: string) =>
  createSelector(
    (state: { userFeedback: Fields[] }) => state.userFeedback,
    (all) => {
      const ofFeature = all.filter(({ ratedFeature }) => ratedFeature === feature)
      return [
        ...new Set(ofFeature.flatMap(({ parameters }) => (parameters as Fields | null)?.[parameter] ?? [])),
      ]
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
