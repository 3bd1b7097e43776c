// An invited employee corrects what is known of them, signs up and confirms on web pages.
import { openAccount } from '../../common/signUp'
import { convertObjectKeysToSnakeCase, isRefusal, mutation, query, url, type Id } from '../../core'
import { sendOrFind } from '../../core/sendAndCheck'

interface Asked {
  /** Of the mail that invited them. */
  token: string | null | undefined
  id?: Id
}

/** The token alone names an onboarding; an id is checked against it. */
export const useEmployeeOnboardingQuery = query(({ token, id }: Asked) => ({
  key: ['useEmployeeOnboardingQuery', { token }],
  get: id
    ? url<{ id: number }>`/employee_onboardings/${id}?token=${token}`
    : url<{ id: number }>`/employee_onboardings?token=${token}`,
  shape: { id: 'number' },
  saved: false,
}))

interface Onboarding {
  token: string
  id: Id
}

export const useUpdateEmployeeOnboardingMutation = mutation({
  ifLost: 'again',
  async send({ id, token, payload }: Onboarding & { payload: Record<string, unknown> }, { api }) {
    await api.patch(url`/employee_onboardings/${id}`, {
      token,
      ...convertObjectKeysToSnakeCase<object>(payload),
    })
  },
  refresh: 'all',
  waits: true,
})

/** The language in which the insurer writes to them. */
export const useUpdateEmployeeOnboardingEmailLangMutation = mutation({
  ifLost: 'again',
  send: ({ id, token, lang }: Onboarding & { lang: string }, { rawApi }) =>
    rawApi.post(url`/employee_onboardings/${id}/update_email_lang`, { token, lang }),
  refresh: 'all',
  waits: true,
})

interface Signup extends Onboarding {
  /** Both, or neither for whoever has an account already. */
  email?: string
  prehashedPassword?: string
}

/** Opens the account, if need be, and signs its owner in. */
export const useSignupEmployeeOnboardingMutation = mutation({
  ifLost: 'settled',
  send({ token, id, email, prehashedPassword }: Signup, tools) {
    const onboarding = { token, onboarding_id: id }
    const open = (account?: object) =>
      tools.api.postAndSaveTokens('/employee_onboardings/signup', { ...onboarding, ...account })
    // Whoever has an account already is only signed in, which may be done twice.
    if (!email || !prehashedPassword)
      return sendOrFind(open, async (failure) => (isRefusal(failure) ? undefined : open()))
    const account = { email, prehashed_password: prehashedPassword }
    return openAccount(account, () => open(account), tools)
  },
  refresh: 'all',
  waits: true,
})

export const useConfirmEmployeeOnboardingMutation = mutation({
  ifLost: 'unknown',
  async send({ token, id }: Onboarding, { rawApi }) {
    await rawApi.post('/employee_onboardings/confirm', { token, onboarding_id: id })
  },
  refresh: 'all',
  waits: true,
})
