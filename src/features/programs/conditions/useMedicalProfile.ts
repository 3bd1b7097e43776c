import { useMedicalProfileCollectedTraitsQuery, type CollectedTrait } from '@/api-sdk/fr/medicalProfile'
import { useCurrentUserQuery } from '@/api-sdk/fr/profile/user'

const nothing: CollectedTrait[] = []

/** The signed-in member with what surveys have learnt of their health. Both are absent until they are known. */
export function useMedicalProfile({ enabled = true } = {}) {
  const member = useCurrentUserQuery()
  // The server keeps no profile without the consent, and refuses to be asked for one.
  const isKept = member.data?.hasGivenConsentForPrevention === true
  const traits = useMedicalProfileCollectedTraitsQuery({ enabled: enabled && isKept })
  return {
    member: member.data,
    traits: member.data && !isKept ? nothing : traits.data,
    queries: [member, traits] as const,
  }
}
