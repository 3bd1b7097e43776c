import { sampleRoutes } from '@test/routes/samples'
import { careEstimate } from './feature'

export const samples = sampleRoutes(careEstimate, {
  EstimatorParcoursSoins: { healthProfessionalId: 6001, selectBeneficiaries: true },
  Estimation: { healthProfessionalId: 6001, parcours: 'hors_parcours_de_soins' },
})
