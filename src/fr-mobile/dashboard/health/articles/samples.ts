import { sampleRoutes } from '@test/routes/samples'
import { articles } from './feature'

export const samples = sampleRoutes(articles, { PreventionArticle: { articleId: 'a-1' } })
