import { first, sampleRoutes } from '@test/routes/samples'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { remainingUsage } from './feature'

export const samples = sampleRoutes(remainingUsage, {
  RemainingUsages: async (get) => ({
    beneficiary: first(await get<Beneficiary[]>('/users/101/beneficiaries')),
  }),
  RemainingUsageGuarantees: { shortCode: 'GLASSES' },
})
