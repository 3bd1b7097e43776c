import { sampleRoutes } from '@test/routes/samples'
import { help } from './feature'

export const samples = sampleRoutes(help, {
  HelpArticleV2: { slug: 'est-ce-qukivo-couvre-le-sejour-en-maternite' },
})
