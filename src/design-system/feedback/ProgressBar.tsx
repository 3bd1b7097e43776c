import { Box, type BoxProps } from '../box/Box'
import { useT } from '../texts/useT'
import type { Color } from '../tokens/resolveColor'
import { baseNumber } from '../tokens/sizes'

const heights = { md: 3 * baseNumber, sm: baseNumber }

export interface ProgressBarProps extends Pick<BoxProps, 'style' | 'testID' | 'aria-label' | 'aria-hidden'> {
  /** From 0 to 1. */
  progress?: number
  size?: keyof typeof heights
  color?: Color
  backgroundColor?: Color
}

export function ProgressBar({
  progress = 0,
  size = 'md',
  color = 'positive',
  backgroundColor = 'grey200',
  ...rest
}: ProgressBarProps) {
  const t = useT()
  // Nothing spent of no limit is 0 / 0.
  const percent = 100 * Math.min(1, Math.max(0, progress || 0))
  return (
    <Box
      accessible
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(percent)}
      {...rest}
      aria-label={rest['aria-label'] ?? t('ondrel:ProgressBar.progress')}
      sx={{ justifyContent: 'center' }}
    >
      <Box
        sx={{
          flexDirection: 'row',
          height: heights[size],
          borderRadius: '$px8',
          overflow: 'hidden',
          backgroundColor,
        }}
      >
        <Box sx={{ backgroundColor: color }} style={{ width: `${percent}%` }} />
      </Box>
    </Box>
  )
}
