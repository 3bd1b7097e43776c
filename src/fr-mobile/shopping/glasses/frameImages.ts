import type { EyewearFrame, EyewearFrameImage } from '@/api-sdk/fr/glasses'

interface Wanted {
  type: string
  clipOn?: boolean
}

/** The front, unless another view is asked for. */
export const findFrameImage = (
  frame: Pick<EyewearFrame, 'images'> | undefined,
  { type, clipOn = false }: Wanted = { type: 'front' },
) => frame?.images.find((image) => image.type === type && image.isClipOn === clipOn)

export const hasPhotoshoot = (frame: EyewearFrame | undefined) =>
  frame?.images.some(({ isPhotoshoot }) => isPhotoshoot) ?? false

const PICTURES_WITH_A_MODEL = 6

/** What a frame shows of itself among other products: worn by somebody, once it has many pictures. */
export const offerImageOf = (frame: EyewearFrame): EyewearFrameImage | undefined =>
  (frame.images.length >= PICTURES_WITH_A_MODEL && findFrameImage(frame, { type: 'model' })) ||
  findFrameImage(frame) ||
  frame.images[0]
