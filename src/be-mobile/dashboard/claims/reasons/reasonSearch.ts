import type { ReimbursementReasonItem } from '@/api-sdk/be/records/reimbursementReason'
import { createFilter } from '@/foundation/createFilter'
import { CoverageCategoryEnum } from '../../coverage/categories'
import { ITEM_OF_REASON } from './itemOfReason'
import { FALLBACK_REASON, SPECIALIST_CONSULTATION } from './ownReasons'

interface Sources {
  options: readonly ReimbursementReasonItem[]
  /** What a reason and the care around it are called in the member's language, the reason's own name first. */
  namesOf(item: ReimbursementReasonItem): (string | undefined)[]
  coverageItems: readonly {
    id: string
    category: string
    content: { title: string; searchKeywords: readonly string[] }
  }[]
}

/** A text that matches no reason still gives a way forward. */
export function createReasonSearch({ options, namesOf, coverageItems }: Sources) {
  const wordsOf = ({ content }: Sources['coverageItems'][number]) => [
    content.title,
    ...content.searchKeywords,
  ]
  const findReasons = createFilter({
    options,
    getFuzzySearchableText: (item) => [
      ...namesOf(item),
      item.reason,
      item.category,
      ...coverageItems.filter(({ id }) => id === ITEM_OF_REASON.get(item.reason)).flatMap(wordsOf),
    ],
  })
  const findTherapies = createFilter({
    options: coverageItems.filter(({ category }) => category === CoverageCategoryEnum.ConsultationOrTherapy),
    getFuzzySearchableText: wordsOf,
  })

  return (text: string) => {
    const found = findReasons(text)
    if (found.length) return { items: found, isMatch: true }
    const items = findTherapies(text).length ? [SPECIALIST_CONSULTATION, FALLBACK_REASON] : [FALLBACK_REASON]
    return { items, isMatch: false }
  }
}
