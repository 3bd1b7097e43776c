import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import type { PreventionArticleVideoLessonRecord } from '@/api-sdk/content/articleSummary'
import { useCurrentUserId } from '@/api-sdk/core'
import { ContentCardProgressBar } from '@/features/spaces/cards/ContentCardProgressBar'
import { msToTimeString } from '@/foundation/durations'
import { Image } from '@/platform/Image'
import { useDatoContentItemProgress } from '@/shared/health-content/progress/contentProgress'

interface Props {
  lesson: PreventionArticleVideoLessonRecord
  barVariant?: 'sm' | 'md'
  /** What lies over the picture, but not over the bar. */
  children?: ReactNode
}

/** Fills its parent with the film's first picture. Along the foot runs how far the member has come. */
export function LessonPicture({ lesson, barVariant, children }: Props) {
  const progress = useDatoContentItemProgress(useCurrentUserId(), lesson)
  const { blurhash, video } = lesson.video
  return (
    <>
      <Image
        source={`${video.thumbnailUrl}?time=0`}
        blurhash={blurhash}
        contentFit="cover"
        style={StyleSheet.absoluteFill}
      />
      {children}
      <ContentCardProgressBar progress={progress} variant={barVariant} />
    </>
  )
}

export const formatLessonDuration = ({ video }: PreventionArticleVideoLessonRecord) =>
  msToTimeString(video.video.duration * 1000)
