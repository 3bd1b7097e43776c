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

const word = (value: number) => [24, 16, 8, 0].map((shift) => (value >>> shift) & 255)

function chunk(name: string, data: number[]) {
  const content = [...new TextEncoder().encode(name), ...data]
  let crc = -1
  for (const byte of content) {
    crc ^= byte
    for (let bit = 0; bit < 8; bit++) crc = (crc >>> 1) ^ (crc & 1 ? 0xedb88320 : 0)
  }
  return [...word(data.length), ...content, ...word(~crc)]
}

/** A zlib stream of one block that isn't compressed, which holds 65,535 bytes at most. */
function stored(data: number[]) {
  let [low, high] = [1, 0]
  for (const byte of data) {
    low = (low + byte) % 65_521
    high = (high + low) % 65_521
  }
  const half = (value: number) => [value & 255, (value >> 8) & 255]
  return [0x78, 1, 1, ...half(data.length), ...half(~data.length), ...data, ...word((high << 16) | low)]
}

/** A barcode that a scanner reads, as a PNG with one bit for each pixel. */
export function barcodePng(number: string, width: number, height: number): Bytes {
  const signs = stripes(number)
  const line = signs.replace(/./g, (sign) => sign.repeat(Math.floor(width / signs.length)))
  const pixels = line.padStart((width + line.length) / 2, '1').padEnd(width + 7, '1')
  const row = [0, ...(pixels.match(/.{8}/g) ?? []).map((bits) => parseInt(bits, 2))]
  return Uint8Array.from([
    ...word(0x89504e47),
    ...word(0x0d0a1a0a),
    ...chunk('IHDR', [...word(width), ...word(height), 1, 0, 0, 0, 0]),
    ...chunk('IDAT', stored(Array.from({ length: height }, () => row).flat())),
    ...chunk('IEND', []),
  ])
}
