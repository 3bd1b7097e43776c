import type { Feature, LoadScreen } from '@/shared/common-mobile/app/feature'
import type { Step } from './steps'

type Routes = Record<'EmployeeOnboarding' | Step, undefined>

const step = (load: LoadScreen) => ({ load, in: 'EmployeeOnboarding' })

export const onboarding: Feature<Routes> = {
  routes: {
    // A swipe on the first step belongs to the stack outside, and would uncover the dashboard.
    EmployeeOnboarding: {
      load: () => import('./EmployeeOnboardingNavigator'),
      options: { gestureEnabled: false },
    },
    EmployeeOnboardingIntroduction: step(() => import('./IntroductionScreen')),
    EmployeeOnboardingName: step(() => import('./NameScreen')),
    EmployeeOnboardingBirthdate: step(() => import('./BirthdateScreen')),
    EmployeeOnboardingAddress: step(() => import('./AddressScreen')),
    EmployeeOnboardingTerms: step(() => import('./TermsScreen')),
  },
}
