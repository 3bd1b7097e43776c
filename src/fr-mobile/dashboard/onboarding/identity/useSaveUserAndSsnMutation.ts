import { useApiSdk } from '@/api-sdk/core'
import {
  useCreateInsuranceProfileMutation,
  useInsuranceProfileQuery,
  useUpdateInsuranceProfileMutation,
  type ProfileFields,
} from '@/api-sdk/fr/insurance/insuranceProfile'
import { useUpdateUserMutation } from '@/api-sdk/fr/profile/user'
import { useResumeState } from '../useResumeOnboardingStateQuery'
import type { IdentityChanges } from './changes'

/** Sends what has changed of the employee and their number, one after the other. */
export function useSaveUserAndSsnMutation() {
  const sdk = useApiSdk()
  const { user, insuranceProfile } = useResumeState()
  const { mutateAsync: updateUser } = useUpdateUserMutation()
  const { mutateAsync: createProfile } = useCreateInsuranceProfileMutation()
  const { mutateAsync: updateProfile } = useUpdateInsuranceProfileMutation()

  /** When the answer is lost, a browser asks again, and a second profile is refused. What counts is what is stored. */
  async function createOnce(data: ProfileFields) {
    try {
      await createProfile({ data: { ...data, userId: user.id } })
    } catch (error) {
      const stored = await useInsuranceProfileQuery.fetch(sdk, user.id).catch(() => null)
      const isStored = stored && (data.ssn ? stored.ssn === data.ssn : stored.ntt === data.ntt)
      if (!isStored) throw error
    }
  }

  return async ({ user: data, profile }: IdentityChanges) => {
    if (data) await updateUser({ userId: user.id, data })
    if (!profile) return
    if (insuranceProfile) await updateProfile({ insuranceProfileId: insuranceProfile.id, data: profile })
    else await createOnce(profile)
  }
}
