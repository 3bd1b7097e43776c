import { useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import {
  useUpdateUserMedicalChatConsentMutation,
  useUpdateUserPreventionConsentMutation,
} from '@/api-sdk/fr/profile/consents'
import { useCurrentUserQuery } from '@/api-sdk/fr/profile/user'
import type { ConsentRecord } from '@/shared/clinic/consent/ConsentRecord'
import { isChild } from './identity/family'
import { isMember } from './policy/isMember'

/** France keeps both consents on the user. */
export const consentRecord: ConsentRecord = {
  useMember: useCurrentUserQuery,
  useHasChildren() {
    const userId = useCurrentUserId()
    const children = useBeneficiariesQuery(userId).data?.filter(isChild)
    // A teenager with a login is a child of the contract, and has none.
    return children && children.length > 0 && !children.some((one) => isMember(one, userId))
  },
  useUpdateClinic: useUpdateUserMedicalChatConsentMutation,
  useUpdatePrevention: useUpdateUserPreventionConsentMutation,
}
