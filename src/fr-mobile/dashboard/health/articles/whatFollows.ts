import type { PreventionArticleRecord } from '@/api-sdk/content/prevention'
import type { HealthSpace } from '@/api-sdk/content/spaces'

interface NextArticle {
  preventionArticle: Pick<PreventionArticleRecord, 'id' | 'filterTags'>
  space: Pick<HealthSpace, 'contentLibrary'> | undefined
}

/** The next article of the space that shares a subject with this one. After the last comes the first. */
export function selectNextArticle({ preventionArticle: { id, filterTags }, space }: NextArticle) {
  const articles = (space?.contentLibrary ?? []).flatMap((item) =>
    item.__typename === 'PreventionArticleRecord' ? item : [],
  )
  const position = articles.findIndex((article) => article.id === id)
  const others = [...articles.slice(position + 1), ...articles.slice(0, Math.max(position, 0))]
  const subjects = filterTags.map((tag) => tag.id)
  return others.find((article) => article.filterTags.some((tag) => subjects.includes(tag.id))) ?? null
}

interface Actions {
  preventionArticle: Pick<PreventionArticleRecord, 'content' | 'clinicMedicalTopic' | 'coverageCategory'>
  space: HealthSpace | undefined
  /** The way back then leads there already. */
  comesFromSpace: boolean
}

/** What the member can do after reading, or nothing. What the cover says of a care isn't enough by itself. */
export function selectActions({ preventionArticle, space, comesFromSpace }: Actions) {
  const { content, clinicMedicalTopic, coverageCategory } = preventionArticle
  const triageItemKeys = space?.clinicTriageItems.map(({ key }) => key) ?? []
  const medicalTopic = clinicMedicalTopic || space?.defaultMedicalConversationTopic
  const medicalSpecialty = space?.defaultMedicalConversationSpecialty
  const actions = {
    buttons: (content.blocks ?? []).flatMap((block) =>
      block.__typename === 'PreventionArticleCtaRecord' ? block : [],
    ),
    clinic:
      medicalTopic || triageItemKeys.length ? { medicalTopic, medicalSpecialty, triageItemKeys } : undefined,
    space: comesFromSpace ? undefined : space,
    coverageCategory: coverageCategory || undefined,
  }
  const isEmpty = !actions.buttons.length && !actions.clinic && !actions.space && !actions.coverageCategory
  return isEmpty ? null : { ...actions, healthGuaranteeCode: space?.healthGuaranteeCode || undefined }
}
