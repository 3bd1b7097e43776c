import { ifNone, mutation, orNull, query, url } from '../core/endpoints'
import { sendAndCheck } from '../core/sendAndCheck'

type Consent = Record<string, unknown> | null

const CONSENT = url<Consent>`/consent`

/** A record of a refusal, or one that says nothing, is no consent. */
function orNotGiven(record: Consent) {
  const { consentChoice = true } = record ?? {}
  return record && consentChoice === true && Object.values(record).some(Boolean) ? record : null
}

/** The consent to exchanges with the medical team: null without one. It may change on another phone, so no copy is saved. */
export const useConsentQuery = query(() => ({
  key: ['useConsentQuery'],
  get: CONSENT,
  shape: orNull({ '*': 'unknown' }),
  pick: orNotGiven,
  saved: false,
  recover: ifNone(null),
}))

/** It waits for the refresh, or the screen below the notice would ask again. */
export const useConsentMutation = mutation({
  ifLost: 'settled',
  send: (consentChoice: boolean, { api }) =>
    sendAndCheck(
      () => api.post(CONSENT, { consent_choice: consentChoice }),
      async () => Boolean(orNotGiven(await api.get(CONSENT).catch(ifNone(null)))) === consentChoice,
    ),
  refresh: () => [useConsentQuery.getKey()],
  waits: true,
})
