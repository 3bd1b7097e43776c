import { sampleRoutes } from '@test/routes/samples'
import { help } from './feature'

const slug = 'est-ce-qukivo-couvre-le-sejour-en-maternite'
export const samples = sampleRoutes(help, {
  HelpArticle: { slug, parentSections: ['un-soin-a-venir'] },
  HelpArticleV2: { slug },
})
