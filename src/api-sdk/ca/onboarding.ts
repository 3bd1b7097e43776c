import { convertObjectKeysToSnakeCase, mutation, query, url, type Id } from '../core'
import { useGetCapabilitiesQuery } from './profile'

export const ONBOARDING_QUERY_KEY = 'ONBOARDING'
export const MEMBER_ONBOARDING_QUERY_KEY = 'MEMBER_ONBOARDING_QUERY'
export const PERSON_ONBOARDING_QUERY_KEY = 'PERSON_ONBOARDING'
export const PERSON_ONBOARDING_CHECK_EMAIL_QUERY_KEY = 'PERSON_ONBOARDING_CHECK_EMAIL'

export const OnboardingType = { MemberOnboarding: 'member_onboarding' } as const
export type OnboardingType = (typeof OnboardingType)[keyof typeof OnboardingType]

/** What an invitation's token stands for. */
export interface PersonOnboarding {
  id: Id
}

interface Answers {
  firstName?: string | null
  lastName?: string | null
  /** "yyyy-mm-dd" */
  birthdate?: string | null
  street?: string | null
  city?: string | null
  province?: string | null
  postalCode?: string | null
}

export interface MemberOnboarding extends Answers {
  personOnboardingId: Id
  invitationEmail?: string
}

/** One step's answer: what it leaves out stays as it is. */
export interface OnboardingUpdate extends Answers {
  /** The moment at which the terms were accepted. */
  viewedTermsAt?: string
}

interface Signup {
  token: string | null
  personOnboardingId: Id
  email: string
  prehashedPassword: string
}

export const useGetPersonOnboardingQuery = query((token: string | null) => ({
  key: [ONBOARDING_QUERY_KEY, PERSON_ONBOARDING_QUERY_KEY, { token }],
  // Asked even without a token: the refusal is what ends the wait.
  get: { ...url<PersonOnboarding>`/onboarding/person_onboarding?token=${token}`, ready: true },
  shape: { id: 'id' },
  saved: false,
}))

/** Succeeds when the address may be used for this invitation. */
export const useGetPersonOnboardingCheckEmailQuery = query((token: string | null, email: string) => ({
  key: [ONBOARDING_QUERY_KEY, PERSON_ONBOARDING_CHECK_EMAIL_QUERY_KEY, { email }],
  get: '/onboarding/person_onboarding/check_email',
  body: { token, email },
  ready: Boolean(email),
  own: { staleTime: Infinity },
}))

/** An invitation opens one account. To whom it has opened it already, a second try says so with status 409. */
export const useSignupPersonOnboardingMutation = mutation({
  ifLost: 'again',
  send: ({ data }: { data: Signup }, { api }) =>
    api.postAndSaveTokens('/onboarding/person_onboarding/signup', convertObjectKeysToSnakeCase(data)),
})

export const useGetMemberOnboardingLatestQuery = query(() => ({
  key: [ONBOARDING_QUERY_KEY, MEMBER_ONBOARDING_QUERY_KEY],
  get: url<MemberOnboarding>`/onboarding/${OnboardingType.MemberOnboarding}`,
  shape: {
    personOnboardingId: 'id',
    'invitationEmail?': 'string',
    'firstName?': 'string',
    'lastName?': 'string',
    'birthdate?': 'string',
    'street?': 'string',
    'city?': 'string',
    'province?': 'string',
    'postalCode?': 'string',
  },
  // A form is filled once: an old copy would be confirmed over what was saved on another phone.
  saved: false,
  own: { gcTime: 0 },
}))

export const useUpdateMemberOnboardingMutation = mutation({
  ifLost: 'again',
  send: ({ personOnboardingId, ...update }: OnboardingUpdate & { personOnboardingId: Id }, { api }) =>
    api.patch(
      url`/onboarding/${OnboardingType.MemberOnboarding}/${personOnboardingId}`,
      convertObjectKeysToSnakeCase(update),
    ),
  // The dashboard opens the onboarding for as long as the capabilities ask for it.
  refresh: (_update, { userId }) => [
    useGetMemberOnboardingLatestQuery.getKey(),
    useGetCapabilitiesQuery.getKey(userId),
  ],
  waits: true,
})
