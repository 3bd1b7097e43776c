import type { Target as TargetIn } from '@/shared/common-mobile/app/feature'
import * as anyCountry from '@/shared/common-mobile/deep-links/memberLink'
import type { BeRoutes } from '../typed'

export type Target = TargetIn<BeRoutes>

export const memberLink = anyCountry.memberLink<BeRoutes>
