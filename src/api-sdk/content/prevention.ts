// Prevention articles with their short lessons, and what the lifestyle screening recommends.
import { articleBlock, articleSummary, spaceRef, videoLesson, type ArticleBlock } from './articleSummary'
import { contentQuery, makeValidateArrayFunc, makeValidateFunc } from './contentQuery'
import { breathingSummary, meditationSummary, standaloneVideo } from './exercises'
import { either, kind, list, nullable, optional, record, text, type ValueOf } from './fields'
import { structuredTextWith } from './structuredText'
import { contentColor, contentImage, filterTag } from './values'

export const articleAuthor = record({ id: text, name: text, specialty: text, avatar: contentImage })
export type PreventionArticleAuthor = ValueOf<typeof articleAuthor>

export const preventionArticle = kind('PreventionArticleRecord', {
  id: text,
  title: text,
  duration: optional(text),
  space: nullable(spaceRef),
  filterTags: list(filterTag),
  coverPicture: contentImage,
  author: nullable(articleAuthor),
  content: structuredTextWith(articleBlock),
  trackingName: text,
  clinicMedicalTopic: optional(text),
  coverageCategory: optional(text),
})
export type PreventionArticleRecord = ValueOf<typeof preventionArticle>

const valueProp = record({
  /** "hp" shows the space's medical team in place of icon and texts. */
  valuePropType: text,
  title: nullable(text),
  subtitle: nullable(text),
  icon: nullable(text),
})

const sheetTexts = { bottomSheetTitle: text, bottomSheetDescription: text, bottomSheetCta: text }

const genericRecommendation = record({
  title: text,
  valueProps: list(valueProp),
  action: list(
    record({ content: either(standaloneVideo, articleSummary, breathingSummary, meditationSummary) }),
  ),
  ...sheetTexts,
})
export type GenericPreventionAssessmentRecommendation = ValueOf<typeof genericRecommendation>

const programRecommendation = record({
  title: text,
  valueProps: list(valueProp),
  ...sheetTexts,
  bottomSheetContentTitle: text,
  bottomSheetContentDescription: text,
  bottomSheetContentCoverPicture: contentImage,
})
export type ProgramPreventionAssessmentRecommendation = ValueOf<typeof programRecommendation>

/** A health space as the lifestyle screening sees it. */
const preventionRecommendation = record({
  slug: text,
  title: text,
  icon: contentImage,
  headerBackground: contentImage,
  mainColor: optional(contentColor),
  medicalAdminSpecialties: list(record({ value: text })),
  genericPreventionAssessmentRecommendation: nullable(genericRecommendation),
  programPreventionAssessmentRecommendation: nullable(programRecommendation),
})
export type PreventionAssessmentRecommendation = ValueOf<typeof preventionRecommendation>

export const isGenericPreventionAssessmentRecommendationContent = (
  recommendation: GenericPreventionAssessmentRecommendation | ProgramPreventionAssessmentRecommendation,
): recommendation is GenericPreventionAssessmentRecommendation => 'action' in recommendation

/** An article, whole or as lists give it. */
interface WithBlocks {
  content: { blocks?: ArticleBlock[] }
}

const lessonsOf = ({ content }: WithBlocks) =>
  (content.blocks ?? []).flatMap((block) =>
    block.__typename === 'PreventionArticleVideoLessonListRecord' ? block.lessons : [],
  )

export const countPreventionArticleVideos = (article: WithBlocks) => lessonsOf(article).length
export const getPreventionArticleVideoIds = (article: WithBlocks) => lessonsOf(article).map(({ id }) => id)

export const validatePreventionArticle = makeValidateFunc(preventionArticle, 'preventionArticle')
export const validatePreventionArticleVideoLesson = makeValidateFunc(
  videoLesson,
  'preventionArticleVideoLesson',
)
export const validatePreventionAssessmentRecommendation = makeValidateFunc(preventionRecommendation, 'space')
export const validatePreventionAssessmentRecommendations = makeValidateArrayFunc(
  preventionRecommendation,
  'allSpaces',
)

export const usePreventionArticle = contentQuery({
  operation: 'findPreventionArticle',
  key: 'findPreventionArticle',
  variables: { id: 'id' },
  root: 'preventionArticle',
  field: preventionArticle,
  validate: validatePreventionArticle,
  runsWhen: 'defined',
})

export const usePreventionArticleVideoLesson = contentQuery({
  operation: 'findPreventionArticleVideoLessonById',
  key: 'findPreventionArticleVideoLessonById',
  variables: { id: 'id' },
  root: 'preventionArticleVideoLesson',
  field: videoLesson,
  validate: validatePreventionArticleVideoLesson,
  runsWhen: 'defined',
})

export const usePreventionAssessmentRecommendationBySpaceSlug = contentQuery({
  operation: 'getPreventionAssessmentRecommendationBySpaceSlug',
  key: 'preventionAssessmentRecommendation',
  variables: { slug: 'slug' },
  root: 'space',
  field: preventionRecommendation,
  validate: validatePreventionAssessmentRecommendation,
})

export const useAllPreventionAssessmentRecommendations = contentQuery({
  operation: 'getAllPreventionAssessmentRecommendations',
  key: 'allPreventionAssessmentRecommendations',
  variables: {},
  root: 'allSpaces',
  field: preventionRecommendation,
  validate: validatePreventionAssessmentRecommendations,
})
