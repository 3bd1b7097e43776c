import { needs, none, redirectReader } from '@/shared/common-mobile/notifications/redirects'
import { asFields, asId, asText } from '@/shared/common-mobile/notifications/values'
import { coverageItemIds } from '../dashboard/coverage/catalogue/ids'
import { HEALTH_INTERESTS } from '../dashboard/health/survey/feature'
import { HOME_TABS } from '../dashboard/home/feature'
import { features } from '../features'
import type { BeRoutes } from '../typed'

/** The screens that a notification may name. The others are for staff, are steps of a flow, or trust what they are given. */
export const redirectTarget = redirectReader<BeRoutes>(features, {
  Dashboard: none,
  Home: ({ tab }) => ({ tab: HOME_TABS.find((name) => name === tab) }),
  Health: none,
  TriageHealthTopics: none,
  HealthInterestsSurvey: needs('healthInterest', (value) => HEALTH_INTERESTS.find((name) => name === value)),
  MeditationAndBreathingExercisesLibrary: none,
  MedicalConversation: needs('medicalConversationId', asText),
  MedicalChatVideoScreen: needs('sessionId', asText),
  UpcomingSessionResolution: needs('sessionId', asText),
  Profile: none,
  AsyncContactForm: none,
  AddDependentHome: none,
  Coverage: none,
  CoverageItemDetails: needs('coverageItemId', (value) => coverageItemIds.find((id) => id === value)),
  TravelAssistanceScreen: none,
  CareEventDetails: needs('careEventKey', asFields),
  Hospitalization: none,
  HospitalizationDeclarationDetails: needs('hospitalizationDeclarationId', asId),
  PreCareTypeChoice: none,
  SevereIllnessDetails: needs('severeIllnessId', asId),
  UnblockReimbursementRequest: needs('reimbursementRequestId', asId),
  OverpaymentDetails: needs('userId', asId),
  UserDocumentDetails: needs('documentId', asId),
})
