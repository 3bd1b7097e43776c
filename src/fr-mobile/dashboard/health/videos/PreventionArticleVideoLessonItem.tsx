import type { PreventionArticleVideoLessonRecord } from '@/api-sdk/content/articleSummary'
import { BaseText, Box, Icon, PressArea } from '@/design-system'
import { formatLessonDuration, LessonPicture } from './LessonPicture'

interface Props {
  lesson: PreventionArticleVideoLessonRecord
  onPress(): void
}

export function PreventionArticleVideoLessonItem({ lesson, onPress }: Props) {
  return (
    <PressArea
      onPress={onPress}
      sx={{ flexDirection: 'row', alignItems: 'center', gap: 10, borderRadius: 12 }}
    >
      <Box sx={{ width: 48, height: 48, borderRadius: 12, overflow: 'hidden' }}>
        <LessonPicture lesson={lesson} />
      </Box>
      <Box sx={{ flex: 1 }}>
        <BaseText weight="medium" numberOfLines={2}>
          {lesson.title}
        </BaseText>
        <BaseText size="size14" color="grey700">
          {formatLessonDuration(lesson)}
        </BaseText>
      </Box>
      <Icon visual="RoundedPlay" size="size40" color="action" />
    </PressArea>
  )
}
