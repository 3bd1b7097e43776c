import { Box, colors } from '@/design-system'
import { Path, Svg } from '@/platform/Svg'

/** A computer: what is missing here may be found on our website. */
export function Desktop() {
  return (
    <Box aria-hidden>
      <Svg width={80} height={80} viewBox="0 0 48 48">
        <Path d="M19 34h10l1.5 7h-13z" fill={colors.grey400} />
        <Path d="M14 40h20a2 2 0 0 1 2 2v1H12v-1a2 2 0 0 1 2-2z" fill={colors.grey500} />
        <Path
          d="M6 5h36a3 3 0 0 1 3 3v24a3 3 0 0 1-3 3H6a3 3 0 0 1-3-3V8a3 3 0 0 1 3-3z"
          fill={colors.grey800}
        />
        <Path d="M6 8h36v24H6z" fill={colors.positive500} />
        <Path d="M18 8h13L17 32H6v-3.5z" fill={colors.positive300} />
      </Svg>
    </Box>
  )
}
