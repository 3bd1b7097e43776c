import { sampleRoutes } from '@test/routes/samples'
import { employeeOnboarding } from './feature'

export const samples = sampleRoutes(employeeOnboarding, {}, { member: 130 })
