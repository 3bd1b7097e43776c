import { sampleRoutes } from '@test/routes/samples'
import { healthSpaces } from './feature'

export const samples = sampleRoutes(healthSpaces, { SpaceScreen: { spaceSlug: 'sleep' } })
