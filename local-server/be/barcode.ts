import { oneBitPng } from '../common/png'
import type { Bytes } from '../common/uploads'

/** Interleaved 2 of 5: which of a digit's five stripes are the wide ones. */
const DIGITS = ['00110', '10001', '01001', '11000', '00101', '10100', '01100', '00011', '10010', '01010']
const QUIET = '1'.repeat(10)

/** One sign for each narrow stripe's width: "0" is black, as in the picture. */
function stripes(number: string) {
  const pairs = (number.length % 2 ? `0${number}` : number).match(/../g) ?? []
  const stripe = (colour: string, digit: string | undefined, place: number) =>
    colour.repeat(DIGITS[Number(digit)]?.[place] === '1' ? 3 : 1)
  const code = pairs.flatMap((pair) =>
    [0, 1, 2, 3, 4].map((place) => stripe('0', pair[0], place) + stripe('1', pair[1], place)),
  )
  return `${QUIET}0101${code.join('')}00010${QUIET}`
}

/** A barcode that a scanner reads, as a PNG with one bit for each pixel. */
export function barcodePng(number: string, width: number, height: number): Bytes {
  const signs = stripes(number)
  const line = signs.replace(/./g, (sign) => sign.repeat(Math.floor(width / signs.length)))
  const pixels = line.padStart((width + line.length) / 2, '1').padEnd(width + 7, '1')
  const row = [0, ...(pixels.match(/.{8}/g) ?? []).map((bits) => parseInt(bits, 2))]
  return oneBitPng(width, Array<number[]>(height).fill(row))
}
