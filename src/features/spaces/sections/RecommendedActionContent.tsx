import type { HealthSpace, SpaceRecommendedActionContentRecord } from '@/api-sdk/content/spaces'
import { Box, Icon } from '@/design-system'
import { DatoImage } from '@/shared/health-content/DatoImage'
import { CONTENT_TYPE_MAPPING, getContentColor } from '../cards/contentTypes'
import { useTrackContent } from '../trackContent'
import { useT } from '../typed'
import { RecommendedActionCard } from './RecommendedActionCard'

const TILE = 64

const CTA = {
  video: 'spaces:space.actions.startContent.video',
  article: 'spaces:space.actions.startContent.article',
  breathing: 'spaces:space.actions.startContent.exercise',
  meditation: 'spaces:space.actions.startContent.exercise',
  'program-exercise': 'spaces:space.actions.startContent.exercise',
} as const

interface Props {
  space: HealthSpace
  action: SpaceRecommendedActionContentRecord
  ctaVariant?: 'flat'
  onPress(): void
}

export function RecommendedActionContent({ space, action, ctaVariant, onPress }: Props) {
  const t = useT()
  const track = useTrackContent(space)
  const { content } = action
  const { type, icon } = CONTENT_TYPE_MAPPING[content.__typename]
  const { backgroundColor, foregroundColor } = getContentColor(type)

  function open() {
    track(content.id, 'recommended_content_action')
    onPress()
  }

  return (
    <RecommendedActionCard
      picture={
        <Box
          sx={{
            width: TILE,
            height: TILE,
            borderRadius: '$px16',
            overflow: 'hidden',
            alignItems: 'center',
            justifyContent: 'center',
            backgroundColor,
          }}
        >
          {'coverPicture' in content ? (
            <DatoImage image={content.coverPicture} width={TILE} height={TILE} />
          ) : (
            <Icon visual={icon} size="size32" color={foregroundColor} />
          )}
        </Box>
      }
      title={content.title}
      description={action.description}
      cta={t(CTA[type])}
      ctaVariant={ctaVariant}
      onPress={open}
    />
  )
}
