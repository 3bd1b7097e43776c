import type { Parcours } from '@/api-sdk/fr/enums/healthProfessionals'
import type { Feature } from '@/shared/common-mobile/app/feature'
import type { PlaceIds } from '../WithPlaceOfPractice'

interface Routes {
  /** `beneficiaryAge` is that of a member who is alone, and so isn't asked whom the visit is for. */
  EstimatorParcoursSoins: PlaceIds & { selectBeneficiaries: boolean; beneficiaryAge?: number | null }
  Estimation: PlaceIds & { parcours: Parcours; beneficiaryAge?: number | null }
}

export const careEstimate: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    EstimatorParcoursSoins: () => import('./EstimatorParcoursSoinsScreen'),
    Estimation: () => import('./EstimationScreen'),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
