import { useMemo } from 'react'
import { countPreventionArticleVideos } from '@/api-sdk/content/prevention'
import type { SpaceContentItem } from '@/api-sdk/content/spaces'
import type { Color, IconName } from '@/design-system'
import { getExerciseDuration, getExercisePicture } from '@/features/programs/program/descriptions'
import { useT } from '../typed'
import { topicOfTags } from './topics/topics'

export type SpaceContentType = 'video' | 'program-exercise' | 'article' | 'breathing' | 'meditation'

export const CONTENT_TYPE_MAPPING: Record<
  SpaceContentItem['__typename'],
  { type: SpaceContentType; icon: IconName }
> = {
  StandaloneVideoRecord: { type: 'video', icon: 'VideoHorizontalOutlined' },
  HealthProgramExerciseRecord: { type: 'program-exercise', icon: 'Dumbbells' },
  PreventionArticleRecord: { type: 'article', icon: 'BooksAlt' },
  StandaloneBreathingExerciseRecord: { type: 'breathing', icon: 'Wind' },
  StandaloneMeditationExerciseRecord: { type: 'meditation', icon: 'Lotus' },
}

interface ContentColor {
  backgroundColor: Color
  foregroundColor: Color
}
const green: ContentColor = { backgroundColor: '$green50', foregroundColor: '$green500' }
const contentColors: Record<SpaceContentType, ContentColor> = {
  video: { backgroundColor: '$indigo50', foregroundColor: '$indigo500' },
  article: { backgroundColor: '$orange50', foregroundColor: '$orange500' },
  'program-exercise': { backgroundColor: '$pink50', foregroundColor: '$pink500' },
  breathing: green,
  meditation: green,
}
export const getContentColor = (type: SpaceContentType) => contentColors[type]

/** How a card presents an item. */
export function useContentProps(item: SpaceContentItem) {
  const t = useT()
  return useMemo(() => {
    const { type, icon } = CONTENT_TYPE_MAPPING[item.__typename]
    const { backgroundColor, foregroundColor } = getContentColor(type)
    const isArticle = item.__typename === 'PreventionArticleRecord'
    const videos = item.__typename === 'PreventionArticleRecord' ? countPreventionArticleVideos(item) : 0
    return {
      cardCoverPicture: getExercisePicture(item),
      cardEmoji: topicOfTags(item.filterTags),
      cardBackgroundColor: backgroundColor,
      cardForegroundColor: foregroundColor,
      traitIcon: icon,
      /** How long it takes, or how many videos stand in an article. Nobody has measured an article without a length. */
      traitDescription: videos
        ? t('spaces:card.videos', { count: videos })
        : !isArticle || item.duration
          ? getExerciseDuration(item, t)
          : undefined,
    }
  }, [item, t])
}
