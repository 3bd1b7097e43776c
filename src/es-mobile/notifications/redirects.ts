import { none, redirectReader } from '@/shared/common-mobile/notifications/redirects'
import { features } from '../features'
import type { EsRoutes } from '../typed'

/** The screens that a notification may name. The others are for staff, are steps of a flow, or trust what they are given. */
export const redirectTarget = redirectReader<EsRoutes>(features, {
  Dashboard: none,
  Health: none,
  Payments: none,
  Benefits: none,
  Cards: none,
  Coverage: none,
  Profile: none,
  Support: none,
  AsyncContactForm: none,
})
