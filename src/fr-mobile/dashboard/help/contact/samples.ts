import { sampleRoutes } from '@test/routes/samples'
import { contact } from './feature'

export const samples = sampleRoutes(contact, {})
