/*
 * Builds two filters from the options and the catalogue, then returns a function that runs them on
 * each text. Reasons are tried first. Only when none match are the titles and keywords of
 * consultations and therapies tried, and a hit there offers the specialist consultation instead.
 * Both outcomes pass through withFallback.
 */
import type { ReimbursementReasonItem } from '@/api-sdk/be/records/reimbursementReason'
import { createFilter } from '@/foundation/createFilter'
import { CoverageCategoryEnum } from '../../coverage/categories'
import { ITEM_OF_REASON } from './itemOfReason'
import { SPECIALIST_CONSULTATION, withFallback } from './ownReasons'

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

/** Whatever the text matches, there is a way forward. */
export function createReasonSearch({ options, namesOf, coverageItems }: Sources) {
  const wordsOf = ({ content }: Sources['coverageItems'][number]) => [
    content.title,
    ...content.searchKeywords,
  ]
  const findReasons = createFilter({
    options,
    // A reason that ITEM_OF_REASON doesn't know looks up undefined, which equals no id, so it is
    // found by its names, code and category alone.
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
    if (found.length) return { items: withFallback(found), isMatch: true }
    return {
      items: withFallback(findTherapies(text).length ? [SPECIALIST_CONSULTATION] : []),
      isMatch: false,
    }
  }
}
