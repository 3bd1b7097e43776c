import { AcuityOptotypeDirectionEnum as Direction } from '@/api-sdk/fr/eyecare'

const degrees: Record<Direction, string> = { Right: '0deg', Down: '90deg', Left: '180deg', Up: '270deg' }

/** How far to turn the picture, in which the E points right. */
export const getDegreesFromDirection = (direction: Direction) => degrees[direction]

/** By chance, but never the same twice in a row. */
export function rotateOptotype(current?: Direction) {
  const others = Object.values(Direction).filter((direction) => direction !== current)
  return others[Math.floor(Math.random() * others.length)]!
}
