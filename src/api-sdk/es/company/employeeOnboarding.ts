// An invited employee confirms their enrolment and signs up on web pages. No app calls any of it.
import type { QueryClient } from '@tanstack/react-query'
import { convertObjectKeysToSnakeCase, mutation, query, url, type Id, type Tools } from '../../core'
import { signUp } from '../../common/signUp'
import type { SignUp } from './signUp'
import { writeAbout } from './writeAbout'

/** The products that the onboarding offers. */
export const useProductsQuery = query((employeeOnboardingId: Id) => ({
  key: ['useProductsQuery', { employeeOnboardingId }],
  get: url`/employee_onboardings/${employeeOnboardingId}/products`,
}))

/** The page that the invitation's mail opens keeps its token for as long as the tab lives. */
const readToken = () => sessionStorage.getItem('employeeOnboardingToken')

export const useGetEmployeeOnboardingQuery = query(() => ({
  key: ['employeeOnboarding'],
  get: url<Record<string, unknown>>`/employee_onboardings?token=${readToken()}`,
  shape: { '*': 'unknown' },
  saved: false,
}))

/** What a change has sent or received joins the cached record, if there is one: it isn't read again. */
const merge = (cache: QueryClient, change: Record<string, unknown>) =>
  cache.setQueryData<object>(
    useGetEmployeeOnboardingQuery.getKey(),
    (record) => record && { ...record, ...change },
  )

const onboardingWrite = <Variables, Answer>(
  send: (id: Id, variables: Variables, tools: Tools) => Promise<Answer>,
) =>
  writeAbout(({ id }: { id: Id }) =>
    mutation<Variables, Answer>({ ifLost: 'again', send: (variables, tools) => send(id, variables, tools) }),
  )

export const useUpdateEmployeeOnboardingMutation = onboardingWrite(
  async (onboardingId, change: Record<string, unknown>, { cache, rawApi }) => {
    // A password belongs to the sign-up: here it is neither sent nor kept.
    const { password: _, ...fields } = change
    const { id, ...sent } = { id: onboardingId, token: readToken(), ...fields }
    const answer = await rawApi.patch(url`/employee_onboardings/${id}`, convertObjectKeysToSnakeCase(sent))
    merge(cache, fields)
    return answer
  },
)

export const useUpdateEmployeeOnboardingEmailLangMutation = onboardingWrite(
  async (id, lang: string, { cache, rawApi }) => {
    const answer = await rawApi.post(url`/employee_onboardings/${id}/update_email_lang`, {
      token: readToken(),
      lang,
    })
    merge(cache, { lang })
    return answer
  },
)

interface Confirmation {
  enrollment: { startDate: string }
}

export const useConfirmEmployeeOnboardingMutation = onboardingWrite(async (id, _: void, { cache, api }) => {
  const answer = await api.postAndSaveTokens<Confirmation>('/employee_onboardings/confirm', {
    onboarding_id: id,
    token: readToken(),
  })
  merge(cache, { enrollmentStartDate: answer.enrollment.startDate })
  return answer
})

export const useEmployeeOnboardingSignUpMutation = mutation({
  ifLost: 'settled',
  send: (fields: SignUp, tools) => {
    const record = tools.cache.getQueryData<{ email?: unknown }>(useGetEmployeeOnboardingQuery.getKey())
    return signUp('/employee_onboardings/users', { token: readToken(), ...fields }, tools, record?.email)
  },
})
