import { sampleRoutes } from '@test/routes/samples'
import { helpSearch } from './feature'

export const samples = sampleRoutes(helpSearch, {})
