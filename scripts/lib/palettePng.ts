import { crc32, deflateSync } from 'node:zlib'

interface Shade {
  rgb: number[]
  weight: number
}

const CHANNELS = [0, 1, 2]

const sum = <Item>(items: Item[], of: (item: Item) => number) =>
  items.reduce((all, item) => all + of(item), 0)

/** The group's mean colour, and the channel in which its shades differ most. */
function measure(shades: Shade[]) {
  const total = sum(shades, ({ weight }) => weight)
  const mean = CHANNELS.map((at) => sum(shades, ({ rgb, weight }) => rgb[at]! * weight) / total)
  const spreads = CHANNELS.map((at) => sum(shades, ({ rgb, weight }) => (rgb[at]! - mean[at]!) ** 2 * weight))
  const spread = Math.max(...spreads)
  return { shades, mean, spread, channel: spreads.indexOf(spread) }
}

/** Halves the most varied group of colours until there are 256. */
function groupShades(shades: Shade[]) {
  const groups = [measure(shades)]
  while (groups.length < 256) {
    const widest = groups.sort((a, b) => a.spread - b.spread).at(-1)!
    if (widest.shades.length === 1) break
    const isLow = ({ rgb }: Shade) => rgb[widest.channel]! <= widest.mean[widest.channel]!
    groups.splice(
      -1,
      1,
      measure(widest.shades.filter(isLow)),
      measure(widest.shades.filter((shade) => !isLow(shade))),
    )
  }
  return groups
}

function chunk(type: string, data: Uint8Array) {
  const bytes = Buffer.concat([Buffer.alloc(4), Buffer.from(type), data, Buffer.alloc(4)])
  bytes.writeUInt32BE(data.length)
  bytes.writeUInt32BE(crc32(bytes.subarray(4, -4)), bytes.length - 4)
  return bytes
}

/** A PNG of 256 colours from opaque RGBA pixels: a screenshot shrinks to a fraction. */
export function palettePng(pixels: Buffer, width: number) {
  const height = pixels.length / 4 / width
  const counts = new Map<number, number>()
  for (let at = 0; at < pixels.length; at += 4) {
    const colour = pixels.readUIntBE(at, 3)
    counts.set(colour, (counts.get(colour) ?? 0) + 1)
  }
  const groups = groupShades(
    [...counts].map(([colour, weight]) => ({
      rgb: [colour >> 16, (colour >> 8) & 255, colour & 255],
      weight,
    })),
  )
  const palette = groups.map(({ mean }) => mean.map(Math.round))
  const indexes = new Map(
    groups.flatMap(({ shades }, index) =>
      shades.map(({ rgb }) => [Buffer.from(rgb).readUIntBE(0, 3), index]),
    ),
  )

  // Each line starts with a zero: it has no filter.
  const lines = Buffer.alloc(height * (width + 1))
  for (let pixel = 0; pixel < width * height; pixel++)
    lines[pixel + Math.floor(pixel / width) + 1] = indexes.get(pixels.readUIntBE(pixel * 4, 3))!

  const header = Buffer.from([0, 0, 0, 0, 0, 0, 0, 0, 8, 3, 0, 0, 0])
  header.writeUInt32BE(width)
  header.writeUInt32BE(height, 4)
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    chunk('IHDR', header),
    chunk('PLTE', Buffer.from(palette.flat())),
    chunk('IDAT', deflateSync(lines, { level: 9 })),
    chunk('IEND', Buffer.alloc(0)),
  ])
}
