import { samples as repayment } from '@/be-mobile/dashboard/cares/repayment/samples'
import { samples as cares } from '@/be-mobile/dashboard/cares/samples'
import { samples as limits } from '@/be-mobile/dashboard/coverage/limits/samples'
import { samples as coverage } from '@/be-mobile/dashboard/coverage/samples'
import { samples as documents } from '@/be-mobile/dashboard/documents/samples'
import { samples as claims } from '@/be-mobile/dashboard/claims/samples'
import { samples as documentUpload } from '@/shared/common-mobile/papers/choosing/pages/samples'
import { samples as family } from '@/be-mobile/dashboard/family/samples'
import { samples as home } from '@/be-mobile/dashboard/home/samples'
import { samples as blockedRequests } from '@/be-mobile/dashboard/claims/blocked/samples'
import { samples as hospital } from '@/be-mobile/dashboard/hospital/samples'
import { samples as preCare } from '@/be-mobile/dashboard/pre-care/samples'
import { samples as profile } from '@/be-mobile/dashboard/profile/samples'
import { samples as clinicStack } from '@/be-mobile/dashboard/health/clinic/samples'
import { samples as consentNotices } from '@/be-mobile/dashboard/health/consent/samples'
import { samples as interestsSurvey } from '@/be-mobile/dashboard/health/survey/samples'
import { samples as triage } from '@/be-mobile/dashboard/health/triage/samples'
import type { BeRoutes } from '@/be-mobile/typed'
import { samples as assistant } from '@/shared/clinic/assistant/samples'
import { samples as chatAttachments } from '@/shared/clinic/attachments/samples'
import { samples as upcomingSessions } from '@/shared/clinic/booking/sessions/samples'
import { samples as bookingSlots } from '@/shared/clinic/booking/slots/samples'
import { samples as bookingSummary } from '@/shared/clinic/booking/summary/samples'
import { samples as bookingTherapists } from '@/shared/clinic/booking/therapists/samples'
import { samples as videoSession } from '@/shared/clinic/booking/video/samples'
import { samples as conversationRating } from '@/shared/clinic/rating/samples'
import { samples as medicalTeam } from '@/shared/clinic/team/samples'
import { samples as appLock } from '@/shared/common-mobile/app-lock/samples'
import { samples as documentPreview } from '@/shared/common-mobile/papers/looking/samples'
import { samples as exercises } from '@/be-mobile/dashboard/health/exercises/samples'
import type { Samples } from './samples'

export const beSamples = {
  ...exercises,
  ...documentPreview,
  ...claims,
  ...documentUpload,
  ...home,
  ...family,
  ...profile,
  ...appLock,
  ...cares,
  ...repayment,
  ...coverage,
  ...limits,
  ...documents,
  ...blockedRequests,
  ...hospital,
  ...preCare,
  ...clinicStack,
  ...consentNotices,
  ...interestsSurvey,
  ...triage,
  ...assistant,
  ...chatAttachments,
  ...upcomingSessions,
  ...bookingSlots,
  ...bookingSummary,
  ...bookingTherapists,
  ...videoSession,
  ...conversationRating,
  ...medicalTeam,
} satisfies Samples<BeRoutes>
