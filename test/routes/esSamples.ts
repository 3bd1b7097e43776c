import { samples as booking } from '@/es-mobile/dashboard/booking/samples'
import { samples as health } from '@/es-mobile/dashboard/health/samples'
import { samples as doctors } from '@/es-mobile/dashboard/doctors/samples'
import { samples as coverage } from '@/es-mobile/dashboard/coverage/samples'
import { samples as profile } from '@/es-mobile/dashboard/profile/samples'
import { samples as benefits } from '@/es-mobile/dashboard/benefits/samples'
import { samples as cards } from '@/es-mobile/dashboard/cards/samples'
import { samples as payments } from '@/es-mobile/dashboard/payments/samples'
import { samples as member } from '@/es-mobile/member/samples'
import { samples as documentPreview } from '@/shared/common-mobile/papers/looking/samples'
import { samples as documentUpload } from '@/shared/common-mobile/papers/choosing/pages/samples'
import { samples as claims } from '@/es-mobile/dashboard/claims/samples'
import { samples as requests } from '@/es-mobile/dashboard/payments/requests/samples'
import { samples as authorisations } from '@/es-mobile/dashboard/authorisations/samples'
import type { EsRoutes } from '@/es-mobile/typed'
import { samples as exercises } from '@/shared/health-content/exercises/samples'
import type { Samples } from './samples'

export const esSamples = {
  ...exercises,
  ...member,
  ...payments,
  ...benefits,
  ...cards,
  ...booking,
  ...health,
  ...coverage,
  ...profile,
  ...doctors,
  ...documentPreview,
  ...documentUpload,
  ...claims,
  ...requests,
  ...authorisations,
} satisfies Samples<EsRoutes>
