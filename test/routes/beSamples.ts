import { samples as repayment } from '@/be-mobile/dashboard/cares/repayment/samples'
import { samples as cares } from '@/be-mobile/dashboard/cares/samples'
import { samples as limits } from '@/be-mobile/dashboard/coverage/limits/samples'
import { samples as documents } from '@/be-mobile/dashboard/documents/samples'
import { samples as home } from '@/be-mobile/dashboard/home/samples'
import type { BeRoutes } from '@/be-mobile/typed'
import { samples as documentPreview } from '@/shared/common-mobile/document-preview/samples'
import type { Samples } from './samples'

export const beSamples = {
  ...documentPreview,
  ...home,
  ...cares,
  ...repayment,
  ...limits,
  ...documents,
} satisfies Samples<BeRoutes>
