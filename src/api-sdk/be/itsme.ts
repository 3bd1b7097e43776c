import { mutation, query, url } from '../core/endpoints'

const FIVE_MINUTES = 300_000

/** The address serves once, and not for long. */
export const useItsmeAuthorizationUrlQuery = query(() => ({
  key: ['belgiumItsmeApi', 'itsmeAuthorizationUrl'],
  get: url<{ authorizationUrl: string }>`/openid_itsme/get_authorization_url`,
  shape: { authorizationUrl: 'string' },
  pick: ({ authorizationUrl }) => authorizationUrl,
  saved: false,
  own: { staleTime: FIVE_MINUTES, refetchInterval: FIVE_MINUTES, refetchOnMount: 'always', gcTime: 0 },
}))

/** A code serves once, so a second try would read as a refusal. */
export const useLinkItsmeAccountMutation = mutation({
  ifLost: 'unknown',
  send: ({ code, state }: { code: string; state: string }, { api }) =>
    api.post('/openid_itsme/link_itsme_user', { code, state }),
})
