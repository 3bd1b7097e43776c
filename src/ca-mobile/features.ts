import { onboardingForms } from '@/features/onboarding/feature'
import { common } from '@/shared/common-mobile/feature'
import { signIn } from '@/shared/common-mobile/sign-in/feature'
import { dashboard } from './dashboard/feature'
import { login } from './sign-in/feature'
import { preferences } from '@/shared/common-mobile/preferences/feature'
import { landing } from './landing/feature'
import { onboarding } from './onboarding/feature'
import { signUp } from './sign-up/feature'

export const features = [
  common,
  signIn,
  login,
  dashboard,
  landing,
  preferences,
  onboardingForms,
  signUp,
  onboarding,
] as const
