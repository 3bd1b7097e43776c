// A company joins on web pages: its administrator signs up, describes the company and signs its contracts.
import { signUp } from '../../common/signUp'
import {
  convertObjectKeysToSnakeCase,
  forCurrentUser,
  mutation,
  query,
  search,
  url,
  type Id,
} from '../../core'

interface Onboarding {
  /** Of the mail that invited the company. */
  token: string | null | undefined
  id?: Id
}

/** The token alone names an onboarding; an id is checked against it. */
export const useCompanyOnboardingQuery = query(({ token, id }: Onboarding) => ({
  key: ['useCompanyOnboardingQuery', { token }],
  get: id ? url`/company_onboardings/${id}?token=${token}` : url`/company_onboardings?token=${token}`,
}))

/** Those of the signed-in administrator. */
export const useCompanyOnboardingsQuery = forCurrentUser(
  query((userId: Id, asked?: { incompleteOnly?: boolean }) => {
    const params = { incomplete_only: asked?.incompleteOnly || undefined }
    return {
      key: ['useCompanyOnboardingsQuery', { userId }, params],
      get: search(url<unknown[]>`/users/${userId}/company_onboardings`, params),
      shape: ['unknown'],
      saved: false,
    }
  }),
)

interface Update {
  id: Id
  token: string
  payload: Record<string, unknown>
}

export const useUpdateCompanyOnboardingMutation = mutation({
  ifLost: 'again',
  send: ({ id, token, payload }: Update, { api }) =>
    api.patch(url`/company_onboardings/${id}`, { token, ...convertObjectKeysToSnakeCase<object>(payload) }),
  refresh: 'all',
  waits: true,
})

interface SelfServeSignup {
  email: string
  password: string
  companyName: string
  adminFirstName: string
  adminLastName: string
  lang: string
  estimatedEmployeesCount: number
  healthPlanBundlePrefix: string
  partnerParticipation: number
  childParticipation: number
  kivoPartnerCode?: string
}

/** Opens the administrator's account and signs them in. */
export const useSelfServeCompanyOnboardingSignupMutation = mutation({
  ifLost: 'settled',
  send: (fields: SelfServeSignup, tools) => signUp('/company_onboardings/self_serve/signup', fields, tools),
  refresh: 'all',
  waits: true,
})

interface LegalRepresentative {
  token: string
  legalRepresentativeEmail: string
  legalRepresentativeFirstName: string
  legalRepresentativeLastName: string
  legalRepresentativeLanguage: string
}

/** Whoever may sign for the company, when that isn't its administrator. */
export const useAddLegalRepresentativeMutation = mutation({
  ifLost: 'again',
  send: (representative: LegalRepresentative, { rawApi }) =>
    rawApi.post('/company_onboardings/legal_representative', convertObjectKeysToSnakeCase(representative)),
})

/** Fails when another company has this number. */
export const useCheckVATExistenceMutation = mutation({
  ifLost: 'again',
  send: ({ vat, companyOnboardingId }: { vat: string; companyOnboardingId: Id }, { rawApi }) =>
    rawApi.post('/companies/check_vat_does_not_exist', { vat, company_onboarding_id: companyOnboardingId }),
})
