import type { Consent } from '@/api-sdk/clinic/consent'
import { SessionEndedError, useCurrentUserId } from '@/api-sdk/core'
import { Logger } from '@/foundation/logger'
import { onSignOut } from '@/foundation/signOut'
import { storage } from '@/foundation/storage'
import { useStoredObject } from '@/foundation/stored'
import { useToday } from '@/foundation/today'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { keyOfMember } from '@/shared/common-mobile/session/keptAtSignOut'
import { useClinicConfigurationContext } from '../ClinicConfiguration'
import { useT } from '../typed'
import type { HealthService } from './ConsentRecord'
import { cancelReminder } from './reminder'
import { renewalDue } from './renewal'

export function useConsentRecord() {
  const { consentRecord } = useClinicConfigurationContext()
  if (!consentRecord) throw new Error('The country app keeps no consents')
  return consentRecord
}

type Refusals = Partial<Record<HealthService, true>>

/**
 * What the member has refused or withdrawn, until they agree. The server doesn't tell it from what they were never
 * asked, and nothing may propose a "yes" to them again.
 */
export function useRefusals() {
  const key = keyOfMember(useCurrentUserId() ?? '', 'refusals')
  const [refusals = {}, setRefusals] = useStoredObject<Refusals>(key)
  return {
    refusals,
    // Both consents may be answered at once.
    note: (service: HealthService, isRefused: boolean) =>
      setRefusals({ ...storage.getObject<Refusals>(key), [service]: isRefused || undefined }),
  }
}

/** An update never rejects: it tells the member of a failure, and gives whether the server stored the change. */
function useUpdate(service: HealthService, send: (change: Consent) => Promise<unknown>) {
  const t = useT()
  const { note } = useRefusals()
  return async (change: Consent) => {
    // A refusal counts from the press on, and a consent once it is stored.
    if (!change.accepted) {
      note(service, true)
      if (service === 'prevention') void cancelReminder()
    }
    try {
      await send(change)
      note(service, !change.accepted)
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
  const update = useUpdate('clinic', mutateAsync)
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
  const preventionConsent = useMember().data?.hasGivenConsentForPrevention === true
  const { refusals } = useRefusals()
  return {
    preventionConsent,
    /** A button that gives the consent by the way must open its sheet instead. */
    isPreventionRefused: !preventionConsent && refusals.prevention === true,
    updatePreventionConsent: useUpdate('prevention', mutateAsync),
    isUpdatingPreventionConsent: isPending,
  }
}

/** Sends the consents that were answered, and gives whether all of them were stored. */
export function useStoreConsents() {
  const { updatePreventionConsent } = usePreventionConsent()
  const { updateClinicConsent } = useClinicConsent()
  return async ({ prevention, clinic }: Partial<Record<HealthService, boolean>>) => {
    const stored = await Promise.all([
      prevention === undefined || updatePreventionConsent({ accepted: prevention }),
      clinic === undefined || updateClinicConsent({ accepted: clinic }),
    ])
    return stored.every(Boolean)
  }
}
