import { useMemo } from 'react'
import { useLanguage } from '@/foundation/texts'
import { filterVisible, type CatalogueLanguage, type CoverageFlags, type CoverageItem } from './coverageItem'
import { coverageItems } from './coverageItems'

export function useCatalogueLanguage(): CatalogueLanguage {
  const language = useLanguage()
  return language === 'fr' || language === 'en' ? language : 'nl'
}

/** The whole catalogue in the member's language, whatever they are covered for. */
export function useAllCoverageItems(): CoverageItem[] {
  const language = useCatalogueLanguage()
  return useMemo(
    () => coverageItems.map((item) => ({ ...item, content: item.content[language] })),
    [language],
  )
}

export const useCoverageItem = (id: string | undefined) =>
  useAllCoverageItems().find((item) => item.id === id)

export function useCoverageItems(
  coverage: CoverageFlags | undefined,
  hasDeclaredHospitalization: boolean,
  flexbenInfo?: { isFlexbenCoverageOnHold: boolean },
) {
  const items = useAllCoverageItems()
  return useMemo(
    () => (coverage ? filterVisible(items, coverage, hasDeclaredHospitalization, flexbenInfo) : []),
    [items, coverage, hasDeclaredHospitalization, flexbenInfo],
  )
}
