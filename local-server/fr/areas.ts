import type { Area } from '../world'
import { frPaymentMethods } from './billing/bank'
import { frMandates } from './billing/mandates'
import { frDirectBilling } from './billing/directBilling'
import { frInsuranceCard } from './cards/insuranceCard'
import { frPaymentCardOnboarding } from './cards/onboarding'
import { frCareEvents } from './claims/careEvents'
import { frHospital } from './claims/hospitalRequests'
import { frOtherPayers } from './claims/otherPayers'
import { frOverpayments } from './claims/overpayments'
import { frUsage } from './claims/usage'
import { frClinic } from './clinic'
import { frCompanyAreas } from './company/areas'
import { frCover } from './cover'
import { frCoverage } from './coverage/coverage'
import { frPrevoyancePlan } from './coverage/prevoyancePlan'
import { frJustifications } from './documents/justifications'
import { frRecognition } from './documents/recognition'
import { frDocumentRoutes } from './documents/routes'
import { frSampleDocuments } from './documents/sampleDocuments'
import { frSending } from './documents/sending'
import { frAdding } from './family/adding'
import { frDetails } from './family/details'
import { frEnrollments } from './family/enrollments'
import { frPrivacy } from './family/privacy'
import { frFamilySwitches } from './family/switches'
import { frFeedback } from './feedback'
import { frForYou } from './for-you/forYou'
import { frGeolocate } from './geolocate'
import { frAudience } from './help/audience'
import { frHouseholds } from './households'
import { frPaymentCard } from './cards/paymentCard'
import { frEyeTest } from './eye-test/eyeTest'
import { frHealthPrograms } from './health-programs/healthPrograms'
import { frGlasses } from './glasses/glasses'
import { frOrderingGlasses } from './glasses/orders'
import { frMeasuringGuides } from './glasses/guides'
import { frLenses } from './lenses/lenses'
import { frPrescriptions } from './lenses/prescriptions'
import { frMedicalProfile } from './medical-profile/medicalProfile'
import { frPrevoyance } from './prevoyance'
import { frPricing } from './pricing/simulation'
import { frAddressBook } from './professionals/addressBook'
import { frReferrals } from './referrals'
import { frShop } from './shop/shop'
import { frProposals } from './sales/proposals'
import { frInstantQuotes } from './sales/quotes'
import { frSubscriptions } from './sales/subscriptions'
import { frUsers } from './users'
import { frUnpaidLeaveRoutes } from './leaving/unpaidLeaves'
import { frOptions } from './options'
import { frBillingHistory } from './billing/history'
import { frTermination } from './leaving/termination'
import { frPortability } from './leaving/portability'
import { frCompanyPrices } from './pricing/companyPrices'
import { frHelpCenter } from './help/center'
import { frContact } from './help/contact'
import { frAssistant } from './help/assistant'
import { frInvitations } from './onboarding/invitations'
import { frOnboardingIdentity } from './onboarding/identity'
import { frOnboardingPolicies } from './onboarding/policies'
import { frPreviousCovers } from './onboarding/previousCovers'
import { frExemptions } from './onboarding/exemptions'
import { frAdministrators } from './onboarding/administratorSelfInsurance'
import { frCollectiveChallenge } from './walk/challenge'
import { frGamification } from './walk/gamification'
import { frWalk } from './walk/walk'

/** What the French app is answered. */
export const frAreas: Area[] = [
  frUsers,
  frCover,
  frCoverage,
  frPrevoyancePlan,
  frAdding,
  frPricing,
  frDirectBilling,
  frHouseholds,
  frDetails,
  frEnrollments,
  frPrivacy,
  frFamilySwitches,
  frReferrals,
  frGeolocate,
  frFeedback,
  frInsuranceCard,
  frPaymentCard,
  frPaymentCardOnboarding,
  frPaymentMethods,
  frMandates,
  frCareEvents,
  frAddressBook,
  frHospital,
  frOtherPayers,
  frOverpayments,
  frUsage,
  frSampleDocuments,
  frDocumentRoutes,
  frSending,
  frJustifications,
  frRecognition,
  frPrevoyance,
  frAudience,
  frClinic,
  frMedicalProfile,
  frHealthPrograms,
  frEyeTest,
  frGamification,
  frWalk,
  frCollectiveChallenge,
  frShop,
  frLenses,
  frMeasuringGuides,
  frGlasses,
  frOrderingGlasses,
  frPrescriptions,
  frForYou,
  frUnpaidLeaveRoutes,
  frOptions,
  frBillingHistory,
  frTermination,
  frPortability,
  frCompanyPrices,
  frHelpCenter,
  frContact,
  frAssistant,
  frInvitations,
  frOnboardingIdentity,
  frOnboardingPolicies,
  frPreviousCovers,
  frExemptions,
  frAdministrators,
  ...frCompanyAreas,
  frInstantQuotes,
  frProposals,
  frSubscriptions,
]
