import { Box } from '../box/Box'
import { MotionView } from '../motion/MotionView'
import { useT } from '../texts/useT'
import { useThemeConfig } from '../theme/OndrelProvider'
import { resolveColor } from '../tokens/resolveColor'
import { baseNumber, screenHorizontalPadding } from '../tokens/sizes'

export function NavProgressBar({ progress }: { progress: number }) {
  const t = useT()
  const { progressColor } = useThemeConfig().components.Nav
  const percent = Math.round(Math.min(Math.max(progress || 0, 0), 1) * 100)
  return (
    <Box
      accessible
      role="progressbar"
      aria-label={t('ondrel:Nav.progress')}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percent}
      sx={{
        marginHorizontal: screenHorizontalPadding,
        marginBottom: '$px16',
        borderRadius: baseNumber,
        backgroundColor: 'grey100',
      }}
    >
      <MotionView
        style={{
          width: `${percent}%`,
          height: baseNumber,
          borderRadius: baseNumber / 2,
          backgroundColor: resolveColor(progressColor),
          transitionProperty: 'width',
          transitionDuration: 300,
          transitionTimingFunction: 'ease-in-out',
        }}
      />
    </Box>
  )
}
