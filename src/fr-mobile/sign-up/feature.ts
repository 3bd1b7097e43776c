import { onboardingForms } from '@/features/onboarding/feature'
import type { Feature, LoadScreen } from '@/shared/common-mobile/app/feature'
import { invitationLinks } from './links'

interface Invitation {
  /** Whoever has it can sign up in the invited person's place. Null when the link came without one. */
  token: string | null
}
type WithEmail = Invitation & { email: string }
type WithName = Invitation & { firstName: string; lastName: string }
/** `exempt` tells an invitation to an exemption from one to the company's contract. */
type KnownEmail = WithEmail & { exempt: boolean }

interface Routes {
  BeneficiaryEmail: Invitation
  BeneficiaryPassword: WithEmail
  EmployeeSignupEmail: Invitation
  EmployeeSignupPassword: WithEmail
  EmployeeExemptionWelcome: Invitation
  EmployeeExemptionName: Invitation
  EmployeeExemptionEmail: WithName
  EmployeeExemptionPassword: WithName & WithEmail
  EmployeeKnownEmail: KnownEmail
  EmployeeKnownEmailPassword: KnownEmail
  EmployeeInviteExpired: Invitation
  EmployeeInviteKnownAccount: undefined
  EmployeeInviteCancelled: undefined
  EmployeeInviteLoggedIn: { token: string; isFromRelative?: boolean }
  /** The minimal version has no title of its own. */
  LanguageChoice: { minimalVersion?: boolean } | undefined
}

/** The forms' texts come with the first form, so the sign-in doesn't load them. */
const form = (load: LoadScreen) => ({ load, textsOf: [onboardingForms] })

/** An invitation by e-mail becomes an account. From there the gate leads on, by what the account calls for. */
export const signUp: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  when: 'signedOut',
  routes: {
    BeneficiaryEmail: form(() => import('./beneficiary/BeneficiaryEmailScreen')),
    BeneficiaryPassword: form(() => import('./beneficiary/BeneficiaryPasswordScreen')),
    EmployeeSignupEmail: form(() => import('./employee/EmployeeSignupEmailScreen')),
    EmployeeSignupPassword: form(() => import('./employee/EmployeeSignupPasswordScreen')),
    EmployeeExemptionWelcome: () => import('./exemption/EmployeeExemptionWelcomeScreen'),
    EmployeeExemptionName: form(() => import('./exemption/EmployeeExemptionNameScreen')),
    EmployeeExemptionEmail: form(() => import('./exemption/EmployeeExemptionEmailScreen')),
    EmployeeExemptionPassword: form(() => import('./exemption/EmployeeExemptionPasswordScreen')),
    EmployeeKnownEmail: () => import('./known-email/EmployeeKnownEmailScreen'),
    EmployeeKnownEmailPassword: form(() => import('./known-email/EmployeeKnownEmailPasswordScreen')),
    EmployeeInviteExpired: () => import('./invitation/SignupEmployeeInviteExpiredScreen'),
    EmployeeInviteKnownAccount: () => import('./invitation/SignupEmployeeKnownAccountScreen'),
    EmployeeInviteCancelled: () => import('./invitation/SignupEmployeeInviteCancelledScreen'),
    EmployeeInviteLoggedIn: {
      load: () => import('./invitation/SignupEmployeeLoggedInScreen'),
      when: 'signedIn',
      getId: ({ token }) => token,
    },
    LanguageChoice: { load: () => import('./language/LanguageChoiceScreen'), as: 'sheet', when: 'always' },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
  links: invitationLinks,
}
