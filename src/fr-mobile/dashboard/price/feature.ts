import type { Feature } from '@/shared/common-mobile/app/feature'

/** Shown once after an option has been signed. */
interface OptionSigned {
  showSuccessModal?: boolean
  /** The option's first day. */
  startDate?: string
}

interface Routes {
  EmployeeCoverage: OptionSigned | undefined
  EmployeeBeneficiaryCoverage: undefined
  IndividualCoverage: OptionSigned | undefined
  IndividualBeneficiaryCoverage: undefined
  EmployeePricesInfoModal: undefined
}

/** What the cover costs, and who pays it. */
export const price: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    EmployeeCoverage: () => import('./EmployeeCoverageScreen'),
    EmployeeBeneficiaryCoverage: () => import('./BeneficiaryCoverageScreen'),
    IndividualCoverage: () => import('./IndividualCoverageScreen'),
    IndividualBeneficiaryCoverage: () => import('./BeneficiaryCoverageScreen'),
    EmployeePricesInfoModal: { load: () => import('./grid/EmployeePricesInfoModalScreen'), as: 'modal' },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
