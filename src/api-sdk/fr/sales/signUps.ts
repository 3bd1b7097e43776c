// A company or a person who signs up on their own: only sales pages offer it.
import { convertObjectKeysToSnakeCase, forCurrentUser, mutation, query, url, type Id } from '../../core'
import { companySyncAction } from '../store/resources'

interface SignedUp {
  company: { id: Id }
  proposal: unknown
}

export const useCompanySignupMutation = mutation({
  ifLost: 'unknown',
  async send(fields: object, { api, dispatch }) {
    const path = url<SignedUp>`/self-serve-subscription/onboarding/company-signup`
    const { company, proposal } = await api.post(path, convertObjectKeysToSnakeCase(fields))
    dispatch(companySyncAction(convertObjectKeysToSnakeCase(company)))
    return { companyId: company.id, proposal }
  },
  refresh: 'all',
  waits: true,
})

export const useIndividualSignupMutation = mutation({
  ifLost: 'unknown',
  send: (fields: object, { api }) =>
    api.post('/self-serve-subscription/onboarding/individual-signup', convertObjectKeysToSnakeCase(fields)),
  refresh: 'all',
  waits: true,
})

/** The sign-ups that the person hasn't finished yet. */
export const useOngoingSelfServeSubscriptions = forCurrentUser(
  query((userId: Id) => ({
    key: ['self-serve-subscription', 'onboarding', 'ongoing_subscriptions'],
    get: url<unknown[]>`/self-serve-subscription/onboarding/ongoing_subscriptions`,
    shape: ['unknown'],
    ready: Boolean(userId),
    rule: 'fixed',
    saved: false,
  })),
)
