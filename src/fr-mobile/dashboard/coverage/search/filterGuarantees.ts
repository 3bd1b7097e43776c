import { matchSorter, rankings } from 'match-sorter'
import { useMemo } from 'react'
import type { HealthGuaranteeV2 } from '@/api-sdk/fr/records/guarantee'

const OPTIONS = { keys: ['title', 'subGuarantees.*.title', 'searchKeywords'], threshold: rankings.ACRONYM }

/** Best match first, whatever the case and the accents. Phones add a space after a suggested word. */
export const filterGuarantees = (guarantees: readonly HealthGuaranteeV2[], text: string) =>
  text.trim() ? matchSorter(guarantees, text.trim(), OPTIONS) : []

export const useFilteredGuarantees = (guarantees?: readonly HealthGuaranteeV2[], text = '') =>
  useMemo(() => filterGuarantees(guarantees ?? [], text), [guarantees, text])
