import type { Feature, LoadScreen } from '@/shared/common-mobile/app/feature'

interface Routes {
  EmployeeOnboardingTerms: undefined
  EmployeeOnboardingReimbursement: undefined
  EmployeeOnboardingBillingIban: undefined
  EmployeeOnboardingSignSepa: undefined
  EmployeeOnboardingWaitingHellosign: undefined
  EmployeeOnboardingNotificationPermission: undefined
  EmployeeOnboardingFinished: undefined
}

const step = (load: LoadScreen) => ({ load, in: 'EmployeeOnboarding' })

/** The terms, the account and the policy, up to the last screen. */
export const onboardingPolicy: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    EmployeeOnboardingTerms: step(() => import('./TermsScreen')),
    EmployeeOnboardingReimbursement: step(() => import('./ReimbursementScreen')),
    EmployeeOnboardingBillingIban: step(() => import('./unpaid-leave/BillingIbanScreen')),
    EmployeeOnboardingSignSepa: step(() => import('../../leaving/unpaid-leave/SignSepaScreen')),
    EmployeeOnboardingWaitingHellosign: step(() => import('./unpaid-leave/WaitingHellosignScreen')),
    EmployeeOnboardingNotificationPermission: step(() => import('./PermissionScreen')),
    EmployeeOnboardingFinished: step(() => import('./FinishedScreen')),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
