import { sampleRoutes } from '@test/routes/samples'
import { assistant } from './feature'

export const samples = sampleRoutes(assistant, { NuoPresentation: { localeForConversation: 'en' } })
