import type { PreventionArticleVideoLessonRecord } from '@/api-sdk/content/articleSummary'
import { usePreventionArticleVideoLesson } from '@/api-sdk/content/prevention'
import { useCurrentUserId } from '@/api-sdk/core'
import { Logger } from '@/foundation/logger'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import {
  useDatoContentProgressState,
  useStartPctForDatoContent,
} from '@/shared/health-content/progress/contentProgress'
import { PendingVideo } from '@/shared/health-content/video/PendingVideo'
import type { FrScreen } from '../../../typed'
import { SubtitledVideo } from './SubtitledVideo'

type Props = FrScreen<'PreventionArticleVideoPlayer'>

export default function PreventionArticleVideoPlayerScreen({ route }: Props) {
  const { lessonId, ...space } = route.params
  const lesson = usePreventionArticleVideoLesson({ id: lessonId })
  const close = useCloseScreen()
  if (!lesson.data) return <PendingVideo queries={[lesson]} onClose={close} />
  return <Lesson lesson={lesson.data} space={space} onClose={close} />
}

interface LessonProps {
  lesson: PreventionArticleVideoLessonRecord
  space: { spaceId?: string; spaceSlug?: string }
  onClose(): void
}

function Lesson({ lesson, space, onClose }: LessonProps) {
  const { id, title, video } = lesson
  const userId = useCurrentUserId()
  const startPct = useStartPctForDatoContent(userId, lesson)
  const [, updateProgressState] = useDatoContentProgressState(userId)
  return (
    <SubtitledVideo
      record={lesson}
      alwaysOffersSubtitles
      film={video}
      title={title}
      startPct={startPct}
      trackingData={{ id, type: 'PreventionArticleVideo', ...space }}
      onMaxProgress={(progressPct) =>
        updateProgressState({ contentId: id, contentType: 'PreventionArticleRecord', progressPct })
      }
      onClose={onClose}
      // Not the record: it tells what the member watches.
      onError={(error) => Logger.warn('Unable to play prevention video', { error })}
    />
  )
}
