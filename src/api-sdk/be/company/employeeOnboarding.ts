// An invited employee corrects what is known of them, signs up and confirms on web pages.
import { convertObjectKeysToSnakeCase, mutation, query, url, type Id } from '../../core'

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
  send: ({ token, id, email, prehashedPassword }: Signup, { api }) =>
    api.postAndSaveTokens('/employee_onboardings/signup', {
      token,
      onboarding_id: id,
      ...(email && prehashedPassword && { email, prehashed_password: prehashedPassword }),
    }),
  refresh: 'all',
  waits: true,
})

export const useConfirmEmployeeOnboardingMutation = mutation({
  async send({ token, id }: Onboarding, { rawApi }) {
    await rawApi.post('/employee_onboardings/confirm', { token, onboarding_id: id })
  },
  refresh: 'all',
  waits: true,
})
