// Health spaces: one topic, with the contents, books, questions and doctors that help with it.
import { articleSummary } from './articleSummary'
import { contentQuery, makeValidateArrayFunc, makeValidateFunc } from './contentQuery'
import { breathingSummary, meditationSummary, standaloneVideo } from './exercises'
import { either, flag, kind, list, nullable, optional, record, text, type ValueOf } from './fields'
import { programVideoExercise } from './programExercises'
import { contentImage, filterTag } from './values'

const contentItem = either(
  standaloneVideo,
  articleSummary,
  breathingSummary,
  meditationSummary,
  programVideoExercise,
)
export type SpaceContentItem = ValueOf<typeof contentItem>

const book = kind('BookRecord', {
  author: text,
  authorImage: contentImage,
  coverImage: contentImage,
  description: text,
  id: text,
  purchaseUrl: text,
  review: record({ author: text, content: text }),
  title: text,
})
export type BookRecord = ValueOf<typeof book>

const clinicAction = kind('SpaceRecommendedActionClinicRecord', {
  id: text,
  title: text,
  description: text,
  image: nullable(contentImage),
  clinicPrefilledText: optional(text),
  ctaTitle: optional(text),
})
export type SpaceRecommendedActionClinicRecord = ValueOf<typeof clinicAction>

const contentAction = kind('SpaceRecommendedActionContentRecord', {
  content: contentItem,
  description: nullable(text),
})
export type SpaceRecommendedActionContentRecord = ValueOf<typeof contentAction>

const value = record({ value: text })

const rawHealthSpace = record({
  id: text,
  slug: text,
  title: text,
  description: nullable(text),
  icon: contentImage,
  headerBackground: contentImage,
  books: list(book),
  /** The first one whose flag is on is the one that the space shows. */
  programs: list(record({ slug: text })),
  contentLibrary: list(contentItem),
  supportedFilterTags: list(filterTag),
  coverageCategory: nullable(text),
  clinicCtaTitle: nullable(text),
  clinicTriageItems: list(record({ key: text })),
  /** Left out of rows and suggestions; its link still opens it. */
  disabled: flag,
  healthGuaranteeCode: nullable(text),
  mapTerm: nullable(text),
  memberQuestions: list(record({ content: text })),
  medicalAdminSpecialties: list(value),
  medicalConversationSpecialties: list(value),
  defaultMedicalConversationSpecialty: list(value),
  defaultMedicalConversationTopic: list(value),
  medicalWarningMessage: nullable(text),
  medicalWarningLink: nullable(text),
  medicalWarningConversationSpecialty: nullable(text),
  recommendedActions: list(either(clinicAction, contentAction)),
})
export type RawHealthSpace = ValueOf<typeof rawHealthSpace>

/** The space as screens read it: its specialties and topic are plain words. */
export const transformRawSpace = (raw: RawHealthSpace) => ({
  ...raw,
  medicalAdminSpecialties: raw.medicalAdminSpecialties.map((one) => one.value),
  medicalConversationSpecialties: raw.medicalConversationSpecialties.map((one) => one.value),
  defaultMedicalConversationSpecialty: raw.defaultMedicalConversationSpecialty[0]?.value,
  defaultMedicalConversationTopic: raw.defaultMedicalConversationTopic[0]?.value,
})
export type HealthSpace = ReturnType<typeof transformRawSpace>

const validateRawSpace = makeValidateFunc(rawHealthSpace, 'space')
const validateRawSpaces = makeValidateArrayFunc(rawHealthSpace, 'allSpaces')
export const validateSpace = (answer: unknown) => transformRawSpace(validateRawSpace(answer))
export const validateSpaces = (answer: unknown) => validateRawSpaces(answer).map(transformRawSpace)

const one = { key: 'space', root: 'space', field: rawHealthSpace, validate: validateSpace } as const

export const useSpace = contentQuery({
  ...one,
  operation: 'getSpace',
  variables: { spaceId: 'id' },
})

export const useSpaceWithSlug = contentQuery({
  ...one,
  operation: 'getSpaceWithSlug',
  variables: { slug: 'slug' },
})

export const useSpaces = contentQuery({
  operation: 'getSpaces',
  key: 'genericSpaces',
  variables: {},
  root: 'allSpaces',
  field: rawHealthSpace,
  validate: validateSpaces,
})
