import { OnboardingIntroduction } from '@/features/onboarding/OnboardingIntroduction'
import type { CaScreen } from '../typed'
import { stepAfter } from './steps'

export default function EmployeeOnboardingIntroduction(props: CaScreen<'EmployeeOnboardingIntroduction'>) {
  return (
    <OnboardingIntroduction
      stages={['insuranceSetup']}
      onSubmit={() => props.navigation.navigate(stepAfter(props.route.name))}
    />
  )
}
