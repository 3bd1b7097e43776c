import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  Benefits: undefined
  BenefitFood: undefined
  BenefitTransport: undefined
  BenefitNursery: undefined
  NurseryInstallmentPlan: { installmentPlanId: number }
  BenefitDravo: undefined
  BenefitTirvela: undefined
  BenefitSalary: { benefitType: string }
  BenefitAllowance: { benefitType: string }
}

export const benefits: Feature<Routes, keyof typeof import('./texts/es.json')> = {
  routes: {
    Benefits: { load: () => import('./BenefitsScreen'), in: 'Dashboard' },
    BenefitFood: { load: () => import('./about/BenefitFoodScreen'), onlyWith: ['food'] },
    BenefitTransport: { load: () => import('./about/BenefitTransportScreen'), onlyWith: ['transport'] },
    BenefitNursery: { load: () => import('./nursery/BenefitNurseryScreen'), onlyWith: ['nursery'] },
    NurseryInstallmentPlan: {
      load: () => import('./nursery/NurseryInstallmentPlanScreen'),
      onlyWith: ['nursery'],
    },
    BenefitDravo: { load: () => import('./about/BenefitDravoScreen'), onlyWith: ['kivo_dravo'] },
    BenefitTirvela: { load: () => import('./about/BenefitTirvelaScreen'), onlyWith: ['kivo_tirvela'] },
    BenefitSalary: () => import('./balance/BenefitSalaryScreen'),
    BenefitAllowance: () => import('./balance/BenefitAllowanceScreen'),
  },
  texts: {
    es: () => import('./texts/es.json'),
    en: () => import('./texts/en.json'),
  },
}
