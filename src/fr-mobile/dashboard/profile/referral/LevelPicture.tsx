import { Box, Emoji } from '@/design-system'
import { SvgLinearGradient } from '@/shared/common-mobile/charts/LineBarChart'
import { getEmojiForLevel } from './levels'

/** The coloured frame marks a level that can be opened. */
export function LevelPicture({
  level,
  isLocked,
  side = 56,
}: {
  level: number
  isLocked?: boolean
  side?: number
}) {
  return (
    <Box
      aria-hidden
      sx={{
        width: side,
        height: side,
        borderRadius: side / 4,
        overflow: 'hidden',
        backgroundColor: 'grey100',
      }}
    >
      {!isLocked && <SvgLinearGradient variant="purple-to-pink" />}
      <Box style={{ position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' }}>
        <Emoji visual={isLocked ? '🔒' : getEmojiForLevel(level)} size={side > 56 ? 'size48' : 'size32'} />
      </Box>
    </Box>
  )
}
