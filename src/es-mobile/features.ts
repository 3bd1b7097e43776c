import { contactForm } from '@/shared/common-mobile/contact-form/feature'
import { common } from '@/shared/common-mobile/feature'
import { preferences } from '@/shared/common-mobile/preferences/feature'
import { signIn } from '@/shared/common-mobile/sign-in/feature'
import { profile } from './dashboard/profile/feature'
import { developer } from './developer/feature'
import { gate } from './gate/feature'
import { landing } from './landing/feature'
import { member } from './member/feature'
import { screens } from './screens/feature'
import { login } from './sign-in/feature'
import { support } from './support/feature'

export const features = [
  common,
  landing,
  signIn,
  login,
  preferences,
  developer,
  gate,
  screens,
  member,
  contactForm,
  support,
  profile,
] as const
