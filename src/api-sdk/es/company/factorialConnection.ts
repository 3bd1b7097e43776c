// An administrator's web page connects the company's account at Factorial, which keeps its staff records.
import { isRefusal, mutation, url, type Id } from '../../core'

interface Authorization {
  companyId: Id
  adminId: Id
  /** What Factorial gave the administrator. */
  authorizationCode: string
}

const useSetAuthorizationCode = mutation({
  ifLost: 'unknown',
  send: ({ companyId, adminId, authorizationCode }: Authorization, { api }) =>
    api.post(url`/companies/${companyId}/admins/${adminId}/factorial_credentials`, {
      authorization_code: authorizationCode,
    }),
  refresh: (_authorization, _tools, error) => (isRefusal(error) ? [] : [[]]),
})

export const useSetAdminFactorialAuthorizationCodeMutation = (callbacks: {
  onSuccess: () => void
  onError: () => void
}) => useSetAuthorizationCode({ onSuccess: () => callbacks.onSuccess(), onError: () => callbacks.onError() })
