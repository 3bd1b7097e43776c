import { useMemo } from 'react'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import type { ClaimCase } from '../../policy/claim/stage'
import { useClaimCase } from '../../policy/claim/useClaimCase'

export interface ClaimFlags extends ClaimCase {
  journalV2: boolean
  pharmacyFlow: boolean
}

/** A list reads these once and hands them to its rows. The record changes only when one of them does. */
export function useClaimFlags(): ClaimFlags {
  const { isEnabled } = useFeatureFlags()
  const journalV2 = isEnabled('care_event_journal_v2')
  const claimCase = useClaimCase()
  const pharmacyFlow = isEnabled('pharmacy_claims_flow')
  return useMemo(() => ({ journalV2, pharmacyFlow, ...claimCase }), [journalV2, pharmacyFlow, claimCase])
}
