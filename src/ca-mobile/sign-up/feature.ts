import type { PersonOnboarding } from '@/api-sdk/ca/onboarding'
import type { Feature } from '@/shared/common-mobile/app/feature'

interface Invitation {
  /** Whoever has it can sign up in the employee's place. Null when the link came without one. */
  token: string | null
}

interface Routes {
  EmployeeSignup: undefined
  EmployeeSignupEmail: Invitation
  EmployeeSignupPassword: Invitation & { email: string; personOnboarding: PersonOnboarding }
  EmployeeInviteLoggedIn: Invitation
}

/** A second invitation gets steps of its own, with nothing typed in them. */
const getId = ({ token }: Invitation) => token ?? ''
const step = { in: 'EmployeeSignup', getId }

export const signUp: Feature<Routes, keyof typeof import('./texts/en.json')> = {
  when: 'signedOut',
  routes: {
    EmployeeSignup: () => import('./EmployeeSignupNavigator'),
    EmployeeSignupEmail: { ...step, load: () => import('./EmailScreen') },
    EmployeeSignupPassword: { ...step, load: () => import('./PasswordScreen') },
    EmployeeInviteLoggedIn: { load: () => import('./LoggedInScreen'), when: 'signedIn', getId },
  },
  links: [
    {
      name: 'employeeOnboarding',
      path: '/ca/employee-onboarding',
      open: ({ navigate, query, loggedIn }) =>
        navigate(loggedIn ? 'EmployeeInviteLoggedIn' : 'EmployeeSignupEmail', { token: query.get('token') }),
    },
  ],
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
