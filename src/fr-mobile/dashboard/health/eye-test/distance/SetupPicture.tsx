/*
 * Holds the setup drawings under their names and shows one of them on a tinted card with a
 * translated label. The drawings are created once when the module loads and share one coordinate
 * system, so the component merely picks one and scales it.
 */
import { Box, colors } from '@/design-system'
import { G, Path, Rect, Svg } from '@/platform/Svg'
import { useT } from '../../../../typed'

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
 * Draws a circle as two arcs from its leftmost point: [1, -64, 8.5] runs from x = -7.5 to 9.5 and
 * back.
 */
const toe = ([x, y, r]: (typeof TOES)[number]) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0`
/**
 * One path for sole and toes, so both feet can reuse it; the second is mirrored.
 */
const FOOT = SOLE + TOES.map(toe).join('')

/**
 * Each drawing has to fit a space of 320 by 240. Its key is also part of the label's translation
 * key, so a new drawing needs a text as well.
 */
const drawings = {
  /** It leans against two books, its screen towards the member. */
  PhoneVertical: (
    <>
      <Rect x="24" y="200" width="272" height="10" rx="5" fill={colors.action300} />
      <Rect x="166" y="92" width="34" height="108" rx="5" fill={colors.pink300} />
      <Rect x="172" y="108" width="22" height="6" rx="3" fill={colors.white} />
      <Rect x="202" y="110" width="28" height="90" rx="5" fill={colors.warning300} />
      <Rect x="207" y="126" width="18" height="6" rx="3" fill={colors.white} />
      <Rect x="88" y="40" width="84" height="160" rx="14" fill={colors.action900} />
      <Rect x="95" y="47" width="70" height="146" rx="8" fill={colors.white} />
      <Path d="M112 100H148V109H121V116H148V125H121V132H148V141H112Z" fill={colors.grey900} />
    </>
  ),
  /** Two bare feet, seen from above. */
  RemoveShoes: (
    <G fill={colors.warning100} stroke={colors.warning300} strokeWidth="3">
      <Path d={FOOT} transform="translate(112 124) rotate(-6)" />
      <Path d={FOOT} transform="translate(208 124) rotate(6) scale(-1 1)" />
    </G>
  ),
}

/**
 * Taken from the drawings themselves, so a name without a drawing doesn't compile.
 */
export interface Pictured {
  name: keyof typeof drawings
}

export function SetupPicture({ name, width }: Pictured & { width: number }) {
  const t = useT()
  // Keeps the card at four to three: 200 wide gives 150 high.
  const height = (width * 3) / 4
  return (
    <Box role="img" accessible aria-label={t(`eyecare:setup${name}.picture`)} sx={{ width, height }}>
      <Svg aria-hidden width={width} height={height} viewBox="0 0 320 240">
        <Rect width="320" height="240" rx="16" fill={colors.action50} />
        {drawings[name]}
      </Svg>
    </Box>
  )
}
