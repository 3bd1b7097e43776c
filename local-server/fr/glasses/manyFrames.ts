import type { EyewearFrame } from '../../../src/api-sdk/fr/glasses'
import { frames } from './frames'

const adults = frames.filter(({ forKid, traits }) => !forKid && !traits.includes('promoted'))

/** A catalogue as large as a real one: the sample frames over and over, under other names. */
export const manyFrames = (count: number): EyewearFrame[] =>
  Array.from({ length: count }, (_, index) => {
    const model = adults[index % adults.length]
    if (!model) throw new Error('There is no frame to follow')
    const edition = 2 + Math.floor(index / adults.length)
    return {
      ...model,
      id: 10_000 + index,
      code: `${model.code}-${edition}`,
      name: `${model.name} ${edition}`,
      groupCode: null,
    }
  })
