import { BaseText, Box, HeadingNext } from '@/design-system'

interface Props {
  name: string
  distance: string
  itemSize: number
  width: number
}

/** From the middle of the tile, clear of its mark. */
export const MILESTONE_TEXT_LEFT = 85

/** Beside a milestone's tile, since the path runs on below it. */
export const CollectiveChallengeMilestoneText = ({ name, distance, itemSize, width }: Props) => (
  <Box
    sx={{
      position: 'absolute',
      left: MILESTONE_TEXT_LEFT,
      bottom: 0,
      width,
      height: itemSize,
      justifyContent: 'center',
    }}
  >
    <HeadingNext level="h6" size="md">
      {name}
    </HeadingNext>
    <BaseText size="$text200" color="$grey700">
      {distance}
    </BaseText>
  </Box>
)
