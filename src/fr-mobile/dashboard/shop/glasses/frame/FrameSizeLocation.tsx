import { Box, colors } from '@/design-system'
import { Path, Svg } from '@/platform/Svg'
import { FRAME_PICTURE, FrameArm } from './FrameArm'

// Digits of 6 by 10.
const MARKING = [
  'M4 10V0L0 7H6',
  'M15 0H10V4Q15 2 15 6.5T9 9',
  'M24 1H32V9H24Z',
  'M41 2Q41 0 44 0T47 2.5Q47 5 41 10H47',
  'M51 3Q51 0 54 0T57 3V7Q57 10 54 10T51 7Z',
  'M64 5H70',
  'M77 2L80 0V10',
  'M88 10V0L84 7H90',
  'M99 0H94V4Q99 2 99 6.5T93 9',
].join('')

/** Where a frame tells its size: inside one of its arms. */
export function FrameSizeLocation() {
  return (
    <Box aria-hidden sx={{ width: '100%' }} style={{ aspectRatio: FRAME_PICTURE.aspectRatio }}>
      <Svg width="100%" height="100%" viewBox={FRAME_PICTURE.viewBox}>
        <FrameArm />
        <Path
          transform="translate(72 49) scale(1.4)"
          d={MARKING}
          fill="none"
          stroke={colors.white}
          strokeWidth="1.5"
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    </Box>
  )
}
