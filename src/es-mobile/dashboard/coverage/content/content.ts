import type {
  CoverageContent,
  CoverageContentCategory,
  CoverageContentTopic,
  CoverageSituation,
  CoverageSituationLimits,
} from '@/api-sdk/es/coverage'
import type { RichNode } from '@/shared/common-mobile/rich-text/tree'
import { renderRichText } from './markup'

export type Category = CoverageContentCategory<RichNode[]>
export type Topic = CoverageContentTopic<RichNode[]>
export type Situation = CoverageSituation<RichNode[]>
export type Limits = CoverageSituationLimits<RichNode[]>

const toRichText = (markup: string | null | undefined) => (markup ? renderRichText(markup) : undefined)

const toLimits = (limits: CoverageSituationLimits): Limits => ({
  ...limits,
  limitInfo: toRichText(limits.limitInfo),
  sharedInfo: toRichText(limits.sharedInfo),
})

const toSituation = (situation: CoverageSituation): Situation => ({
  ...situation,
  description: toRichText(situation.description),
  reimbursementProcedure: toRichText(situation.reimbursementProcedure),
  limits: situation.limits && toLimits(situation.limits),
})

const toTopic = (topic: CoverageContentTopic): Topic => ({
  ...topic,
  situations: topic.situations.map(toSituation),
})

const toCategory = (category: CoverageContentCategory): Category => ({
  ...category,
  description: toRichText(category.description),
})

const byId = <Item extends { id: string }>(items: Item[]) => new Map(items.map((item) => [item.id, item]))

/** Both maps keep the order of the content. */
export const toContent = ({ categories, topics }: CoverageContent) => ({
  categories: byId(categories.map(toCategory)),
  topics: byId(topics.map(toTopic)),
})
