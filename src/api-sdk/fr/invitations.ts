import { isAboutSignIn, isRateLimited, query, type Api } from '../core'

type Token = string | null | undefined

/** The employee whom an invitation names. It fails when the invitation can't be used any more. */
export const useEmployeeFromInviteTokenQuery = query((token: Token) => ({
  key: ['users', 'employee_from_invite', token],
  get: '/users/employee_from_invite',
  body: { token },
  ready: Boolean(token),
}))

/**
 * Why an invitation can't be used. The server gives the reason as a number, written as a text. A mistyped password is
 * none, whatever number comes with it.
 */
export function inviteRefusalOf(error: unknown) {
  if (isAboutSignIn(error) || isRateLimited(error)) return undefined
  const reason = parseInt(String((error as { error_code?: unknown } | null)?.error_code), 10)
  if (Number.isNaN(reason)) return undefined
  const reasons = { 2: 'expired', 99: 'knownAccount' } as const
  return reasons[reason as keyof typeof reasons] ?? 'cancelled'
}

export type InviteRefusal = NonNullable<ReturnType<typeof inviteRefusalOf>>

/** What each kind of invitation needs beside the password. */
interface NewAccounts {
  '/beneficiary-signup': { email: string; token: Token }
  '/employee-signup': { email: string; token: Token }
  '/exemption-signup': { email: string; token: Token; first_name: string; last_name: string }
}
export type SignUpPath = keyof NewAccounts
export type NewAccount<Path extends SignUpPath = SignUpPath> = NewAccounts[Path]

interface Migration {
  email: string
  password: string
  token: Token
  exempted: boolean
}

/** From an invitation to an account. No mutation: the query cache would hold on to the password. */
export const signUpEndpoints = (api: Api) => ({
  checkEmailDoesNotExist: (email: string) =>
    api.auth.post('/users/check_email_does_not_exist', { data: { email } }),

  resendEmployeeInviteEmail: (token: Token) =>
    api.auth.post('/users/resend_employee_invite_email', { data: { token } }),

  /** Stores the tokens of the new account. */
  signUp: <Path extends SignUpPath>(path: Path, password: string, account: NewAccount<Path>) =>
    api.auth.queryAndSaveTokens(path, {
      // An incomplete link leads here without a token. The server then says what it thinks of it.
      data: {
        prehashed_password: api.prehashPassword(password),
        ...account,
        token: account.token ?? undefined,
      },
    }),

  /** Hands the invitation to an account that exists already, and stores its tokens. */
  migrateExistingEmailToEmployee: ({ email, password, token, exempted }: Migration) =>
    api.auth.queryAndSaveTokens('/migrate_existing_email_to_employee', {
      data: {
        prehashed_password: api.prehashPassword(password),
        email,
        source_user_token: token,
        exempted,
        mobile_app_support_exempted_and_invited: true,
      },
    }),
})
