import { useCallback } from 'react'
import { useDependentsForReimbursementQuery } from '@/api-sdk/be/claims'
import { useDependentsQuery } from '@/api-sdk/be/family'
import type { BeDependent } from '@/api-sdk/be/records/family'
import { isSameId, useCurrentUserId, type Id } from '@/api-sdk/core'

/**
 * For whom a member asks for money, declares a stay and sends papers: an adult for everybody on the policy, whoever
 * hides their care from whom, and a grown-up child for themselves alone.
 */
export function peopleToActFor(memberId: Id | null, family: BeDependent[]) {
  const own = family.find(({ user }) => isSameId(user.id, memberId))
  return own?.type === 'child' ? [own] : family
}

export function usePeopleToActFor() {
  const memberId = useCurrentUserId()
  return useDependentsQuery({}, { select: (family) => peopleToActFor(memberId, family) })
}

/** Likewise, but the insurer leaves out those whose care it doesn't pay for. */
export function usePeopleToClaimFor(options: { refetchOnMount?: false } = {}) {
  const memberId = useCurrentUserId()
  return useDependentsForReimbursementQuery({
    ...options,
    select: (family) => peopleToActFor(memberId, family),
  })
}

/** Whom a stay or an illness is about. Nobody while the family isn't known, and for somebody who has left the policy. */
export function usePatient(insuranceProfileId: Id | null | undefined) {
  const { data: family } = useDependentsQuery({})
  return family?.find(({ insuranceProfile }) => insuranceProfile?.id === insuranceProfileId)
}

/** Gives whether to offer to send papers for somebody. The offer stays while the family isn't known. */
export function useMayActFor() {
  const { data: people } = usePeopleToActFor()
  return useCallback(
    (isPatient: (person: BeDependent) => boolean) => !people || people.some(isPatient),
    [people],
  )
}

/** The member's lists leave out what was sent for somebody whose care is hidden from them. Undefined while that isn't known. */
export function useHiddenCare() {
  // A claim may be for somebody of a former policy.
  const { data: shown } = useDependentsQuery({ usePrivacySettings: true, includeAllPolicies: true })
  return (userId: Id | null | undefined) => shown && !shown.some(({ user }) => isSameId(user.id, userId))
}

export const useIsCareHidden = (userId: Id | undefined) => useHiddenCare()(userId)
