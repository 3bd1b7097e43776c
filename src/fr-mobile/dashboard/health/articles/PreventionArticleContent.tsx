import type { PreventionArticleRecord } from '@/api-sdk/content/prevention'
import { ArticleText } from '@/shared/health-content/ArticleText'
import { PreventionArticleVideoLessons } from '../videos/PreventionArticleVideoLessons'

export const PreventionArticleContent = ({ article }: { article: PreventionArticleRecord }) => (
  <ArticleText
    article={article}
    renderLessons={(lessons) => <PreventionArticleVideoLessons lessons={lessons} space={article.space} />}
  />
)
