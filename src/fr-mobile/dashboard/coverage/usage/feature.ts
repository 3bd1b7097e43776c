import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  RemainingUsages: { beneficiary: Beneficiary }
  RemainingUsageGuarantees: { shortCode: string }
}

export const remainingUsage: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    RemainingUsages: () => import('./RemainingUsagesScreen'),
    RemainingUsageGuarantees: () => import('./RemainingUsageGuaranteesScreen'),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
