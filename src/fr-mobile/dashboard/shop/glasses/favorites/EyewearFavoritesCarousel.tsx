import { ScrollView, useWindowDimensions } from 'react-native'
import type { EyewearFrame } from '@/api-sdk/fr/glasses'
import { BaseText, Box, screenHorizontalPadding } from '@/design-system'
import { EyewearFrameFavoriteToggle } from '../frame/EyewearFrameFavoriteToggle'
import { EyewearFrameThumbnail } from '../frame/EyewearFrameThumbnail'

/** A part of the next card shows that there are more. */
const CARDS_IN_VIEW = 3.8
const HEIGHT_OF_WIDTH = 0.92

interface Props {
  frames: readonly EyewearFrame[]
  selectedFrame: EyewearFrame
  onFramePress(frame: EyewearFrame): void
}

/** What the member has put aside, side by side. */
export function EyewearFavoritesCarousel({ frames, selectedFrame, onFramePress }: Props) {
  const width = useWindowDimensions().width / CARDS_IN_VIEW
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      alwaysBounceHorizontal={false}
      contentContainerStyle={{
        gap: 8,
        paddingVertical: 4,
        paddingLeft: screenHorizontalPadding,
        // Where the row scrolls, its last frames come away from the edge.
        paddingRight: frames.length > CARDS_IN_VIEW ? width : screenHorizontalPadding,
      }}
    >
      {frames.map((frame) => (
        <EyewearFavoriteCard
          key={frame.id}
          frame={frame}
          width={width}
          isSelected={frame.id === selectedFrame.id}
          onPress={onFramePress}
        />
      ))}
    </ScrollView>
  )
}

interface CardProps {
  frame: EyewearFrame
  width: number
  isSelected: boolean
  onPress(frame: EyewearFrame): void
}

function EyewearFavoriteCard({ frame, width, isSelected, onPress }: CardProps) {
  return (
    <Box>
      <Box
        aria-pressed={isSelected}
        onPress={() => onPress(frame)}
        sx={{ width, gap: '$px4', borderRadius: '$px12' }}
      >
        <Box
          sx={{
            overflow: 'hidden',
            borderWidth: 2,
            borderRadius: '$px12',
            borderColor: isSelected ? 'action500' : 'grey200',
          }}
        >
          <EyewearFrameThumbnail
            frame={frame}
            size="small"
            width="100%"
            height={width * HEIGHT_OF_WIDTH}
            noBorderRadius
          />
        </Box>
        <BaseText size="size14" align="center" color={isSelected ? 'action700' : 'grey700'} numberOfLines={1}>
          {frame.name}
        </BaseText>
      </Box>
      <EyewearFrameFavoriteToggle frame={frame} size="size20" variant="action300" sx={heart} />
    </Box>
  )
}

const heart = { position: 'absolute', top: 2, right: 2, padding: 4 } as const
