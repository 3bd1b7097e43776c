import { samples as member } from '@/es-mobile/member/samples'
import type { EsRoutes } from '@/es-mobile/typed'
import type { Samples } from './samples'

export const esSamples = {
  ...member,
} satisfies Samples<EsRoutes>
