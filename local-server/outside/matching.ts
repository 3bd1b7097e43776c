export interface Point {
  lat: number
  lng: number
}

/** Grows with the distance, which is all that an ordering needs. What has no position comes last. */
const remoteness = (from: Point, to?: Point) =>
  to ? Math.hypot(to.lat - from.lat, (to.lng - from.lng) * Math.cos((from.lat * Math.PI) / 180)) : 1000

export const metresBetween = (from: Point, to?: Point) => remoteness(from, to) * 111_139

export const nearestFirst = <Item>(items: Item[], from: Point, pointOf: (item: Item) => Point | undefined) =>
  [...items].sort((a, b) => remoteness(from, pointOf(a)) - remoteness(from, pointOf(b)))

/** In lower case and without accents. */
const wordsOf = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .toLowerCase()
    .match(/[\p{L}\d]+/gu) ?? []

/** Every word of the query must begin a word of the text, whatever its case and accents. */
export function matchesWords(query: string, text: string) {
  const words = wordsOf(text)
  return wordsOf(query).every((start) => words.some((word) => word.startsWith(start)))
}
