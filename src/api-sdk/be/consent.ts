import { mutation, orNull, query, url } from '../core/endpoints'

/** The consent to exchanges with the medical team: null without one. It may change on another phone, so no copy is saved. */
export const useConsentQuery = query(() => ({
  key: ['useConsentQuery'],
  get: url<Record<string, unknown> | null>`/consent`,
  shape: orNull({ '*': 'unknown' }),
  saved: false,
}))

/** It waits for the refresh, or the screen below the notice would ask again. */
export const useConsentMutation = mutation({
  send: (consentChoice: boolean, { api }) => api.post('/consent', { consent_choice: consentChoice }),
  refresh: () => [useConsentQuery.getKey()],
  waits: true,
})
