import { useDispatch } from 'react-redux'
import type { Consent } from '@/api-sdk/clinic/consent'
import { useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import {
  useUpdateUserMedicalChatConsentMutation,
  useUpdateUserPreventionConsentMutation,
} from '@/api-sdk/fr/profile/consents'
import { useCurrentUserQuery } from '@/api-sdk/fr/profile/user'
import { healthExerciseActions } from '@/features/programs/exercises/healthExercises'
import { healthProgramActions } from '@/features/programs/state/healthPrograms'
import type { ConsentRecord } from '@/shared/clinic/consent/ConsentRecord'
import { getOwnChildren } from './policy/ownChildren'

/** What the phone itself keeps of the programmes is deleted with what the server has. */
function useUpdatePrevention() {
  const dispatch = useDispatch()
  const { mutateAsync, isPending } = useUpdateUserPreventionConsentMutation()
  return {
    isPending,
    async mutateAsync(change: Consent) {
      await mutateAsync(change)
      if (change.accepted || !change.deleteExistingData) return
      dispatch(healthProgramActions.forget())
      dispatch(healthExerciseActions.forget())
    },
  }
}

/** France keeps both consents on the user. */
export const consentRecord: ConsentRecord = {
  useMember: useCurrentUserQuery,
  useHasChildren() {
    const userId = useCurrentUserId()
    const family = useBeneficiariesQuery(userId).data
    return family && getOwnChildren(family, userId).length > 0
  },
  useUpdateClinic: useUpdateUserMedicalChatConsentMutation,
  useUpdatePrevention,
}
