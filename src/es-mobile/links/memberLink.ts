import type { Target as TargetIn } from '@/shared/common-mobile/app/feature'
import * as anyCountry from '@/shared/common-mobile/deep-links/memberLink'
import type { EsRoutes } from '../typed'

export type Target = TargetIn<EsRoutes>

export const memberLink = anyCountry.memberLink<EsRoutes>
