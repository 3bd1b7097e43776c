import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { useMemo } from 'react'

export interface ClaimFlags {
  journalV2: boolean
  tpPartial: boolean
  pharmacyFlow: boolean
}

/** A list reads these once and hands them to its rows. The record changes only when a flag does. */
export function useClaimFlags(): ClaimFlags {
  const { isEnabled } = useFeatureFlags()
  const journalV2 = isEnabled('care_event_journal_v2')
  const tpPartial = isEnabled('tp_partial')
  const pharmacyFlow = isEnabled('pharmacy_claims_flow')
  return useMemo(() => ({ journalV2, tpPartial, pharmacyFlow }), [journalV2, tpPartial, pharmacyFlow])
}
