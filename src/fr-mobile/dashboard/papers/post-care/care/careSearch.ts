import type { CareTypeHub } from '@/api-sdk/fr/insurance/documentRecognition'
import type { HealthGuaranteeV2 } from '@/api-sdk/fr/records/guarantee'
import { searchByTexts } from '../../../../policy/searchByTexts'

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
  return searchByTexts(hubs, query, (hub) => [
    hub.title,
    ...hub.careTypes.flatMap(({ title, guaranteeShortCodes }) => [
      title,
      ...guaranteeShortCodes.flatMap((code) => keywords.get(code) ?? []),
    ]),
  ])
}
