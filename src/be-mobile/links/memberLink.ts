import type { Target as TargetIn } from '@/shared/common-mobile/app/feature'
import { memberLinksOf } from '@/shared/common-mobile/deep-links/memberLink'
import { isBuilt, type BeRoutes } from '../typed'

export type Target = TargetIn<BeRoutes>

export const memberLink = memberLinksOf<BeRoutes>(isBuilt)
