import type { Feature, LoadScreen } from '@/shared/common-mobile/app/feature'
import type { ScannedCard } from './cardReading'

// Parameters reach neither tracking nor logs, and the navigation state is never saved.
interface Routes {
  EmployeeOnboardingSSNScan: undefined
  EmployeeOnboardingSSNScanResult: ScannedCard
  EmployeeOnboardingName: undefined
  EmployeeOnboardingSSN: undefined
  EmployeeOnboardingBirthday: undefined
  EmployeeOnboardingAddress: undefined
  EmployeeOnboardingKnownSSN: { ssn: string }
  EmployeeOnboardingKnownSSNPassword: { ssn: string }
}

const step = (load: LoadScreen) => ({ load, in: 'EmployeeOnboarding' })

/** Who the employee is: number, name, birth date and address. */
export const onboardingIdentity: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    EmployeeOnboardingSSNScan: step(() => import('./SSNScanScreen')),
    EmployeeOnboardingSSNScanResult: step(() => import('./SSNScanResultScreen')),
    EmployeeOnboardingName: step(() => import('./NameScreen')),
    EmployeeOnboardingSSN: step(() => import('./SSNScreen')),
    EmployeeOnboardingBirthday: step(() => import('./BirthdayScreen')),
    EmployeeOnboardingAddress: step(() => import('./AddressScreen')),
    EmployeeOnboardingKnownSSN: step(() => import('./KnownSSNScreen')),
    EmployeeOnboardingKnownSSNPassword: step(() => import('./KnownSSNPasswordScreen')),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
