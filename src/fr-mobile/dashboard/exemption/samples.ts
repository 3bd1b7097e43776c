import { sampleRoutes } from '@test/routes/samples'
import { exemption } from './feature'

const memberOf = { InsuredAndExemptedEmployeeExemptionFinished: 146 }

export const samples = sampleRoutes(exemption, {}, { member: 145, memberOf })
