import { useIsMutating } from '@tanstack/react-query'
import type { Consent } from '../../clinic/consent'
import { mutation, url } from '../../core'
import type { User } from '../records/user'
import { useUserQuery } from './user'

/** Shows at once. A failure puts back this field alone, since the other consent may be on its way too. */
function consentMutation<Field extends keyof User>(
  name: string,
  field: Field,
  toValue: (accepted: boolean) => User[Field],
) {
  const useUpdate = mutation({
    ifLost: 'again',
    inTurn: name,
    async send({ accepted, deleteExistingData }: Consent, { api, cache, userId, hasSessionEnded }) {
      const queryKey = useUserQuery.getKey(userId)
      const show = (value: User[Field] | undefined) =>
        cache.setQueryData<User>(queryKey, (user) => user && { ...user, [field]: value })

      await cache.cancelQueries({ queryKey })
      const before = cache.getQueryData<User>(queryKey)?.[field]
      if (!hasSessionEnded()) show(toValue(accepted))
      try {
        const body = { accepted, delete_existing_datas: deleteExistingData === true }
        await api.post(url`/users/${userId}/${name}`, body)
      } catch (error) {
        if (hasSessionEnded()) throw error
        show(before)
        throw error
      }
      if (hasSessionEnded()) return
      // A refresh in the meantime may have brought the old value back, or be about to.
      await cache.cancelQueries({ queryKey })
      show(toValue(accepted))
    },
    refresh: ({ deleteExistingData }, _tools, error) => (error || deleteExistingData ? [[]] : []),
  })
  return () => useUpdate({ mutationKey: [name] })
}

export const useUpdateUserMedicalChatConsentMutation = consentMutation(
  'medical_chat_consent',
  'hasGivenConsentForClinicAt',
  (accepted) => (accepted ? new Date().toISOString() : null),
)

const PREVENTION = 'prevention_consent'

export const useUpdateUserPreventionConsentMutation = consentMutation(
  PREVENTION,
  'hasGivenConsentForPrevention',
  (accepted) => accepted,
)

/** The member's record already shows the change, but the server doesn't know of it yet. */
export const useIsPreventionConsentOnItsWay = () => useIsMutating({ mutationKey: [PREVENTION] }) > 0
