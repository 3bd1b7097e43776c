/*
 * Turns what a notification carries into route parameters, with an entry in the table for each
 * screen it may open. The entries written out here take fields of unknown type and build a new
 * object from them, passing values through asText, asId, asFields, oneOf or a comparison, so a
 * field that such an entry doesn't name never reaches its screen. Where a value that the screen
 * can't do without is unusable, they give null or undefined instead of an object. redirectReader
 * receives the finished table together with the features.
 */
import { TherapistBookingSessionType } from '@/api-sdk/clinic/bookingRecords'
import { MedicalAdminSpecialty, MedicalConversationSpecialty } from '@/api-sdk/clinic/enums'
import { AniJustificationType } from '@/api-sdk/fr/enums/portability'
import { PrevoyanceEventType } from '@/api-sdk/fr/enums/prevoyance'
import { needs, none, redirectReader } from '@/shared/common-mobile/notifications/redirects'
import { asFields, asId, asText } from '@/shared/common-mobile/notifications/values'
import { notifiedContract } from '../dashboard/billing/notifiedContract'
import { notifiedRecovery } from '../dashboard/billing/recovery/notifiedRecovery'
import { SUB_TABS } from '../dashboard/insurance-tab/segment'
import { features } from '../features'
import type { FrRoutes } from '../typed'

/**
 * Finds the enum's own value by strict equality, so the result has the enum's type without a cast.
 * Anything outside the enum gives undefined.
 */
const oneOf =
  <Value>(known: Record<string, Value>) =>
  (value: unknown) =>
    Object.values(known).find((one) => one === value)

/**
 * The screens that a notification may name, each with the parameters that it takes from there, or null for no.
 * The others are for staff, are steps of a flow, or trust the records, callbacks and addresses that they are given.
 */
