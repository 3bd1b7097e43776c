import { useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import {
  useUpdateUserMedicalChatConsentMutation,
  useUpdateUserPreventionConsentMutation,
} from '@/api-sdk/fr/profile/consents'
import { useCurrentUserQuery } from '@/api-sdk/fr/profile/user'
import type { ConsentRecord } from '@/shared/clinic/consent/ConsentRecord'

/** France keeps both consents on the user. */
export const consentRecord: ConsentRecord = {
  useMember: useCurrentUserQuery,
  useHasChildren: () =>
    useBeneficiariesQuery(useCurrentUserId()).data?.some(({ type }) => type === 'child') ?? false,
  useUpdateClinic: useUpdateUserMedicalChatConsentMutation,
  useUpdatePrevention: useUpdateUserPreventionConsentMutation,
}
