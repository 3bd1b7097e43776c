/*
 * Collects the app's features in one list, from shared modules and from this app's own folders. A
 * feature is a plain description of routes, texts and links, and those of the gate and the landing
 * reach their screens and texts through dynamic imports, so listing them here doesn't load those.
 * The links test flattens the `links` of this list and follows them, so a link whose feature is
 * left out is unknown to it.
 */
import { medicalChatVideo } from '@/shared/clinic/booking/video/feature'
import { chatFeatures } from '@/shared/clinic/chat/features'
import { clinicFeatures } from '@/shared/clinic/features'
import { contactForm } from '@/shared/common-mobile/contact-form/feature'
import { documentPicker } from '@/shared/common-mobile/papers/choosing/feature'
import { documentPreview } from '@/shared/common-mobile/papers/looking/feature'
import { addingFamily } from '@/shared/common-mobile/family/adding/feature'
import { documentUploadScreens } from '@/shared/common-mobile/papers/choosing/pages/feature'
import { common } from '@/shared/common-mobile/feature'
import { impersonation } from '@/shared/common-mobile/impersonation/feature'
import { repaymentResult } from '@/shared/common-mobile/payments/feature'
import { preferences } from '@/shared/common-mobile/preferences/feature'
import { privacy } from '@/shared/common-mobile/privacy/feature'
import { personalInfo } from '@/shared/common-mobile/personal-info/feature'
import { appLock } from '@/shared/common-mobile/app-lock/feature'
import { playerControls } from '@/shared/health-content/controls/feature'
import { exerciseTexts } from '@/shared/health-content/exercises/feature'
import { signIn } from '@/shared/common-mobile/sign-in/feature'
import { cares } from './dashboard/cares/feature'
import { repayment } from './dashboard/cares/repayment/feature'
import { coverage } from './dashboard/coverage/feature'
import { limits } from './dashboard/coverage/limits/feature'
import { documents } from './dashboard/documents/feature'
import { claims } from './dashboard/claims/feature'
import { documentSlots } from './dashboard/documents/upload/feature'
import { consultationChecks } from './dashboard/health/booking/feature'
import { clinicStack } from './dashboard/health/clinic/feature'
import { consentNotices } from './dashboard/health/consent/feature'
import { exerciseLibrary } from './dashboard/health/exercises/feature'
import { interestsSurvey } from './dashboard/health/survey/feature'
import { healthTab } from './dashboard/health/tab/feature'
import { triage } from './dashboard/health/triage/feature'
import { family } from './dashboard/family/feature'
import { familyNotices } from './dashboard/family/notices/feature'
import { home } from './dashboard/home/feature'
import { blockedRequests } from './dashboard/claims/blocked/feature'
import { hospital } from './dashboard/hospital/feature'
import { preCare } from './dashboard/pre-care/feature'
import { profileTab } from './dashboard/profile/feature'
import { developer } from './developer/feature'
import { detailFormats } from './formats/details/feature'
import { formats } from './formats/feature'
import { gate } from './gate/feature'
import { landing } from './landing/feature'
import { healthServices } from './services/feature'
import { login } from './sign-in/feature'
import { support } from './support/feature'

/**
 * Importing a feature isn't enough: it has to stand in this list too. `as const` keeps the list a
 * readonly tuple with a type for each entry, so that route names and text keys can still be told
 * apart by type; a plain array would merge them into one union. The clinic and the chat bring
 * lists of their own and are therefore spread, as a nested list would not be a feature. A new
 * entry must not repeat a link path that another one has, or the links test fails.
 */
export const features = [
  common,
  landing,
  signIn,
  login,
  preferences,
  developer,
  impersonation,
  gate,
  contactForm,
  support,
  documentPicker,
  documentPreview,
  formats,
  detailFormats,
  home,
  documentUploadScreens,
  documentSlots,
  claims,
  blockedRequests,
  preCare,
  hospital,
  cares,
  repayment,
  repaymentResult,
  coverage,
  limits,
  documents,
  profileTab,
  appLock,
  personalInfo,
  privacy,
  healthServices,
  consultationChecks,
  clinicStack,
  consentNotices,
  interestsSurvey,
  healthTab,
  triage,
  ...clinicFeatures,
  ...chatFeatures,
  medicalChatVideo,
  addingFamily,
  family,
  familyNotices,
  playerControls,
  exerciseTexts,
  exerciseLibrary,
] as const
