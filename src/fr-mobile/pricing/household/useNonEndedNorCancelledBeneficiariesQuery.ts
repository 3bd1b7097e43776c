import type { Id } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { getNonEndedNorCancelledBeneficiaries } from '../../identity/family'

/** Those who are covered, or will be. */
export const useNonEndedNorCancelledBeneficiariesQuery = (userId: Id | null | undefined) =>
  useBeneficiariesQuery(userId, { select: getNonEndedNorCancelledBeneficiaries })
