import type { Feature } from '@/shared/common-mobile/app/feature'

export interface FrameRoutes {
  /** Holds every page of a programme, and draws its look behind them. It is opened by one of those pages. */
  HealthProgramNavigator: { params?: { programSlug: string } } | undefined
}

export const programFrame: Feature<FrameRoutes> = {
  routes: { HealthProgramNavigator: () => import('./HealthProgramNavigator') },
}
