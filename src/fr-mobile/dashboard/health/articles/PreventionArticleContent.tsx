import type { ArticleBlock } from '@/api-sdk/content/articleSummary'
import type { PreventionArticleRecord } from '@/api-sdk/content/prevention'
import { Accordion, Box } from '@/design-system'
import { StructuredText } from '@/shared/health-content/StructuredText'
import { PreventionArticleVideoLessons } from '../videos/PreventionArticleVideoLessons'

export function PreventionArticleContent({ article }: { article: PreventionArticleRecord }) {
  function renderBlock({ record }: { record: ArticleBlock }) {
    switch (record.__typename) {
      case 'FoldablePreventionArticleAdviceRecord':
        return (
          <Box sx={{ marginBottom: '$px4' }}>
            <Accordion title={record.title}>
              <StructuredText data={record.content} />
            </Accordion>
          </Box>
        )
      case 'PreventionArticleVideoLessonListRecord':
        return <PreventionArticleVideoLessons lessons={record.lessons} space={article.space} />
      default:
        // The editors' buttons stand below the article.
        return null
    }
  }
  return <StructuredText data={article.content} renderBlock={renderBlock} />
}
