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

/** A black and white picture. Each row is a 0, which says "no filter", then one bit for each pixel: 0 is black. */
export const oneBitPng = (width: number, rows: number[][]) =>
  Uint8Array.from([
    ...word(0x89504e47),
    ...word(0x0d0a1a0a),
    ...chunk('IHDR', [...word(width), ...word(rows.length), 1, 0, 0, 0, 0]),
    ...chunk('IDAT', stored(rows.flat())),
    ...chunk('IEND', []),
  ])
