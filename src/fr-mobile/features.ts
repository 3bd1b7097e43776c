import { contactForm } from '@/shared/common-mobile/contact-form/feature'
import { documentPicker } from '@/shared/common-mobile/document-picker/feature'
import { documentPreview } from '@/shared/common-mobile/document-preview/feature'
import { common } from '@/shared/common-mobile/feature'
import { preferences } from '@/shared/common-mobile/preferences/feature'
import { signIn } from '@/shared/common-mobile/sign-in/feature'
import { careFinder } from './care-finder/feature'
import { attestation } from './dashboard/attestation/feature'
import { careVisit } from './dashboard/care-visit/feature'
import { claimDetail } from './dashboard/claim-detail/feature'
import { claims } from './dashboard/claims/feature'
import { coverage } from './dashboard/coverage/feature'
import { glassesRenewal } from './dashboard/coverage/glasses/feature'
import { guarantee } from './dashboard/coverage/guarantee/feature'
import { coverageHelpPages } from './dashboard/coverage/help-pages/feature'
import { outOfPocket } from './dashboard/coverage/out-of-pocket/feature'
import { prevoyanceCoverage } from './dashboard/coverage/prevoyance/feature'
import { remainingUsage } from './dashboard/coverage/usage/feature'
import { customUpload } from './dashboard/custom-upload/feature'
import { documentDetails } from './dashboard/documents/details/feature'
import { documents } from './dashboard/documents/feature'
import { documentGroups } from './dashboard/documents/groups/feature'
import { documentPreviews } from './dashboard/documents/preview/feature'
import { documentUpload } from './dashboard/documents/upload/feature'
import { gate } from './dashboard/gate/feature'
import { help } from './dashboard/help/feature'
import { hospital } from './dashboard/hospital/feature'
import { insuranceTab } from './dashboard/insurance-tab/feature'
import { medicines } from './dashboard/medicines/feature'
import { missingPapers } from './dashboard/missing-papers/feature'
import { postCare } from './dashboard/post-care/feature'
import { prevoyance } from './dashboard/prevoyance/feature'
import { profileTab } from './dashboard/profile-tab/feature'
import { quotes } from './dashboard/quotes/feature'
import { secondInsurer } from './dashboard/second-insurer/feature'
import { teletransmission } from './dashboard/teletransmission/feature'
import { developer } from './developer/feature'
import { landing } from './landing/feature'
import { notifications } from './notifications/feature'
import { errorScreen } from './shared/error-screen/feature'
import { feedback } from './shared/feedback/feature'
import { iban } from './shared/iban/feature'
import { identity } from './shared/identity/feature'
import { period } from './shared/period/feature'
import { login } from './sign-in/feature'
import { supportChat } from './support-chat/feature'
import { uploads } from './uploads/feature'

export const features = [
  common,
  identity,
  feedback,
  landing,
  { ...signIn, when: 'always' },
  login,
  preferences,
  documentPicker,
  documentPreview,
  gate,
  insuranceTab,
  documents,
  documentPreviews,
  documentUpload,
  teletransmission,
  help,
  medicines,
  careFinder,
  profileTab,
  developer,
  claims,
  coverage,
  guarantee,
  coverageHelpPages,
  remainingUsage,
  outOfPocket,
  glassesRenewal,
  prevoyanceCoverage,
  claimDetail,
  quotes,
  customUpload,
  postCare,
  iban,
  missingPapers,
  documentGroups,
  documentDetails,
  careVisit,
  attestation,
  secondInsurer,
  hospital,
  prevoyance,
  errorScreen,
  period,
  uploads,
  notifications,
  contactForm,
  supportChat,
] as const
