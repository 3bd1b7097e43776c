import { first, sampleRoutes } from '@test/routes/samples'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { secondInsurer } from './feature'

export const samples = sampleRoutes(secondInsurer, {
  SurcoSuspicionFlowConfirmation: { origin: 'ss_decompte', insuranceProfileId: 201 },
  SurcoHelpPage: async (get) => ({
    beneficiary: first(await get<Beneficiary[]>('/users/101/beneficiaries')),
  }),
  SurcoDeclarationPeriod: { insuranceProfileId: 201 },
  SurcoConfirmed: {},
  SurcoSuccess: { beneficiaryFirstName: 'Julien' },
})
