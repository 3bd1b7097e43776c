import { oneBitPng } from '../../common/png'

/** A small black and white square. A module is eight pixels wide, which is one byte. */
export function squarePng(modules: boolean[][]) {
  const lines = modules.flatMap((row) => Array<number[]>(8).fill([0, ...row.map((dark) => (dark ? 0 : 255))]))
  return oneBitPng(modules.length * 8, lines)
}
