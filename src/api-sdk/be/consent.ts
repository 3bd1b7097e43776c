import { mutation, orNull, query, url } from '../core/endpoints'
import { sendAndCheck } from '../core/sendAndCheck'

const CONSENT = url<Record<string, unknown> | null>`/consent`

/** The consent to exchanges with the medical team: null without one. It may change on another phone, so no copy is saved. */
export const useConsentQuery = query(() => ({
  key: ['useConsentQuery'],
  get: CONSENT,
  shape: orNull({ '*': 'unknown' }),
  saved: false,
}))

/** It waits for the refresh, or the screen below the notice would ask again. */
export const useConsentMutation = mutation({
  ifLost: 'settled',
  send: (consentChoice: boolean, { api }) =>
    sendAndCheck(
      () => api.post(CONSENT, { consent_choice: consentChoice }),
      async () => Boolean(await api.get(CONSENT)) === consentChoice,
    ),
  refresh: () => [useConsentQuery.getKey()],
  waits: true,
})
