import { ambulatoryLimit } from '@local-server/be/sampleCares'
import { sampleRoutes } from '@test/routes/samples'
import { limits } from './feature'

export const samples = sampleRoutes(limits, { LimitDetails: { limit: ambulatoryLimit() } })
