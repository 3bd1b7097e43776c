import { common } from '@/shared/common-mobile/feature'
import { documentPicker } from '@/shared/common-mobile/document-picker/feature'
import { identity } from './shared/identity/feature'
import { feedback } from './shared/feedback/feature'
import { preferences } from '@/shared/common-mobile/preferences/feature'
import { signIn } from '@/shared/common-mobile/sign-in/feature'
import { documents } from './dashboard/documents/feature'
import { teletransmission } from './dashboard/teletransmission/feature'
import { gate } from './dashboard/gate/feature'
import { insuranceTab } from './dashboard/insurance-tab/feature'
import { profileTab } from './dashboard/profile-tab/feature'
import { developer } from './developer/feature'
import { landing } from './landing/feature'
import { login } from './sign-in/feature'
import { uploads } from './uploads/feature'
import { claims } from './dashboard/claims/feature'

// prettier-ignore
export const features = [
  common,
  identity,
  feedback,
  landing,
  { ...signIn, when: 'always' },
  login,
  preferences,
  documentPicker,
  gate,
  insuranceTab,
  documents,
  teletransmission,
  profileTab,
  developer,
  claims,
  uploads,
] as const
