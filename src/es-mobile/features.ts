import { medicalChatVideo } from '@/shared/clinic/booking/video/feature'
import { clinicFeatures } from '@/shared/clinic/features'
import { contactForm } from '@/shared/common-mobile/contact-form/feature'
import { documentPicker } from '@/shared/common-mobile/papers/choosing/feature'
import { documentUploadScreens } from '@/shared/common-mobile/papers/choosing/pages/feature'
import { common } from '@/shared/common-mobile/feature'
import { documentPreview } from '@/shared/common-mobile/papers/looking/feature'
import { addingFamily } from '@/shared/common-mobile/family/adding/feature'
import { personalInfo } from '@/shared/common-mobile/personal-info/feature'
import { preferences } from '@/shared/common-mobile/preferences/feature'
import { playerControls } from '@/shared/health-content/controls/feature'
import { exercises, exerciseTexts } from '@/shared/health-content/exercises/feature'
import { signIn } from '@/shared/common-mobile/sign-in/feature'
import { coverage } from './dashboard/coverage/feature'
import { family } from './dashboard/profile/family/feature'
import { benefits } from './dashboard/benefits/feature'
import { cards } from './dashboard/cards/feature'
import { payments } from './dashboard/payments/feature'
import { profile } from './dashboard/profile/feature'
import { doctors } from './dashboard/doctors/feature'
import { doctorCalendar } from './dashboard/booking/calendar/feature'
import { booking } from './dashboard/booking/feature'
import { appointment } from './dashboard/health/appointment/feature'
import { clinicStack } from './dashboard/health/clinic/feature'
import { healthTab } from './dashboard/health/feature'
import { mind } from './dashboard/health/mind/feature'
import { teleconsultation } from './dashboard/health/teleconsultation/feature'
import { claims } from './dashboard/claims/feature'
import { requests } from './dashboard/payments/requests/feature'
import { authorisations } from './dashboard/authorisations/feature'
import { developer } from './developer/feature'
import { gate } from './gate/feature'
import { landing } from './landing/feature'
import { member } from './member/feature'
import { screens } from './screens/feature'
import { mindLibrary } from './screens/mind-library/feature'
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
  documentPreview,
  addingFamily,
  personalInfo,
  coverage,
  family,
  doctors,
  doctorCalendar,
  booking,
  healthTab,
  appointment,
  teleconsultation,
  clinicStack,
  ...clinicFeatures,
  medicalChatVideo,
  documentPicker,
  documentUploadScreens,
  claims,
  requests,
  authorisations,
  payments,
  benefits,
  cards,
  playerControls,
  // Visitors play them too, from the page about psychology.
  { ...exercises, when: 'always' },
  exerciseTexts,
  mindLibrary,
  mind,
] as const
