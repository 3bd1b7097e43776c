// A company or a person who signs up on their own: only sales pages offer it.
import { convertObjectKeysToSnakeCase, mutation, url, type Id } from '../../core'
import { companySyncAction } from '../store/resources'

interface SignedUp {
  company: { id: Id }
  proposal: unknown
}

export const useCompanySignupMutation = mutation({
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
  send: (fields: object, { api }) =>
    api.post('/self-serve-subscription/onboarding/individual-signup', convertObjectKeysToSnakeCase(fields)),
  refresh: 'all',
  waits: true,
})
