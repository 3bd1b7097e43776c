import type { ReimbursementReasonItem } from '@/api-sdk/be/records/reimbursementReason'
import { createFilter } from '@/foundation/createFilter'
import { CoverageCategoryEnum } from '../../coverage/categories'
import { FALLBACK_REASON, SPECIALIST_CONSULTATION } from './ownReasons'

interface Sources {
  options: readonly ReimbursementReasonItem[]
  /** What a reason and the care around it are called in the member's language, the reason's own name first. */
  namesOf(item: ReimbursementReasonItem): (string | undefined)[]
  coverageItems: readonly {
    category: string
    content: { title: string; searchKeywords: readonly string[] }
  }[]
}

/** A text that matches no reason still gives a way forward. */
export function createReasonSearch({ options, namesOf, coverageItems }: Sources) {
  const findReasons = createFilter({
    options,
    getFuzzySearchableText: (item) => [...namesOf(item), item.reason, item.category],
  })
  const findTherapies = createFilter({
    options: coverageItems.filter(({ category }) => category === CoverageCategoryEnum.ConsultationOrTherapy),
    getFuzzySearchableText: ({ content }) => [content.title, ...content.searchKeywords],
  })

  return (text: string) => {
    const found = findReasons(text)
    if (found.length) return { items: found, isMatch: true }
    const items = findTherapies(text).length ? [SPECIALIST_CONSULTATION, FALLBACK_REASON] : [FALLBACK_REASON]
    return { items, isMatch: false }
  }
}
