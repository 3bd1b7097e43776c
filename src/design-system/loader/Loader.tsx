import { Path, Svg } from '@/platform/Svg'
import { Box, type BoxProps } from '../box/Box'
import { turningOnceIn } from '../motion/motionStyle'
import { MotionView } from '../motion/MotionView'
import { lookUp } from '../pictures/lookUp'
import { useT } from '../texts/useT'
import type { LoaderColor } from '../theme/buttonTheme'
import { useThemeConfig } from '../theme/OndrelProvider'
import { resolveColor, type Color } from '../tokens/resolveColor'

const edges = { xs: 16, sm: 24, md: 32, lg: 40, xl: 48 }
export type LoaderSize = keyof typeof edges

export interface LoaderProps extends Pick<
  BoxProps,
  'sx' | 'style' | 'testID' | 'aria-label' | 'aria-hidden'
> {
  size?: LoaderSize
  /** One of the theme's three, or any other colour. */
  color?: LoaderColor | Color
}

const turning = turningOnceIn(900)

export function Loader({ size = 'lg', color = 'dark', sx, ...rest }: LoaderProps) {
  const t = useT()
  const { colors } = useThemeConfig().components.Loader
  const stroke = resolveColor(lookUp(colors, color) ?? color) ?? resolveColor(colors.dark)
  return (
    <Box
      accessible
      role="progressbar"
      aria-label={t('ondrel:Loader.loading')}
      {...rest}
      sx={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'center', ...sx }}
    >
      <MotionView style={turning}>
        <Svg aria-hidden width={edges[size]} height={edges[size]} viewBox="0 0 24 24">
          <Path
            d="M12 2.5A9.5 9.5 0 1 1 2.5 12"
            fill="none"
            stroke={stroke}
            strokeWidth={3}
            strokeLinecap="round"
          />
        </Svg>
      </MotionView>
    </Box>
  )
}

export const LoadingPage = () => (
  <Loader sx={{ position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' }} />
)
