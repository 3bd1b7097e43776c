/*
 * Shows a still row of two app icons around a wrapped present, between two rows of icons that
 * drift in opposite directions. Each moving row draws its icons twice and travels exactly the
 * width of one copy. When the animation starts over, the second copy stands where the first one
 * was, and no jump is seen.
 */
import { useIsFocused } from '@react-navigation/native'
import { Box, Emoji, HStack, MotionView, VStack } from '@/design-system'
import { AppIconPicture } from '@/shared/common-mobile/app-icon/AppIconPicture'
import { appIcons, type AppIconName } from '@/shared/common-mobile/app-icon/appIcons'

const SIZE = 72
const GAP = 46
/**
 * The time for one round whatever its length, so more icons make the rows move faster.
 */
const ROUND_MS = 20_000

const all = Object.keys(appIcons) as AppIconName[]
/** Wider than any phone together with its copy. */
const row = [...all, ...all]
/**
 * Counts a gap after every icon, the last included, because the next copy begins one gap further
 * on. Ten app icons make a row of 20, hence 20 * (72 + 46) = 2360.
 */
const ROW_WIDTH = row.length * (SIZE + GAP)

const moves = { none: 0, left: -1, right: 1 }

interface RowProps {
  icons: readonly AppIconName[]
  direction: keyof typeof moves
}

/** Passes by without end, and stands still while another page is in front. */
function RewardIconRow({ icons, direction }: RowProps) {
  const isFocused = useIsFocused()
  // The sign gives the direction. With a width of 2360, 'right' runs from -1180 to 1180 and 'left'
  // from 1180 to -1180. Any distance other than one copy would make the restart visible.
  const way = moves[direction] * ROW_WIDTH
  return (
    <MotionView
      style={{
        flexDirection: 'row',
        gap: GAP,
        animationName: {
          from: { transform: [{ translateX: -way / 2 }] },
          to: { transform: [{ translateX: way / 2 }] },
        },
        animationDuration: ROUND_MS,
        animationTimingFunction: 'linear',
        animationIterationCount: 'infinite',
        animationPlayState: isFocused ? 'running' : 'paused',
      }}
    >
      {[...icons, ...icons].map((name, index) => (
        <AppIconPicture key={index} name={name} size={SIZE} />
      ))}
    </MotionView>
  )
}

/** The icons that finished programmes give, and the one that is still a secret. */
export const RewardIcons = () => (
  <VStack gap="$px20" sx={{ alignItems: 'center' }}>
    <RewardIconRow icons={row} direction="right" />
    <HStack gap="$px44" sx={{ alignItems: 'center' }}>
      <AppIconPicture name="BackPain" size={SIZE} />
      <Box sx={{ padding: '$px16', borderWidth: 4, borderColor: '$grey800', borderRadius: 40 }}>
        <Emoji visual="🎁" size={64} />
      </Box>
      <AppIconPicture name="MoveBetter" size={SIZE} />
    </HStack>
    <RewardIconRow icons={[...row].reverse()} direction="left" />
  </VStack>
)
