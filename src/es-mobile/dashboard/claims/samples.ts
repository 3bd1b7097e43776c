import { first, sampleRoutes } from '@test/routes/samples'
import { claims } from './feature'
import { REIMBURSEMENT_SPECIALTIES } from './specialties'

const specialty = first(REIMBURSEMENT_SPECIALTIES.filter(({ key }) => key === 'optics'))

export const samples = sampleRoutes(claims, {
  ReimbursementDependent: { specialty },
  GetReimbursed: { specialty, dependentId: 6103 },
})
