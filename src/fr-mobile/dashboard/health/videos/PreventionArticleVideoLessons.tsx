import { StyleSheet } from 'react-native'
import type { PreventionArticleVideoLessonRecord } from '@/api-sdk/content/articleSummary'
import type { PreventionArticleRecord } from '@/api-sdk/content/prevention'
import { BaseText, Box, colors, gradientStyle, Icon, PressArea, VStack, withAlpha } from '@/design-system'
import { useFrNavigation } from '../../../typed'
import { formatLessonDuration, LessonPicture } from './LessonPicture'
import { PreventionArticleVideoLessonItem } from './PreventionArticleVideoLessonItem'

interface Props {
  lessons: readonly PreventionArticleVideoLessonRecord[]
  /** The article's own. */
  space?: PreventionArticleRecord['space']
}

/** The short films of an article: the first one large, the others in rows below it. */
export function PreventionArticleVideoLessons({ lessons, space }: Props) {
  const navigation = useFrNavigation()
  const [first, ...others] = lessons
  if (!first) return null
  const open = (lesson: PreventionArticleVideoLessonRecord) => () =>
    navigation.navigate('PreventionArticleVideoPlayer', {
      lessonId: lesson.id,
      spaceId: space?.id,
      spaceSlug: space?.slug,
    })

  return (
    <VStack gap="$px12">
      <PressArea onPress={open(first)} sx={card}>
        <LessonPicture lesson={first} barVariant="md">
          <Box sx={disc}>
            <Icon visual="Play" size="size40" color="white" />
          </Box>
          <Box style={styles.foot}>
            <BaseText size={18} weight="medium" color="white" sx={{ flex: 1 }}>
              {first.title}
            </BaseText>
            <BaseText size={18} color="white">
              {formatLessonDuration(first)}
            </BaseText>
          </Box>
        </LessonPicture>
      </PressArea>
      {others.map((lesson) => (
        <PreventionArticleVideoLessonItem key={lesson.id} lesson={lesson} onPress={open(lesson)} />
      ))}
    </VStack>
  )
}

const card = {
  aspectRatio: 1,
  borderRadius: '$px16',
  overflow: 'hidden',
  alignItems: 'center',
  justifyContent: 'center',
  pressStyle: { opacity: 0.8 },
} as const
const disc = {
  width: 60,
  height: 60,
  borderRadius: 30,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: withAlpha(colors.grey900, 0.5),
} as const

const styles = StyleSheet.create({
  foot: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    padding: 16,
    paddingTop: 64,
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 8,
    // Already dark behind the title, so that it can be read on any picture.
    ...gradientStyle('linear-gradient(#00000000, #000000a6 60%)'),
  },
})
