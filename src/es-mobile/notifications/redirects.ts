import { needs, none, redirectReader } from '@/shared/common-mobile/notifications/redirects'
import { asFields, asId, asText, type Fields } from '@/shared/common-mobile/notifications/values'
import { features } from '../features'
import type { EsRoutes } from '../typed'
import { asTransaction } from './pushes'

const withExercise = ({ exerciseId }: Fields) => ({ exerciseId: asText(exerciseId) })

/** The screens that a notification may name. The others are for staff, are steps of a flow, or trust what they are given. */
export const redirectTarget = redirectReader<EsRoutes>(features, {
  Dashboard: none,
  Health: none,
  UserBooking: needs('bookingId', asId),
  BookingScheduling: needs('bookingId', asId),
  UserVirtualBooking: needs('id', asText),
  Authorizations: none,
  Teleconsultation: none,
  MedicalChatVideoScreen: needs('sessionId', asText),
  Wellbeing: withExercise,
  MindScreen: withExercise,
  RedirectToMindScreen: withExercise,
  BreathingExercise: needs('breathingExerciseId', asText),
  MeditationExercise: needs('meditationExerciseId', asText),
  Payments: none,
  TransactionDetails: ({ ref, benefitType }) => asTransaction(ref, benefitType),
  PostCare: none,
  RequestIban: none,
  ReimbursementsList: none,
  ReimbursementDetails: needs('requestId', asId),
  Benefits: none,
  Cards: none,
  BenefitFood: none,
  BenefitTransport: none,
  BenefitNursery: none,
  BenefitDravo: none,
  BenefitTirvela: none,
  BenefitSalary: needs('benefitType', asText),
  BenefitAllowance: needs('benefitType', asText),
  Coverage: none,
  CoverageMenuScreen: none,
  CoverageSearchScreen: none,
  CoverageSummaryScreen: needs('categoryId', asText),
  CoverageDetailsScreen: needs('topicId', asText),
  CoverageDravo: none,
  CoverageDescription: needs('contentKey', asText),
  TravelAssistance: none,
  AddDependentHome: none,
  Profile: none,
  UserPersonalInsuranceDocumentsScreen: needs('enrollmentId', asId),
  UserInsuranceCertificateDocumentScreen: needs('enrollmentId', asId),
  UserIPIDDocumentScreen: needs('enrollmentId', asId),
  UserGeneralConditionsDocumentScreen: none,
  Support: none,
  DoctorSearch: none,
  MedicalNetworkSearch: none,
  NetworkMap(fields) {
    const tag = asFields(fields.specialtyTag)
    const code = asText(tag?.code)
    return code ? { specialtyTag: { code, name: asText(tag?.name) ?? '' } } : null
  },
  AsyncContactForm: none,
})
