/*
 * Adapts a search result of the map to the list row that the care finder already uses. The result
 * is mapped to a health professional for the row, while the subtitle receives both forms along
 * with the optional coverage.
 */
import { useMemo } from 'react'
import type { HealthCoverage } from '@/api-sdk/fr/insurance/healthCoverage'
import { HealthProfessionalSubText } from '@/fr-mobile/dashboard/care-finder/details/HealthProfessionalSubText'
import { HealthProfessionalListItem } from '@/fr-mobile/dashboard/care-finder/search/HealthProfessionalListItem'
import {
  isRecommended,
  mapToHealthProfessional,
  type HealthProfessionalSearchResult,
} from '@/fr-mobile/dashboard/care-finder/map/searchResults'

interface Props {
  healthProfessionalSearchResult: HealthProfessionalSearchResult
  healthCoverage?: HealthCoverage
  /**
   * Receives the original result, so callers can compare it with their own list.
   */
  onPress(result: HealthProfessionalSearchResult): void
}

/** A result of the map as a row: what a visit costs, how far it is, and what members say. */
export function KivoMapHealthProfessionalSearchResultListItem(props: Props) {
  const { healthProfessionalSearchResult: result, healthCoverage, onPress } = props
  // Mapped again only when the result changes, so other renders hand the same object to the row
  // and its subtitle.
  const healthProfessional = useMemo(() => mapToHealthProfessional(result), [result])
  return (
    <HealthProfessionalListItem
      healthProfessional={healthProfessional}
      subtitle={
        <HealthProfessionalSubText
          {...{ healthProfessional, healthCoverage }}
          healthProfessionalSearchResult={result}
        />
      }
      withProfession={false}
      withAddress={false}
      withRecommendation={isRecommended(result)}
      onPress={() => onPress(result)}
    />
  )
}
