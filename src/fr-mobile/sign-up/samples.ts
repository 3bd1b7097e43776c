import { sampleRoutes } from '@test/routes/samples'
import { signUp } from './feature'

export const samples = sampleRoutes(signUp, {})
