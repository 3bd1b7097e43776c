import { useWindowDimensions } from 'react-native'
import type { PreventionArticleRecord } from '@/api-sdk/content/prevention'
import { Screen, screenHorizontalPadding, VStack } from '@/design-system'
import { DatoImage } from '@/shared/health-content/DatoImage'
import { PreventionArticleAuthor } from './PreventionArticleAuthor'
import { PreventionArticleContent } from './PreventionArticleContent'

export function MainSection({ preventionArticle }: { preventionArticle: PreventionArticleRecord }) {
  const { width } = useWindowDimensions()
  const { title, coverPicture, author, content } = preventionArticle
  // The first lesson's large picture takes the cover's place.
  const hasLessons = content.blocks?.some(
    ({ __typename }) => __typename === 'PreventionArticleVideoLessonListRecord',
  )
  return (
    <>
      <Screen.Title title={title} />
      <Screen.Wrapper>
        <VStack gap="$px24" sx={{ paddingBottom: '$px8' }}>
          {!hasLessons && (
            <DatoImage
              image={coverPicture}
              width="100%"
              containerWidth={width - 2 * screenHorizontalPadding}
              height={200}
              style={{ borderRadius: 16, overflow: 'hidden' }}
            />
          )}
          {author && <PreventionArticleAuthor author={author} />}
          <PreventionArticleContent article={preventionArticle} />
        </VStack>
      </Screen.Wrapper>
    </>
  )
}
