/*
 * Draws one foot outline twice, the second time mirrored, on a tinted card. The path is put
 * together once when the module loads; `width` merely scales the finished drawing, and the
 * translated label describes it to screen readers.
 */
import { Box, colors } from '@/design-system'
import { G, Path, Rect, Svg } from '@/platform/Svg'
import { useT } from '../../../../typed'

/**
 * The same ratio as the 320 by 240 view box, so the drawing fills its box without empty edges.
 */
const PROPORTION = 4 / 3
const SOLE =
  'M0 -46C22 -50 34 -34 32 -12C30 6 24 16 25 34C26 56 18 68 2 68C-14 68 -22 56 -20 36C-18 14 -30 4 -30 -14C-30 -32 -20 -43 0 -46Z'
/** From the great toe to the little one: where it lies, and half its width. */
const TOES = [
  [20, -62, 12],
  [1, -64, 8.5],
  [-14, -58, 7.5],
  [-26, -49, 6.5],
  [-35, -37, 5.5],
] as const

/**
 * Two half circles, out and back: [20, -62, 12] starts at x = 8, reaches 32 and returns.
 */
const toe = ([x, y, r]: (typeof TOES)[number]) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0`
const FOOT = SOLE + TOES.map(toe).join('')

/** Two feet without shoes, seen from above. */
export function BareFeet({ width }: { width: number }) {
  const t = useT()
  const height = width / PROPORTION
  return (
    <Box role="img" accessible aria-label={t('eyecare:setupRemoveShoes.picture')} sx={{ width, height }}>
      <Svg aria-hidden width={width} height={height} viewBox="0 0 320 240">
        <Rect width="320" height="240" rx="16" fill={colors.action50} />
        <G fill={colors.warning100} stroke={colors.warning300} strokeWidth="3">
          <Path d={FOOT} transform="translate(112 124) rotate(-6)" />
          <Path d={FOOT} transform="translate(208 124) rotate(6) scale(-1 1)" />
        </G>
      </Svg>
    </Box>
  )
}
