import { useMemo } from 'react'
import type { HealthGuaranteeV2 } from '@/api-sdk/fr/records/guarantee'
import { searchByTexts } from '../../../policy/searchByTexts'

const textsOf = ({ title, subGuarantees, searchKeywords }: HealthGuaranteeV2) => [
  title,
  ...subGuarantees.map((sub) => sub.title),
  ...searchKeywords,
]

export const filterGuarantees = (guarantees: readonly HealthGuaranteeV2[], text: string) =>
  text.trim() ? searchByTexts(guarantees, text, textsOf) : []

export const useFilteredGuarantees = (guarantees?: readonly HealthGuaranteeV2[], text = '') =>
  useMemo(() => filterGuarantees(guarantees ?? [], text), [guarantees, text])
