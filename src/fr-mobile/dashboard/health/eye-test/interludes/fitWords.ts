/** Of the heaviest letters, on average within a word, as a part of the font size. */
const LETTER_WIDTH = 0.65

/** The font size, up to `largest`, at which no word is wider than its line. */
export function fitWords(words: string, lineWidth: number, largest: number) {
  const longest = Math.max(...words.split(' ').map((word) => word.length))
  return Math.min(largest, Math.floor(lineWidth / (longest * LETTER_WIDTH)))
}
