import type { Target as TargetIn } from '@/shared/common-mobile/app/feature'
import { memberLinksOf } from '@/shared/common-mobile/deep-links/memberLink'
import { isBuilt, type EsRoutes } from '../typed'

export type Target = TargetIn<EsRoutes>

export const memberLink = memberLinksOf<EsRoutes>(isBuilt)
