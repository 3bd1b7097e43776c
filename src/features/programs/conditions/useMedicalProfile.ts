import { useMemo } from 'react'
import {
  useMedicalProfileCollectedTraitsQuery,
  useTraitsOnTheirWay,
  type CollectedTrait,
} from '@/api-sdk/fr/medicalProfile'
import { useIsPreventionConsentOnItsWay } from '@/api-sdk/fr/profile/consents'
import { useCurrentUserQuery } from '@/api-sdk/fr/profile/user'

const nothing: CollectedTrait[] = []

/** The signed-in member with what surveys have learnt of their health. Both are absent until they are known. */
export function useMedicalProfile({ enabled = true } = {}) {
  const member = useCurrentUserQuery()
  // The server keeps no profile without the consent, and refuses to be asked for one.
  const isKept = member.data?.hasGivenConsentForPrevention === true
  const isOnItsWay = useIsPreventionConsentOnItsWay()
  const traits = useMedicalProfileCollectedTraitsQuery({ enabled: enabled && isKept && !isOnItsWay })
  const added = useTraitsOnTheirWay()
  const known = useMemo(
    () => (added.length ? traits.data && [...traits.data, ...added.flat()] : traits.data),
    [traits.data, added],
  )
  const isWithheld = member.data !== undefined && !isKept
  return {
    member: member.data,
    traits: isWithheld ? nothing : known,
    /** The member hasn't given the consent, so `traits` tells nothing of what they have answered before. */
    isWithheld,
    queries: [member, traits] as const,
  }
}
