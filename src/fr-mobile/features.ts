import { common } from '@/shared/common-mobile/feature'
import { identity } from './shared/identity/feature'
import { preferences } from '@/shared/common-mobile/preferences/feature'
import { signIn } from '@/shared/common-mobile/sign-in/feature'
import { gate } from './dashboard/gate/feature'
import { insuranceTab } from './dashboard/insurance-tab/feature'
import { profileTab } from './dashboard/profile-tab/feature'
import { developer } from './developer/feature'
import { landing } from './landing/feature'
import { login } from './sign-in/feature'
import { claims } from './dashboard/claims/feature'

// prettier-ignore
export const features = [
  common,
  identity,
  landing,
  { ...signIn, when: 'always' },
  login,
  preferences,
  gate,
  insuranceTab,
  profileTab,
  developer,
  claims,
] as const
