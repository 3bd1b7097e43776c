import { samples as walk } from '@/features/walk/samples'
import { samples as bank } from '@/fr-mobile/dashboard/billing/bank/samples'
import { samples as directBilling } from '@/fr-mobile/dashboard/billing/direct-billing/samples'
import { samples as overpayment } from '@/fr-mobile/dashboard/billing/overpayment/samples'
import { samples as doctorDetails } from '@/fr-mobile/dashboard/care-finder/details/samples'
import { samples as careEstimate } from '@/fr-mobile/dashboard/care-finder/estimate/samples'
import { samples as cards } from '@/fr-mobile/dashboard/cards/samples'
import { samples as careVisit } from '@/fr-mobile/dashboard/claims/care-visit/samples'
import { samples as claimDetail } from '@/fr-mobile/dashboard/claims/detail/samples'
import { samples as documentDetails } from '@/fr-mobile/dashboard/claims/document-details/samples'
import { samples as outOfPocket } from '@/fr-mobile/dashboard/claims/out-of-pocket/samples'
import { samples as secondInsurer } from '@/fr-mobile/dashboard/claims/second-insurer/samples'
import { samples as teletransmission } from '@/fr-mobile/dashboard/claims/teletransmission/samples'
import { samples as guarantee } from '@/fr-mobile/dashboard/coverage/guarantee/samples'
import { samples as prevoyanceCoverage } from '@/fr-mobile/dashboard/coverage/prevoyance/samples'
import { samples as coverage } from '@/fr-mobile/dashboard/coverage/samples'
import { samples as remainingUsage } from '@/fr-mobile/dashboard/coverage/usage/samples'
import { samples as family } from '@/fr-mobile/dashboard/family/samples'
import { samples as referral } from '@/fr-mobile/dashboard/profile/referral/samples'
import { samples as addBeneficiary } from '@/fr-mobile/dashboard/family/adding/samples'
import { samples as feedback } from '@/fr-mobile/dashboard/help/feedback/samples'
import { samples as help } from '@/fr-mobile/dashboard/help/samples'
import { samples as attestation } from '@/fr-mobile/dashboard/papers/attestation/samples'
import { samples as missingPapers } from '@/fr-mobile/dashboard/papers/missing/samples'
import { samples as postCare } from '@/fr-mobile/dashboard/papers/post-care/samples'
import { samples as documentPreviews } from '@/fr-mobile/dashboard/papers/preview/samples'
import { samples as documentUpload } from '@/fr-mobile/dashboard/papers/send/samples'
import { samples as documentGroups } from '@/fr-mobile/dashboard/papers/sent/groups/samples'
import { samples as medicalConversation } from '@/fr-mobile/dashboard/health/conversation/samples'
import { samples as triage } from '@/fr-mobile/dashboard/health/triage/samples'
import { samples as prevoyance } from '@/fr-mobile/dashboard/prevoyance/samples'
import { samples as quotes } from '@/fr-mobile/dashboard/quotes/samples'
import { samples as notifications } from '@/fr-mobile/notifications/samples'
import { samples as login } from '@/fr-mobile/sign-in/samples'
import { samples as chatAttachments } from '@/shared/clinic/attachments/samples'
import { samples as upcomingSessions } from '@/shared/clinic/booking/sessions/samples'
import { samples as videoSession } from '@/shared/clinic/booking/video/samples'
import { samples as conversationRating } from '@/shared/clinic/rating/samples'
import { samples as bookingSlots } from '@/shared/clinic/booking/slots/samples'
import { samples as bookingTherapists } from '@/shared/clinic/booking/therapists/samples'
import { samples as bookingSummary } from '@/shared/clinic/booking/summary/samples'
import { samples as medicalTeam } from '@/shared/clinic/team/samples'
import { samples as healthConsent } from '@/shared/clinic/consent/samples'
import { samples as appIcon } from '@/shared/common-mobile/app-icon/samples'
import { samples as appLock } from '@/shared/common-mobile/app-lock/samples'
import { samples as documentPreview } from '@/shared/common-mobile/papers/looking/samples'
import { samples as assistant } from '@/shared/clinic/assistant/samples'
import { samples as price } from '@/fr-mobile/dashboard/price/samples'
import { samples as priceBreakdown } from '@/fr-mobile/dashboard/price/breakdown/samples'
import { samples as costSimulator } from '@/fr-mobile/dashboard/price/simulator/samples'
import { samples as options } from '@/fr-mobile/dashboard/options/samples'
import { samples as unpaidLeave } from '@/fr-mobile/dashboard/leaving/unpaid-leave/samples'
import { samples as termination } from '@/fr-mobile/dashboard/leaving/termination/samples'
import { samples as portability } from '@/fr-mobile/dashboard/leaving/portability/samples'
import { samples as payments } from '@/fr-mobile/dashboard/billing/payments/samples'
import { samples as billingRecovery } from '@/fr-mobile/dashboard/billing/recovery/samples'
import { samples as helpCenter } from '@/fr-mobile/dashboard/help-center/samples'
import { samples as helpSearch } from '@/fr-mobile/dashboard/help-center/search/samples'
import { samples as contact } from '@/fr-mobile/dashboard/help/contact/samples'
import { samples as helpAssistant } from '@/fr-mobile/dashboard/help/assistant/samples'
import { samples as signUp } from '@/fr-mobile/sign-up/samples'
import { samples as employeeOnboarding } from '@/fr-mobile/dashboard/onboarding/samples'
import { samples as onboardingIdentity } from '@/fr-mobile/dashboard/onboarding/identity/samples'
import { samples as onboardingPolicy } from '@/fr-mobile/dashboard/onboarding/policy/samples'
import { samples as previousCover } from '@/fr-mobile/dashboard/onboarding/previous-cover/samples'
import { samples as exemption } from '@/fr-mobile/dashboard/exemption/samples'
import { samples as accountStates } from '@/fr-mobile/gate/account-states/samples'
import { samples as administrator } from '@/fr-mobile/gate/administrator/samples'
import { samples as shop } from '@/fr-mobile/dashboard/shop/samples'
import { samples as survey } from '@/fr-mobile/dashboard/help/survey/samples'
import type { FrRoutes } from '@/fr-mobile/typed'
import { samples as exercises } from '@/shared/health-content/exercises/samples'
import { samples as articles } from '@/fr-mobile/dashboard/health/articles/samples'
import { samples as reminders } from '@/fr-mobile/dashboard/health/reminders/samples'
import { samples as screening } from '@/fr-mobile/dashboard/health/screening/samples'
import { samples as videos } from '@/fr-mobile/dashboard/health/videos/samples'
import { samples as healthTab } from '@/fr-mobile/dashboard/health/tab/samples'
import { samples as healthSpaces } from '@/fr-mobile/dashboard/health/spaces/samples'
import { samples as programs } from '@/features/programs/samples'
import { samples as spaces } from '@/features/spaces/samples'
import type { Samples } from './samples'

