import { needs, none, redirectReader } from '@/shared/common-mobile/notifications/redirects'
import { asFields, asId, asText } from '@/shared/common-mobile/notifications/values'
import { features } from '../features'
import type { EsRoutes } from '../typed'

/** The screens that a notification may name. The others are for staff, are steps of a flow, or trust what they are given. */
export const redirectTarget = redirectReader<EsRoutes>(features, {
  Dashboard: none,
  Health: none,
  UserBooking: needs('bookingId', asId),
  UserVirtualBooking: needs('id', asText),
  Authorizations: none,
  Teleconsultation: none,
  MedicalChatVideoScreen: needs('sessionId', asText),
  Payments: none,
  PostCare: none,
  RequestIban: none,
  ReimbursementsList: none,
  Benefits: none,
  Cards: none,
  BenefitFood: none,
  BenefitTransport: none,
  BenefitNursery: none,
  BenefitDravo: none,
  BenefitTirvela: none,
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
