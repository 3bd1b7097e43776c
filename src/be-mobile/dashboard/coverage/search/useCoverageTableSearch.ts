import { useMemo } from 'react'
import { useAfterPause } from '@/shared/common-mobile/search/useAfterPause'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { createFilter } from '@/foundation/createFilter'
import type { CoverageFlags } from '../catalogue/coverageItem'
import { useCoverageItems } from '../catalogue/useCoverageItems'

const TRACK_AFTER_MS = 1000

/** The items that match the text. Unlike the categories, a cover that is on hold shows no more than it holds. */
export function useCoverageTableSearch(
  text: string,
  healthCoverage: CoverageFlags | undefined,
  hasDeclaredHospitalization: boolean,
) {
  const { trackEvent } = useTracking()
  const options = useCoverageItems(healthCoverage, hasDeclaredHospitalization)
  const filter = useMemo(
    () =>
      createFilter({
        options,
        getFuzzySearchableText: ({ content }) => [content.title, ...content.searchKeywords],
      }),
    [options],
  )
  const results = filter(text)
  useAfterPause(healthCoverage && text, TRACK_AFTER_MS, () =>
    trackEvent({
      name: 'search_submitted',
      properties: { name: 'be_mobile_coverage_table', text, number_results: results.length },
    }),
  )
  return results
}
