const bytesOf = (text: string) => [...text].map((letter) => letter.charCodeAt(0))
const uint32 = (value: number) => [24, 16, 8, 0].map((shift) => (value >>> shift) & 255)

function crc32(bytes: number[]) {
  let crc = -1
  for (const byte of bytes) {
    crc ^= byte
    for (let bit = 0; bit < 8; bit++) crc = (crc >>> 1) ^ (crc & 1 ? 0xedb88320 : 0)
  }
  return ~crc
}

function chunk(name: string, data: number[]) {
  const named = [...bytesOf(name), ...data]
  return [...uint32(data.length), ...named, ...uint32(crc32(named))]
}

/** A zlib stream of one block that isn't compressed. */
function stored(bytes: number[]) {
  let [sum, sumOfSums] = [1, 0]
  for (const byte of bytes) {
    sum = (sum + byte) % 65521
    sumOfSums = (sumOfSums + sum) % 65521
  }
  const length = [bytes.length & 255, bytes.length >> 8]
  return [
    0x78,
    1,
    1,
    ...length,
    ...length.map((byte) => byte ^ 255),
    ...bytes,
    ...uint32((sumOfSums << 16) | sum),
  ]
}

/** A small black and white square. A module is eight pixels wide, which is one byte. */
export function squarePng(modules: boolean[][]) {
  const side = uint32(modules.length * 8)
  const lines = modules.flatMap((row) => Array<number[]>(8).fill([0, ...row.map((dark) => (dark ? 0 : 255))]))
  return new Uint8Array([
    ...bytesOf('\x89PNG\r\n\x1a\n'),
    ...chunk('IHDR', [...side, ...side, 1, 0, 0, 0, 0]),
    ...chunk('IDAT', stored(lines.flat())),
    ...chunk('IEND', []),
  ])
}
