// A new company's administrator signs up and chooses its products on web pages.
import { mutation, query, url, type Id } from '../../core'
import { signUp } from '../../common/signUp'
import type { SignUp } from './signUp'

/** The products that the onboarding offers. */
export const useProductsQuery = query((companyOnboardingId: Id) => ({
  key: ['useProductsQuery', { companyOnboardingId }],
  get: url`/company_onboardings/${companyOnboardingId}/products`,
}))

export const useCompanyOnboardingSignUpMutation = mutation({
  ifLost: 'settled',
  send: (fields: SignUp, tools) => signUp('/company_onboardings/admins', fields, tools),
})

export const useUpdateAdminEmailLangMutation = mutation({
  ifLost: 'again',
  send: ({ lang }: { lang: string }, { rawApi }) =>
    rawApi.post('/company_onboardings/update_email_lang', { lang }),
})
