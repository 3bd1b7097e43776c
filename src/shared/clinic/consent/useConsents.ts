import type { Consent } from '@/api-sdk/clinic/consent'
import { SessionEndedError } from '@/api-sdk/core'
import { Logger } from '@/foundation/logger'
import { onSignOut } from '@/foundation/signOut'
import { useToday } from '@/foundation/today'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { useClinicConfigurationContext } from '../ClinicConfiguration'
import { useT } from '../typed'
import { renewalDue } from './renewal'

export function useConsentRecord() {
  const { consentRecord } = useClinicConfigurationContext()
  if (!consentRecord) throw new Error('The country app keeps no consents')
  return consentRecord
}

/** An update never rejects: it tells the member of a failure, and gives whether the server stored the change. */
function useUpdate(send: (change: Consent) => Promise<unknown>) {
  const t = useT()
  return async (change: Consent) => {
    try {
      await send(change)
      return true
    } catch (error) {
      if (error instanceof SessionEndedError) return false
      Logger.warn('Could not store a consent', { error })
      tellFailure(error, t('consent:updateFailed'))
      return false
    }
  }
}

let awaited: Promise<boolean> | undefined
onSignOut(() => (awaited = undefined))

/** While a change is on its way, `clinicConsent` is only a hope. This says whether it ends in a stored consent. */
export const clinicConsentOnItsWay = () => awaited

export function useClinicConsent() {
  const { useMember, useUpdateClinic } = useConsentRecord()
  const givenAt = useMember().data?.hasGivenConsentForClinicAt
  const { mutateAsync, isPending } = useUpdateClinic()
  const update = useUpdate(mutateAsync)
  const today = useToday()
  const minDate = useFeatureFlags().getMetadata('clinic_new_consent')?.minDate

  function updateClinicConsent(change: Consent) {
    const stored = update(change)
    const outcome = stored.then((isStored) => {
      if (awaited === outcome) awaited = undefined
      return isStored && change.accepted
    })
    awaited = outcome
    return stored
  }

  return {
    clinicConsent: Boolean(givenAt),
    /** The day from which the consent is too old. */
    renewalDue: renewalDue(givenAt, minDate, today),
    updateClinicConsent,
    isUpdatingClinicConsent: isPending,
  }
}

export function usePreventionConsent() {
  const { useMember, useUpdatePrevention } = useConsentRecord()
  const { mutateAsync, isPending } = useUpdatePrevention()
  return {
    preventionConsent: useMember().data?.hasGivenConsentForPrevention === true,
    updatePreventionConsent: useUpdate(mutateAsync),
    isUpdatingPreventionConsent: isPending,
  }
}

/** Sends the prevention consent and, when it was asked for, the clinic's. Gives whether all of it was stored. */
export function useStoreConsents() {
  const { updatePreventionConsent } = usePreventionConsent()
  const { updateClinicConsent } = useClinicConsent()
  return async ({ prevention, clinic }: { prevention: boolean; clinic?: boolean }) => {
    const stored = await Promise.all([
      updatePreventionConsent({ accepted: prevention }),
      clinic === undefined || updateClinicConsent({ accepted: clinic }),
    ])
    return stored.every(Boolean)
  }
}
