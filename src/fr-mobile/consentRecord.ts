import { useDispatch } from 'react-redux'
import type { Consent } from '@/api-sdk/clinic/consent'
import { useApiSdk, useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useMedicalProfileCollectedTraitsQuery } from '@/api-sdk/fr/medicalProfile'
import {
  useUpdateUserMedicalChatConsentMutation,
  useUpdateUserPreventionConsentMutation,
} from '@/api-sdk/fr/profile/consents'
import { useCurrentUserQuery } from '@/api-sdk/fr/profile/user'
import { healthExerciseActions } from '@/features/programs/exercises/healthExercises'
import {
  healthProgramActions,
  programsWithReminders,
  useReadPrograms,
} from '@/features/programs/state/healthPrograms'
import { UNSENT_ANSWERS } from '@/features/programs/survey/unsentAnswers'
import { storage } from '@/foundation/storage'
import { unconfirmed } from '@/foundation/unconfirmed'
import type { ConsentRecord } from '@/shared/clinic/consent/ConsentRecord'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { progressStorageKey } from '@/shared/health-content/progress/storedProgress'
import { ADULT_AGE, getNonEndedNorCancelledBeneficiaries, isUnderAgeOf } from './identity/family'
import { getOwnChildren } from './policy/ownChildren'

/**
 * The programmes' reminders end with the consent. What the phone keeps of them, of the member's answers and of what they
 * have watched is deleted with what the server has.
 */
function useUpdatePrevention() {
  const dispatch = useDispatch()
  const userId = useCurrentUserId()
  const sdk = useApiSdk()
  const hasConsent = useCurrentUserQuery().data?.hasGivenConsentForPrevention
  const readPrograms = useReadPrograms()
  const { trackEvent } = useTracking()
  const { mutateAsync, isPending } = useUpdateUserPreventionConsentMutation()

  async function findRemindersOnServer() {
    const { useHealthProgramProgressQuery } = await import('@/api-sdk/fr/healthPrograms')
    const progress = await useHealthProgramProgressQuery.fetch(sdk, userId)
    return progress.flatMap((one) =>
      one && (one.preferredNotificationTimeInMinutes ?? -1) >= 0 ? [one.programSlug] : [],
    )
  }

  return {
    isPending,
    async mutateAsync(change: Consent) {
      // A new phone knows of no programme until one is shown, and the server may delete them with the consent.
      const isWithdrawn = hasConsent === true && !change.accepted
      const onServer = isWithdrawn ? await findRemindersOnServer().catch(() => []) : []
      await mutateAsync(change)
      if (change.accepted) return
      for (const programSlug of new Set([...programsWithReminders(readPrograms()), ...onServer]))
        trackEvent({
          name: 'health_program_reminders_cancelled',
          properties: { programSlug },
          options: { sendToCustomerIo: true },
        })
      if (!change.deleteExistingData) return
      dispatch(healthProgramActions.forget())
      dispatch(healthExerciseActions.forget())
      unconfirmed.settleAll(UNSENT_ANSWERS)
      storage.remove(progressStorageKey(userId))
      // Without the consent nobody asks for the answers again, so their saved copy would stay.
      void sdk.queryClient.resetQueries({ queryKey: useMedicalProfileCollectedTraitsQuery.getKey() })
    },
  }
}

/** France keeps both consents on the user. */
export const consentRecord: ConsentRecord = {
  useMember: useCurrentUserQuery,
  useHasChildren() {
    const userId = useCurrentUserId()
    const family = useBeneficiariesQuery(userId).data
    // A parent's consent is for the children too, until they are of age.
    return (
      family &&
      getNonEndedNorCancelledBeneficiaries(getOwnChildren(family, userId)).some(
        (child) => !child.birthDate || isUnderAgeOf(child, ADULT_AGE),
      )
    )
  },
  useUpdateClinic: useUpdateUserMedicalChatConsentMutation,
  useUpdatePrevention,
}
