import { useState } from 'react'
import type { HealthService } from './ConsentRecord'
import {
  useClinicConsent,
  useConsentRecord,
  usePreventionConsent,
  useRefusals,
  useStoreConsents,
} from './useConsents'

interface Options {
  /** Whoever keeps their messages private does without that consent. */
  includesClinic: boolean
}

/**
 * For a button that gives the missing consents by the way, with their terms below it. It never gives one that was
 * refused: with `isRefused` it opens the sheet for `services` instead.
 */
export function useConsentsByTheWay({ includesClinic }: Options) {
  const isKnown = useConsentRecord().useMember().data !== undefined
  const { preventionConsent, isPreventionRefused: isRefused } = usePreventionConsent()
  const { clinicConsent } = useClinicConsent()
  const { refusals } = useRefusals()
  const store = useStoreConsents()
  const asksClinic = includesClinic && !clinicConsent && !refusals.clinic

  const missing = !preventionConsent || asksClinic ? { withClinic: asksClinic } : undefined
  // The terms stay as they were read, also once the press has given the consents. While nobody knows which are given,
  // the press gives all.
  const [read, setRead] = useState<{ withClinic: boolean }>()
  if (isKnown && !read && missing) setRead(missing)
  const shown = read ?? missing
  const withClinic = shown?.withClinic === true && !refusals.clinic
  const services: HealthService[] = withClinic && !isRefused ? ['prevention', 'clinic'] : ['prevention']

  return {
    isRefused,
    services,
    /** Nothing when there is nothing to agree to. */
    terms: shown && !isRefused ? (withClinic ? 'withClinic' : 'withoutClinic') : undefined,
    /** Gives what the terms name, and whether the server has stored all of it. */
    give: () =>
      store({
        prevention: preventionConsent ? undefined : true,
        clinic: (withClinic && asksClinic) || undefined,
      }),
  } as const
}
