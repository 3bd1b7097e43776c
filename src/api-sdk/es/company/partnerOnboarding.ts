// An insured member's partner signs up on web pages, from the invitation that their mail holds.
import { convertObjectKeysToSnakeCase, mutation, query, url } from '../../core'
import { signUp } from '../../common/signUp'
import type { SignUp } from './signUp'

export const usePartnerOnboardingQuery = query((token: string | null) => ({
  key: ['partnerOnboarding', { token }],
  get: url`/partner_onboardings?token=${token}`,
}))

export const usePartnerOnboardingSignUpMutation = mutation({
  ifLost: 'settled',
  send: (fields: SignUp, tools) => signUp('/partner_onboardings', fields, tools),
})

export const useAddPartnerPhoneNumberMutation = mutation({
  ifLost: 'again',
  send: (fields: object, { api }) =>
    api.post('/partner_onboardings/phone', convertObjectKeysToSnakeCase(fields)),
})
