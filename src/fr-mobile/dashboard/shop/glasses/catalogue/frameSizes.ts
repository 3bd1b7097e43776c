import { useCurrentUserId } from '@/api-sdk/core'
import type { EyewearFrameSizes } from '@/api-sdk/fr/glasses'
import { useStoredObject } from '@/foundation/stored'

/** What is printed on the glasses that the member wears, once they have copied it. */
export function useFrameSizesPersistedState() {
  const [frameSizes, setFrameSizes] = useStoredObject<EyewearFrameSizes>(`FRAME_SIZES.${useCurrentUserId()}`)
  return { frameSizes, setFrameSizes }
}

/** In millimetres, from the smallest child's to the largest that is made. */
export const SIZE_LIMITS = {
  lenseWidth: [30, 70],
  bridgeWidth: [10, 30],
  armLength: [90, 170],
} as const satisfies Record<keyof EyewearFrameSizes, readonly [number, number]>
