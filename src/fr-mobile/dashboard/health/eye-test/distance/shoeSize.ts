import { useCurrentUserId } from '@/api-sdk/core'
import { useStoredNumber } from '@/foundation/stored'

/** European sizes, of grown-up feet. */
export const validEuropeanShoeSizes = Array.from({ length: 17 }, (_, index) => 34 + index)

const DISTANCE_CM = 300

/** The foot's own length, without the room that a shoe leaves. */
const footLength = (shoeSize: number) => (shoeSize * 2) / 3 - 1.5

/** How many feet, heel to toe, reach from the phone to where the test is taken. */
export const countHeelToToeSteps = (shoeSize: number) => Math.round(DISTANCE_CM / footLength(shoeSize))

/** Kept for the member's next test, on this phone, until they sign out. */
export function useShoeSize() {
  const [stored, setSize] = useStoredNumber(`SHOE_SIZE.${useCurrentUserId() ?? ''}`)
  const size = validEuropeanShoeSizes.find((valid) => valid === stored)
  return [size, setSize] as const
}
