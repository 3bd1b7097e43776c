import { sampleRoutes } from '@test/routes/samples'
import { previousCover } from './feature'

export const samples = sampleRoutes(previousCover, {})
