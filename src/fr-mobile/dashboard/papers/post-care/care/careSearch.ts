import { matchSorter } from 'match-sorter'
import type { CareTypeHub } from '@/api-sdk/fr/insurance/documentRecognition'
import type { HealthGuaranteeV2 } from '@/api-sdk/fr/records/guarantee'

type Coverage = readonly HealthGuaranteeV2[] | undefined

function keywordsByShortCode(coverage: Coverage) {
  const keywords = new Map<string, string[]>()
  for (const { searchKeywords, subGuarantees } of coverage ?? [])
    for (const { shortCode } of subGuarantees)
      if (searchKeywords && shortCode) keywords.set(shortCode, searchKeywords)
  return keywords
}

/** Best first. A hub is also found by its cares, and by the keywords of the guarantees that pay for them. */
export function searchHubs(hubs: CareTypeHub[], query: string, coverage: Coverage) {
  if (!query.trim()) return hubs
  const keywords = keywordsByShortCode(coverage)
  const wordsOf = ({ careTypes }: CareTypeHub) =>
    careTypes.flatMap(({ title, guaranteeShortCodes }) => [
      title,
      ...guaranteeShortCodes.flatMap((code) => keywords.get(code) ?? []),
    ])
  return matchSorter(hubs, query.trim(), {
    keys: ['title', wordsOf],
    threshold: matchSorter.rankings.ACRONYM,
  })
}
