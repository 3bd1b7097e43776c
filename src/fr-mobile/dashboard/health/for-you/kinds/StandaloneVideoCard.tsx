/*
 * Draws a film's cover picture with an optional animated title, a play badge on its lower edge and
 * the item's texts beneath. useVideoOfCard decides whether there is a film and starts it; while
 * the film's data is loading the card already stands, only without its picture.
 */
import { useWindowDimensions } from 'react-native'
import { Box, CardCover, Icon } from '@/design-system'
import { RoundedView } from '@/shared/common-mobile/screens/RoundedView'
import { asText } from '@/shared/common-mobile/notifications/values'
import { DatoImage } from '@/shared/health-content/DatoImage'
import { useDismissForYouCard } from '../actions'
import { CardTexts } from '../bases/CardTexts'
import { DismissibleCard } from '../bases/DismissibleCard'
import type { ForYouCardProps } from '../bases/ForYouCardProps'
import { StaggeredText } from './StaggeredText'
import { useVideoOfCard } from './useVideoOfCard'

const BADGE = 52
/**
 * How far the badge sticks out below the cover. The texts start 10 + 8 = 18 below the cover, which
 * leaves 8 between them and the badge.
 */
const BADGE_OVERHANG = 10

/** The film's own picture, with the item's few words over it. */
export function StandaloneVideoCard({ item, shadow }: ForYouCardProps) {
  const { width } = useWindowDimensions()
  const dismiss = useDismissForYouCard()
  const { video, hasVideo, play } = useVideoOfCard(item)
  // True while the film is still loading, so video may be undefined further down; the minimum
  // height of 180 keeps the place for its picture.
  if (!hasVideo) return null
  const coverTitle = asText(item.meta?.coverTitle)

  // The card hands its pressed state to its children, because the mask that rounds the cover's
  // corners has to change colour with it.
  return (
    <DismissibleCard title={item.title} shadow={shadow} onPress={play} onDismiss={() => dismiss(item)}>
      {({ pressed }) => (
        <>
          <CardCover>
            <RoundedView direction="top" roundedHeight={16} maskColor={pressed ? 'grey50' : 'white'}>
              <Box sx={{ minHeight: 180, justifyContent: 'center' }}>
                {video && (
                  <DatoImage
                    image={video.coverPicture}
                    preserveAspectRatio={false}
                    containerWidth={width - 32}
                    style={fill}
                  />
                )}
                {coverTitle && (
                  <Box sx={shade}>
                    <StaggeredText text={coverTitle} />
                  </Box>
                )}
              </Box>
            </RoundedView>
            <Box sx={badge}>
              <Icon visual="Play" color="action500" />
            </Box>
          </CardCover>
          <Box sx={{ marginTop: BADGE_OVERHANG + 8 }}>
            <CardTexts title={item.title} content={item.content} />
          </Box>
        </>
      )}
    </DismissibleCard>
  )
}

/**
 * Taken out of the layout, so the picture follows the height of the box instead of setting it: a
 * long title makes the cover taller, and the picture stretches along.
 */
const fill = { position: 'absolute', width: '100%', height: '100%' } as const
/** Keeps the title legible on any picture. */
const shade = {
  flexGrow: 1,
  justifyContent: 'center',
  paddingHorizontal: '$px16',
  paddingVertical: '$px48',
  backgroundColor: '#28283073',
} as const
/**
 * Left at 50% places the badge's edge in the middle; the margin of -52 / 2 = -26 then centres it,
 * and the radius of 26 makes it a circle.
 */
const badge = {
  position: 'absolute',
  bottom: -BADGE_OVERHANG,
  left: '50%',
  marginLeft: -BADGE / 2,
  width: BADGE,
  height: BADGE,
  borderRadius: BADGE / 2,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: 'white',
} as const
