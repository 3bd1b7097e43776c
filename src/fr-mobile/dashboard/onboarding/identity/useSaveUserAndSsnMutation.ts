import {
  useCreateInsuranceProfileMutation,
  useUpdateInsuranceProfileMutation,
} from '@/api-sdk/fr/insurance/insuranceProfile'
import { useUpdateUserMutation } from '@/api-sdk/fr/profile/user'
import { useResumeState } from '../useResumeOnboardingStateQuery'
import type { IdentityChanges } from './changes'

/** Sends what has changed of the employee and their number, one after the other. */
export function useSaveUserAndSsnMutation() {
  const { user, insuranceProfile } = useResumeState()
  const { mutateAsync: updateUser } = useUpdateUserMutation()
  const { mutateAsync: createProfile } = useCreateInsuranceProfileMutation()
  const { mutateAsync: updateProfile } = useUpdateInsuranceProfileMutation()

  return async ({ user: data, profile }: IdentityChanges) => {
    if (data) await updateUser({ userId: user.id, data })
    if (!profile) return
    if (insuranceProfile) await updateProfile({ insuranceProfileId: insuranceProfile.id, data: profile })
    else await createProfile({ data: { ...profile, userId: user.id } })
  }
}
