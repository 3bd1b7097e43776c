import type { ReactNode } from 'react'
import type { ArticleBlock, PreventionArticleVideoLessonRecord } from '@/api-sdk/content/articleSummary'
import type { PreventionArticleRecord } from '@/api-sdk/content/prevention'
import { Accordion, Box } from '@/design-system'
import { DatoImage } from './DatoImage'
import { StructuredText } from './StructuredText'

interface Props {
  article: Pick<PreventionArticleRecord, 'content'>
  renderLessons?(lessons: readonly PreventionArticleVideoLessonRecord[]): ReactNode
}

/** What an article says, with its advice to unfold, such as when to see a doctor. */
export function ArticleText({ article, renderLessons }: Props) {
  function renderBlock({ record }: { record: ArticleBlock }) {
    switch (record.__typename) {
      case 'FoldablePreventionArticleAdviceRecord':
      case 'FoldableStructuredTextRecord':
        return (
          <Box sx={{ marginBottom: '$px4' }}>
            <Accordion title={record.title}>
              <StructuredText data={record.content} />
            </Accordion>
          </Box>
        )
      case 'PreventionArticleVideoLessonListRecord':
        return renderLessons?.(record.lessons)
      case 'StructuredTextImageRecord':
        return <DatoImage image={record.image} width="100%" style={{ borderRadius: 12 }} />
      default:
        // The editors' buttons stand below the article.
        return null
    }
  }
  return <StructuredText data={article.content} renderBlock={renderBlock} />
}
