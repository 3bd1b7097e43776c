import { frames } from '../../../fr/glasses/frames'
import type { EyewearFrame } from '../../../../src/api-sdk/fr/glasses'
import { box, c, disc, line, type Drawing } from './shapes'

const glass = (x: number, color: string, tint: string) => disc(x, 250, 120, color) + disc(x, 250, 98, tint)

const front = ({ colorHex }: EyewearFrame, tint: string): Drawing => {
  const [rim = c.grey900, other = rim] = colorHex.split(',')
  return [
    700,
    600,
    c.transparent,
    line('M318 230Q350 204 382 230', 20, rim),
    glass(200, rim, tint),
    glass(500, other, tint),
  ]
}
const side = ({ colorHex }: EyewearFrame): Drawing => {
  const [rim = c.grey900] = colorHex.split(',')
  return [
    700,
    600,
    c.transparent,
    line('M120 240H560Q600 240 620 320', 20, rim),
    box(90, 160, 40, 180, 20, rim),
  ]
}

/** Each frame from all its sides. */
export const framePictures: Record<string, Drawing> = Object.fromEntries(
  frames.flatMap((frame) => [
    [`frame-${frame.id}-front`, front(frame, c.white)],
    [`frame-${frame.id}-clip-on`, front(frame, c.grey700)],
    [`frame-${frame.id}-side`, side(frame)],
    [`frame-${frame.id}-model`, front(frame, c.white)],
  ]),
)
