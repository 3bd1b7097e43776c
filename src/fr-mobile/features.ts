import { programFeatures } from '@/features/programs/features'
import { spaces } from '@/features/spaces/feature'
import { walkFeatures } from '@/features/walk/features'
import { healthConsent } from '@/shared/clinic/consent/feature'
import { chatFeatures } from '@/shared/clinic/chat/features'
import { clinicFeatures } from '@/shared/clinic/features'
import { appIconChoice } from '@/shared/common-mobile/app-icon/feature'
import { appLock } from '@/shared/common-mobile/app-lock/feature'
import { cameraPermission } from '@/shared/common-mobile/camera-permission/feature'
import { contactForm } from '@/shared/common-mobile/contact-form/feature'
import { documentPicker } from '@/shared/common-mobile/papers/choosing/feature'
import { documentPreview } from '@/shared/common-mobile/papers/looking/feature'
import { common } from '@/shared/common-mobile/feature'
import { impersonation } from '@/shared/common-mobile/impersonation/feature'
import { personalInfo } from '@/shared/common-mobile/personal-info/feature'
import { privacy } from '@/shared/common-mobile/privacy/feature'
import { preferences } from './developer/preferences/feature'
import { playerControls } from '@/shared/health-content/controls/feature'
import { exercises, exerciseTexts } from '@/shared/health-content/exercises/feature'
import { signIn } from '@/shared/common-mobile/sign-in/feature'
import { healthPayment } from './dashboard/billing/card-payment/feature'
import { bank } from './dashboard/billing/bank/feature'
import { directBilling } from './dashboard/billing/direct-billing/feature'
import { overpayment } from './dashboard/billing/overpayment/feature'
import { repaymentResult } from '@/shared/common-mobile/payments/feature'
import { signing } from './signing/feature'
import { addBeneficiary } from './dashboard/family/adding/feature'
import { cards } from './dashboard/cards/feature'
import { careFinder } from './dashboard/care-finder/feature'
import { doctorDetails } from './dashboard/care-finder/details/feature'
import { careEstimate } from './dashboard/care-finder/estimate/feature'
import { doctorSearch } from './dashboard/care-finder/search/feature'
import { levelOfReimbursement } from './dashboard/care-finder/reimbursement/feature'
import { careMap } from './dashboard/care-finder/map/feature'
import { attestation } from './dashboard/papers/attestation/feature'
import { careVisit } from './dashboard/claims/care-visit/feature'
import { claimDetail } from './dashboard/claims/detail/feature'
import { claims } from './dashboard/claims/feature'
import { coverage } from './dashboard/coverage/feature'
import { glassesRenewal } from './dashboard/coverage/glasses/feature'
import { guarantee } from './dashboard/coverage/guarantee/feature'
import { coverageHelpPages } from './policy/help-pages/feature'
import { outOfPocket } from './dashboard/claims/out-of-pocket/feature'
import { prevoyanceCoverage } from './dashboard/coverage/prevoyance/feature'
import { remainingUsage } from './dashboard/coverage/usage/feature'
import { customUpload } from './dashboard/papers/pages/feature'
import { documentDetails } from './dashboard/claims/document-details/feature'
import { documents } from './dashboard/papers/sent/feature'
import { documentGroups } from './dashboard/papers/sent/groups/feature'
import { documentPreviews } from './dashboard/papers/preview/feature'
import { documentUpload } from './dashboard/papers/send/feature'
import { gate } from './gate/feature'
import { medicalConversation } from './dashboard/health/conversation/feature'
import { medicalConversations } from './dashboard/health/conversations/feature'
import { healthSpaces } from './dashboard/health/spaces/feature'
import { healthTab } from './dashboard/health/tab/feature'
import { clinicStack } from './dashboard/health/clinic/feature'
import { clinicPresentation } from './dashboard/health/presentation/feature'
import { articles } from './dashboard/health/articles/feature'
import { careButtons } from './dashboard/health/care-buttons/feature'
import { forYou } from './dashboard/health/for-you/feature'
import { notificationsList } from './dashboard/health/notifications/feature'
import { reminders } from './dashboard/health/reminders/feature'
import { hospitalDay } from './dashboard/health/hospital-day/feature'
import { screening } from './dashboard/health/screening/feature'
import { eyeTest } from './dashboard/health/eye-test/feature'
import { walkLinks } from './dashboard/health/walk/feature'
import { welcome } from './dashboard/health/welcome/feature'
import { videos } from './dashboard/health/videos/feature'
import { telemedicine } from './dashboard/health/telemedicine/feature'
import { triage } from './dashboard/health/triage/feature'
import { homeScreenShortcuts } from './links/quick-actions/feature'
import { help } from './dashboard/help/feature'
import { hospital } from './dashboard/claims/hospital/feature'
import { insuranceTab } from './dashboard/insurance-tab/feature'
import { medicines } from './dashboard/coverage/medicines/feature'
import { missingPapers } from './dashboard/papers/missing/feature'
import { postCare } from './dashboard/papers/post-care/feature'
import { prevoyance } from './dashboard/prevoyance/feature'
import { family } from './dashboard/family/feature'
import { familyPrivacy } from './dashboard/profile/privacy/feature'
import { referral } from './dashboard/profile/referral/feature'
import { profileTab } from './dashboard/profile/feature'
import { quotes } from './dashboard/quotes/feature'
import { secondInsurer } from './dashboard/claims/second-insurer/feature'
import { teletransmission } from './dashboard/claims/teletransmission/feature'
import { developer } from './developer/feature'
import { landing } from './landing/feature'
import { notifications } from './notifications/feature'
import { errorScreen } from './dashboard/claims/error-screen/feature'
import { feedback } from './dashboard/help/feedback/feature'
import { iban } from './dashboard/papers/post-care/iban/feature'
import { identity } from './identity/feature'
import { period } from './dashboard/claims/period/feature'
import { login } from './sign-in/feature'
import { supportChat } from './dashboard/help/support-chat/feature'
import { uploads } from './dashboard/papers/uploads/feature'
import { price } from './dashboard/price/feature'
import { priceBreakdown } from './dashboard/price/breakdown/feature'
import { costSimulator } from './dashboard/price/simulator/feature'
import { options } from './dashboard/options/feature'
import { unpaidLeave } from './dashboard/leaving/unpaid-leave/feature'
import { termination } from './dashboard/leaving/termination/feature'
import { portability } from './dashboard/leaving/portability/feature'
import { payments } from './dashboard/billing/payments/feature'
import { billingRecovery } from './dashboard/billing/recovery/feature'
import { serviceButtons } from './dashboard/service-buttons/feature'
import { survey } from './dashboard/help/survey/feature'
import { shopCheckout } from './dashboard/shop/checkout/feature'
import { shop } from './dashboard/shop/feature'
import { glasses } from './dashboard/shop/glasses/feature'
import { glassesCatalogue } from './dashboard/shop/glasses/catalogue/feature'
import { favoriteGlasses } from './dashboard/shop/glasses/favorites/feature'
import { glassesProduct } from './dashboard/shop/glasses/product/feature'
import { tryOn } from './dashboard/shop/glasses/try-on/feature'
import { glassesEligibility } from './dashboard/shop/glasses/eligibility/feature'
import { glassesPrompts } from './dashboard/shop/glasses/prompts/feature'
import { sizeGuide } from './dashboard/shop/glasses/size-guide/feature'
import { opticalNetwork } from './dashboard/shop/glasses/optical-network/feature'
import { kidsGlasses } from './dashboard/shop/glasses/kids/feature'
import { glassesCheckout } from './dashboard/shop/glasses/checkout/feature'
import { glassesOrders } from './dashboard/shop/glasses/orders/feature'
import { glassesReturns } from './dashboard/shop/glasses/returns/feature'
import { glassesHelp } from './dashboard/shop/glasses/help/feature'
import { glassesGuides } from './dashboard/shop/glasses/guides/feature'
import { contactLenses } from './dashboard/shop/lenses/feature'
import { lensCheckout } from './dashboard/shop/lenses/checkout/feature'
import { lensOrders } from './dashboard/shop/lenses/orders/feature'
import { lensProduct } from './dashboard/shop/lenses/product/feature'
import { lensScanner } from './dashboard/shop/lenses/scanner/feature'
import { optics } from './dashboard/shop/optics/feature'
import { shopHelp } from './dashboard/shop/help/feature'
import { shopOrders } from './dashboard/shop/orders/feature'
import { shopProducts } from './dashboard/shop/products/feature'
import { shopProductPage } from './dashboard/shop/products/page/feature'
import { eyewearHelp } from './dashboard/help-center/eyewear/feature'
import { helpCenter } from './dashboard/help-center/feature'
import { helpSearch } from './dashboard/help-center/search/feature'
import { contact } from './dashboard/help/contact/feature'
import { helpAssistant } from './dashboard/help/assistant/feature'
import { signUp } from './sign-up/feature'
import { employeeOnboarding } from './dashboard/onboarding/feature'
import { onboardingIdentity } from './dashboard/onboarding/identity/feature'
import { onboardingPolicy } from './dashboard/onboarding/policy/feature'
import { previousCover } from './dashboard/onboarding/previous-cover/feature'
import { exemption } from './dashboard/exemption/feature'
import { accountStates } from './gate/account-states/feature'
import { administrator } from './gate/administrator/feature'

