import type { Parcours } from '@/api-sdk/fr/enums/healthProfessionals'
import type { Feature } from '@/shared/common-mobile/app/feature'
import type { PlaceIds } from '../WithPlaceOfPractice'

interface Routes {
  /** `beneficiaryAge` is that of a member who is alone, and so isn't asked whom the visit is for. */
  EstimatorParcoursSoins: PlaceIds & { selectBeneficiaries: boolean; beneficiaryAge?: number | null }
  Estimation: PlaceIds & { parcours: Parcours; beneficiaryAge?: number | null }
}

// The answers given for one professional must not carry over to the next.
const getId = (params?: PlaceIds) => String(params?.healthProfessionalId)

export const careEstimate: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    EstimatorParcoursSoins: { load: () => import('./EstimatorParcoursSoinsScreen'), getId },
    Estimation: { load: () => import('./EstimationScreen'), getId },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
