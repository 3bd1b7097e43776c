import { loginIdentityProvider, type Credentials, type IdentityProviderLogin } from '../core/auth/keycloak'
import type { Api } from '../core'

interface PasswordChange {
  password: string
  currentPassword: string
  /** The session token that was set aside for this call. */
  token: string
  passwordChangeReason?: string
}

/** Sign-in and passwords. A clear password never leaves the phone. */
export const authEndpoints = (api: Api) => ({
  login: ({ email, password }: Credentials) =>
    api.auth.queryAndSaveTokens('/login', {
      data: { email, prehashed_password: api.prehashPassword(password) },
    }),

  loginIdentityProvider: (login: IdentityProviderLogin) => loginIdentityProvider({ ...login, api }),

  logout: () => api.auth.deleteAndRemoveTokens('/logout'),

  requestPasswordReset: (email: string) => api.auth.post('/password_reset_request', { data: { email } }),

  resetPassword: ({ password, token }: { password: string; token: string }) =>
    api.auth.post('/password_reset', { data: { prehashed_password: api.prehashPassword(password), token } }),

  changePassword: ({ password, currentPassword, token, passwordChangeReason }: PasswordChange) =>
    api.auth.queryAndSaveTokens('/password_change', {
      headers: { Authorization: `Bearer ${token}` },
      data: {
        prehashed_password: api.prehashPassword(password),
        current_prehashed_password: api.prehashPassword(currentPassword),
        password_change_reason: passwordChangeReason,
      },
    }),
})