/** The compiler names here each route that needs parameters and has none in a `samples.ts` beside its feature. */
export const frSamples: Samples<FrRoutes> = {
  ...exercises,
  ...shop,
  ...survey,
  ...walk,
  ...spaces,
  ...programs,
  ...healthSpaces,
  ...healthTab,
  ...articles,
  ...reminders,
  ...videos,
  ...screening,
  ...appLock,
  ...appIcon,
  ...documentPreview,
  ...healthConsent,
  ...assistant,
  ...notifications,
  ...login,
  ...prevoyance,
  ...quotes,
  ...cards,
  ...bank,
  ...directBilling,
  ...overpayment,
  ...family,
  ...referral,
  ...secondInsurer,
  ...claimDetail,
  ...outOfPocket,
  ...teletransmission,
  ...careVisit,
  ...doctorDetails,
  ...careEstimate,
  ...documentDetails,
  ...prevoyanceCoverage,
  ...coverage,
  ...guarantee,
  ...remainingUsage,
  ...help,
  ...feedback,
  ...postCare,
  ...documentGroups,
  ...attestation,
  ...missingPapers,
  ...documentPreviews,
  ...documentUpload,
  ...conversationRating,
  ...upcomingSessions,
  ...videoSession,
  ...medicalTeam,
  ...bookingSummary,
  ...bookingTherapists,
  ...bookingSlots,
  ...chatAttachments,
  ...medicalConversation,
  ...triage,
  ...addBeneficiary,
  ...price,
  ...priceBreakdown,
  ...costSimulator,
  ...options,
  ...unpaidLeave,
  ...termination,
  ...portability,
  ...payments,
  ...billingRecovery,
  ...helpCenter,
  ...helpSearch,
  ...contact,
  ...helpAssistant,
  ...signUp,
  ...employeeOnboarding,
  ...onboardingIdentity,
  ...onboardingPolicy,
  ...previousCover,
  ...exemption,
  ...accountStates,
  ...administrator,
}