export const redirectTarget = redirectReader<FrRoutes>(features, {
  Dashboard: none,
  // A name that SUB_TABS doesn't list becomes undefined, and the entry still gives an object.
  InsuranceTab: ({ subTab }) => ({ subTab: SUB_TABS.find((name) => name === subTab) }),
  HealthTab({ redirectTo, redirectToParams }) {
    const fields = asFields(redirectToParams)
    const programSlug = asText(fields?.programSlug)
    // The slug is required, but enroll isn't: it is true for the boolean alone, so the text 'true'
    // gives false.
    if (redirectTo === 'healthProgram' && programSlug)
      return { redirectTo, redirectToParams: { programSlug, enroll: fields?.enroll === true } }
    // Both are read before redirectTo is checked, yet each counts only with its own destination: a
    // spaceSlug beside 'triageForSpecialty' changes nothing.
    const [spaceSlug, triageItemKey] = [asText(fields?.spaceSlug), asText(fields?.triageItemKey)]
    if (redirectTo === 'healthSpace' && spaceSlug) return { redirectTo, redirectToParams: { spaceSlug } }
    if (redirectTo === 'triageForSpecialty' && triageItemKey)
      return { redirectTo, redirectToParams: { triageItemKey } }
    if (redirectTo === 'lifestyleScreening')
      return { redirectTo, redirectToParams: { isPostOnboarding: fields?.isPostOnboarding === true } }
    if (redirectTo === 'lifestyleScreeningActionPlan') return { redirectTo, redirectToParams: {} }
    // Reached by an unlisted redirectTo, and by a listed one whose slug or key is unusable, such
    // as 'healthSpace' without a spaceSlug.
    return undefined
  },
  MedicalChat: none,
  ClinicPresentation: none,
  Telemedicine: none,
  MedicalChatConversations: none,
  MedicalConversation: needs('medicalConversationId', asText),
  // Only an absent specialty skips the check. One that is there, even null, is held against the
  // enum.
  MedicalTeamBySpecialty: (fields) =>
    fields.specialty === undefined ? undefined : needs('specialty', oneOf(MedicalAdminSpecialty))(fields),
  MedicalTeamForConversationSpecialty: needs('specialty', oneOf(MedicalConversationSpecialty)),
  // The slug is read only when spaceId gives nothing, so a notification with both opens by id.
  SpaceScreen: (fields) => needs('spaceId', asText)(fields) ?? needs('spaceSlug', asText)(fields),
  BreathingExercise: needs('breathingExerciseId', asText),
  MeditationExercise: needs('meditationExerciseId', asText),
  EyecareAcuity: none,
  UpcomingSessionResolution: needs('sessionId', asText),
  BookingEntrypoint: needs('sessionType', oneOf(TherapistBookingSessionType)),
  TherapistProfile: needs('therapistId', asText),
  OrientationDescription: none,
  KivoMapSearch: none,
  KivoMap: ({ tag }) => ({ tag: asText(tag) }),
  DoctorDetails(fields) {
    const healthProfessionalId = asId(fields.healthProfessionalId)
    return healthProfessionalId
      ? { healthProfessionalId, placeOfPracticeId: asText(fields.placeOfPracticeId) }
      : null
  },
  WalkingChallengeSplashScreen: none,
  WalkingChallengeStepsScreen: none,
  WalkingChallengeLeaderboardScreen: none,
  WalkingChallengeGuidedInviteScreen: none,
  WalkingChallengeExchangeScreen: ({ category }) => ({ category: asText(category) }),
  WalkingChallengeCharityScreen: needs('charityCode', asText),
  WalkCollectiveChallengeIntroScreen: ({ challengeCode }) => ({ challengeCode: asText(challengeCode) }),
  Notifications: none,
  ProactiveCareNotificationInfo: needs('proactiveCareNotificationId', asId),
  // articleId alone is required. overrideBack is set here and can't be changed by the
  // notification.
  PreventionArticle: ({ articleId, spaceId, spaceSlug }) => {
    const id = asText(articleId)
    return id
      ? { articleId: id, spaceId: asText(spaceId), spaceSlug: asText(spaceSlug), overrideBack: true }
      : null
  },
  VideoPlayer: needs('videoId', asText),
  AskPregnancyInfo: none,
  ShopRouter: ({ storeType, storeFeature }) => ({
    storeType: asText(storeType),
    storeFeature: asText(storeFeature),
  }),
  ShopTab: none,
  ShopCollectionScreen: needs('collectionId', asText),
  ShopProductScreen: needs('productId', asText),
  ShopOrderScreen: needs('orderId', asText),
  KivoShopOrders: none,
  ContactLensOrder: needs('orderId', asId),
  EyewearOpticalNetwork: none,
  EyewearOrder: needs('orderId', asId),
  EyewearReturn: ({ orderId }) => ({ orderId: asId(orderId) }),
  EyewearCheckout({ frameId, frameCode, forKid }) {
    const id = asId(frameId)
    return id ? { frameId: id, frameCode: asText(frameCode), forKid: forKid === true } : null
  },
  EyewearHelp: none,
  ContactLensHelp: none,
  // Comparing with the two literals also narrows the type for TypeScript. Any other kind of order
  // gives null, even with a usable id.
  KivoShopOrderRatingModal({ orderId, type }) {
    const id = asId(orderId)
    return id && (type === 'glasses' || type === 'contactLenses') ? { orderId: id, type } : null
  },
  KivoShopOrderReturnModal: needs('orderId', asId),
  UserProfileTab: none,
  Referral: none,
  BeneficiaryProfile: needs('insuranceProfileId', asId),
  SubscribeOptionIntroduction: none,
  SubscribeOptionSummary: ({ selectedOptionNumber }) => ({
    selectedOptionNumber: asId(selectedOptionNumber),
  }),
  Payments: none,
  UpdateBankingInfo: none,
  // Anything but the boolean true counts as false, so the screen never gets undefined here.
  KivoCard: ({ addToWallet }) => ({ addToWallet: addToWallet === true }),
  KivoCards: none,
  KivoCardStatus: ({ isInRenewalPeriod }) => ({ isInRenewalPeriod: isInRenewalPeriod === true }),
  KivoPaymentCardRecoveryDetails: ({ recoverySessionId }) => ({ recoverySessionId: asId(recoverySessionId) }),
  Overpayment: none,
  OverpaymentDetails: none,
  AniCreditCardRecovery: none,
  AniDashboard: none,
  MonthlyAniJustificationItem(fields) {
    const policyId = asId(fields.policyId)
    // Keeps the year and month, and the day is then pinned to the first: '2024-03-17' matches as
    // '2024-03' and becomes '2024-03-01'. The pattern has no end anchor, which is what lets a full
    // date through. Months run from 01 to 12, so '2024-13-01' matches nothing and the entry gives
    // null.
    const month = /^\d{4}-(0[1-9]|1[0-2])/.exec(asText(fields.month) ?? '')?.[0]
    const justificationType = oneOf(AniJustificationType)(fields.justificationType)
    return policyId && month && justificationType
      ? { policyId, month: `${month}-01`, justificationType }
      : null
  },
  BillingRecovery: notifiedRecovery,
  DirectBilling: none,
  CardHealthPaymentSuccessful: notifiedContract,
  UnpaidLeave: none,
  IndividualPricesInfoModal: none,
  AsyncContactForm: none,
  CareEventDetail: needs('careEventId', asId),
  // Of the care event just the id is passed on, whatever else the notification put into that
  // record.
  OverpaidCareEventDetail({ careEvent, beneficiaryFirstName }) {
    const id = asId(asFields(careEvent)?.id)
    return id ? { careEvent: { id }, beneficiaryFirstName: asText(beneficiaryFirstName) } : null
  },
  CareEventDetailList: needs('reimbursementId', asId),
  InsuranceDocumentDetails: needs('documentId', asId),
  UploadDocument: none,
  PostCareActionsV2: none,
  QuotePage: needs('quoteInsuranceDocumentId', asId),
  QuoteDetails: needs('quoteInsuranceDocumentId', asId),
  QuoteDocuments: none,
  Coverage: ({ coverageSearchQuery }) => ({ coverageSearchQuery: asText(coverageSearchQuery) }),
  HealthGuaranteeDetailV2: needs('healthGuaranteeShortCode', asText),
  RemainingUsageGuarantees: needs('shortCode', asText),
  ReimbursedMedicinesList: none,
  Help: none,
  HelpArticleV2: needs('slug', asText),
  NoTeletransmissionHelp: none,
  SurcoNoTeletransmissionHelp: none,
  SolveOverlappingOnAmeli: none,
  TeletransmissionHelp: needs('insuranceProfileId', asId),
  SurcoDeclaration(fields) {
    // The id may sit in a nested notification or beside it. Once asFields gives something for the
    // nested one, only that is searched, and an id at the top is ignored.
    const insuranceProfileId = asId((asFields(fields.notification) ?? fields).insuranceProfileId)
    return insuranceProfileId ? { insuranceProfileId } : undefined
  },
  // origin is fixed here, so a notification can't claim another one.
  SurcoSuspicionFlowConfirmation(fields) {
    const insuranceProfileId = asId(fields.insuranceProfileId)
    return insuranceProfileId ? { origin: 'deep_link', insuranceProfileId } : null
  },
  HospitalTypeOfVisitDialog: none,
  PrevoyanceEventDetails(fields) {
    const prevoyanceEventId = asText(fields.prevoyanceEventId)
    const prevoyanceEventType = oneOf(PrevoyanceEventType)(fields.prevoyanceEventType)
    return prevoyanceEventId && prevoyanceEventType ? { prevoyanceEventId, prevoyanceEventType } : null
  },
})
