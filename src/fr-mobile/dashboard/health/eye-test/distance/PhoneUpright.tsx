/*
 * Draws a phone, two books and a shelf as plain shapes on a tinted card, scaled to the given
 * width. Later shapes cover earlier ones, so the phone comes after the books it leans on.
 */
import { Box, colors } from '@/design-system'
import { Path, Rect, Svg } from '@/platform/Svg'
import { useT } from '../../../../typed'

/**
 * Matches the 320 by 240 view box: a width of 160 gives a height of 120.
 */
const PROPORTION = 4 / 3

/** A phone that leans against two books, its screen towards the member. */
export function PhoneUpright({ width }: { width: number }) {
  const t = useT()
  const height = width / PROPORTION
  // Books and phone all end at y = 200, the top of the shelf; the phone, for one, starts at 40 and
  // is 160 high.
  return (
    <Box role="img" accessible aria-label={t('eyecare:setupPhoneVertical.picture')} sx={{ width, height }}>
      <Svg aria-hidden width={width} height={height} viewBox="0 0 320 240">
        <Rect width="320" height="240" rx="16" fill={colors.action50} />
        <Rect x="24" y="200" width="272" height="10" rx="5" fill={colors.action300} />
        <Rect x="166" y="92" width="34" height="108" rx="5" fill={colors.pink300} />
        <Rect x="172" y="108" width="22" height="6" rx="3" fill={colors.white} />
        <Rect x="202" y="110" width="28" height="90" rx="5" fill={colors.warning300} />
        <Rect x="207" y="126" width="18" height="6" rx="3" fill={colors.white} />
        <Rect x="88" y="40" width="84" height="160" rx="14" fill={colors.action900} />
        <Rect x="95" y="47" width="70" height="146" rx="8" fill={colors.white} />
        <Path d="M112 100H148V109H121V116H148V125H121V132H148V141H112Z" fill={colors.grey900} />
      </Svg>
    </Box>
  )
}
