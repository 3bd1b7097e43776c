import { Box, colors } from '@/design-system'
import { Path, Svg } from '@/platform/Svg'
import type { EyewearFrameSizes } from '@/api-sdk/fr/glasses'
import { FRAME_PICTURE, FrameArm } from '../frame/FrameArm'

const LENSES =
  'M70 40H106Q140 40 140 74V86Q140 120 106 120H70Q36 120 36 86V74Q36 40 70 40ZM214 40H250Q284 40 284 74V86Q284 120 250 120H214Q180 120 180 86V74Q180 40 214 40Z'
const BRIDGE = 'M140 70Q160 54 180 70M36 64L16 56M284 64L304 56'

/** Each with a stroke at both of its ends. */
const MEASURES: Record<keyof EyewearFrameSizes, string> = {
  lenseWidth: 'M44 80H132M44 70V90M132 70V90',
  bridgeWidth: 'M144 96H176M144 86V106M176 86V106',
  armLength: 'M46 26H210Q274 26 300 112M46 16V36M291 115L309 109',
}

/** Which part of a frame a number measures. */
export function SizePicture({ measured }: { measured: keyof EyewearFrameSizes }) {
  return (
    <Box aria-hidden sx={{ width: '100%' }} style={{ aspectRatio: FRAME_PICTURE.aspectRatio }}>
      <Svg width="100%" height="100%" viewBox={FRAME_PICTURE.viewBox}>
        {measured === 'armLength' ? (
          <FrameArm />
        ) : (
          <>
            <Path d={LENSES} fill={colors.white} stroke={colors.action700} strokeWidth="10" />
            <Path d={BRIDGE} fill="none" stroke={colors.action700} strokeWidth="10" strokeLinecap="round" />
          </>
        )}
        <Path
          d={MEASURES[measured]}
          fill="none"
          stroke={colors.positive700}
          strokeWidth="5"
          strokeLinecap="round"
        />
      </Svg>
    </Box>
  )
}
