import type { EyewearFrame, EyewearFrameImage } from '@/api-sdk/fr/glasses'
import { startOf, visualsOf } from './visuals'

const image = (type: string, isPhotoshoot = false) =>
  ({ type, isPhotoshoot, isClipOn: false }) as EyewearFrameImage
const frameWith = (...images: EyewearFrameImage[]) => ({ images }) as EyewearFrame

const drawn = frameWith(image('front'), image('side'), image('back'))
const photographed = frameWith(image('front'), image('side'), image('model', true))
const withoutSide = frameWith(image('front'), image('back'))

test.each([
  ['drawings', drawn, ['zoomed', 0, 1, 2]],
  ['a photograph', photographed, [0, 1, 2]],
  ['no side view', withoutSide, [0, 1]],
  ['one picture', frameWith(image('side')), [0]],
])('of a frame with %s', (_, frame, shown) =>
  expect(
    visualsOf(frame).map((visual) => ('imageIndex' in visual ? visual.imageIndex : visual.type)),
  ).toEqual(shown),
)

test.each([
  [drawn, undefined, 1],
  [drawn, { type: 'zoomed' }, 0],
  [photographed, { type: 'zoomed' }, 0],
  [photographed, { type: 'image', imageIndex: 1 }, 1],
  [drawn, { type: 'image', imageIndex: 7 }, 3],
  [drawn, { type: 'image' }, 1],
  [drawn, { type: 'film' }, 1],
  [frameWith(), undefined, 0],
])('%#: with the settings %j the place %i shows first', (frame, settings, place) =>
  expect(startOf(frame, settings)).toBe(place),
)
