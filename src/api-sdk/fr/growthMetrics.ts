import { query } from '../core/endpoints'

export const useGrowthMetricsQuery = query(() => ({
  key: ['growthMetrics'],
  get: '/growth_metrics',
}))