export const features = [
  common,
  identity,
  feedback,
  landing,
  { ...signIn, when: 'always' },
  login,
  preferences,
  documentPicker,
  cameraPermission,
  documentPreview,
  gate,
  insuranceTab,
  healthTab,
  medicalConversation,
  medicalConversations,
  documents,
  documentPreviews,
  documentUpload,
  teletransmission,
  help,
  medicines,
  careFinder,
  careMap,
  levelOfReimbursement,
  doctorDetails,
  doctorSearch,
  careEstimate,
  profileTab,
  signing,
  cards,
  bank,
  directBilling,
  overpayment,
  repaymentResult,
  familyPrivacy,
  privacy,
  referral,
  family,
  personalInfo,
  appLock,
  appIconChoice,
  developer,
  impersonation,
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
  triage,
  telemedicine,
  clinicPresentation,
  homeScreenShortcuts,
  clinicStack,
  ...clinicFeatures,
  ...chatFeatures,
  healthConsent,
  healthPayment,
  addBeneficiary,
  price,
  priceBreakdown,
  costSimulator,
  options,
  unpaidLeave,
  termination,
  portability,
  payments,
  billingRecovery,
  helpCenter,
  helpSearch,
  contact,
  helpAssistant,
  signUp,
  employeeOnboarding,
  onboardingIdentity,
  onboardingPolicy,
  previousCover,
  exemption,
  accountStates,
  administrator,
  playerControls,
  exercises,
  exerciseTexts,
  ...programFeatures,
  spaces,
  healthSpaces,
  forYou,
  notificationsList,
  reminders,
  articles,
  videos,
  careButtons,
  screening,
  hospitalDay,
  welcome,
  ...walkFeatures,
  walkLinks,
  eyeTest,
  serviceButtons,
  survey,
  shopHelp,
  shop,
  shopOrders,
  shopProducts,
  shopProductPage,
  shopCheckout,
  glasses,
  glassesCatalogue,
  favoriteGlasses,
  glassesProduct,
  tryOn,
  glassesEligibility,
  glassesPrompts,
  sizeGuide,
  opticalNetwork,
  kidsGlasses,
  glassesCheckout,
  glassesOrders,
  glassesReturns,
  glassesHelp,
  eyewearHelp,
  glassesGuides,
  contactLenses,
  lensProduct,
  lensCheckout,
  lensOrders,
  lensScanner,
  optics,
] as const
