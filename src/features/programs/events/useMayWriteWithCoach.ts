import { useCurrentUserQuery } from '@/api-sdk/fr/profile/user'

/** The member and their coach write medical messages, which need the member's consent. True until that is known. */
export function useMayWriteWithCoach() {
  const { data: member } = useCurrentUserQuery()
  return !member || Boolean(member.hasGivenConsentForClinicAt)
}
