// Data Matrix (ECC 200) in its one size of 20 by 20 modules, which holds a card's codes.
const SIDE = 18
const DATA_WORDS = 22
const CHECK_WORDS = 18

const range = (length: number) => Array.from({ length }, (_, index) => index)

/** Two digits share a word. What is left is filled with the standard's scrambled padding. */
function dataWords(text: string) {
  const words = (text.match(/\d\d|./g) ?? []).map((piece) =>
    piece.length === 2 ? 130 + Number(piece) : piece.charCodeAt(0) + 1,
  )
  if (words.length > DATA_WORDS) throw new Error('The text is too long for this datamatrix')
  if (words.length < DATA_WORDS) words.push(129)
  while (words.length < DATA_WORDS) words.push(((129 + ((149 * (words.length + 1)) % 253)) % 254) + 1)
  return words
}

/** A product in the code's field of 256 elements. */
function times(a: number, b: number): number {
  if (!b) return 0
  return (b & 1 ? a : 0) ^ times(a & 128 ? (a << 1) ^ 301 : a << 1, b >> 1)
}

/** The Reed-Solomon remainder. */
function checkWords(data: number[]) {
  let generator = [1]
  for (let root = 2; generator.length <= CHECK_WORDS; root = times(root, 2)) {
    const before = generator
    generator = [...before, 0].map((factor, index) => factor ^ times(before[index - 1] ?? 0, root))
  }
  return data.reduce(
    ([first = 0, ...rest], word) =>
      [...rest, 0].map((value, index) => value ^ times(generator[index + 1]!, first ^ word)),
    range(CHECK_WORDS).fill(0),
  )
}

/** Where a word's bits lie, from the highest, counted up and left from its last module. */
const UP = [2, 2, 1, 1, 1, 0, 0, 0]
const LEFT = [2, 1, 2, 1, 0, 2, 1, 0]
const WRAP_SHIFT = 4 - ((SIDE + 4) % 8)

/** The words go up and down the diagonals. This size needs none of the standard's corner shapes. */
function place(words: number[]) {
  const dark = new Map<number, boolean>()
  let next = 0
  function put(row: number, column: number) {
    if (Math.min(row, column) < 0 || Math.max(row, column) >= SIDE || dark.has(row * SIDE + column)) return
    const word = words[next++]!
    for (const bit of range(8)) {
      let [y, x] = [row - UP[bit]!, column - LEFT[bit]!]
      if (y < 0) [y, x] = [y + SIDE, x + WRAP_SHIFT]
      if (x < 0) [y, x] = [y + WRAP_SHIFT, x + SIDE]
      dark.set(y * SIDE + x, Boolean(word & (128 >> bit)))
    }
  }
  for (let [row, column] = [4, 0]; row < SIDE || column < SIDE; row += 3, column += 1) {
    for (; row >= 0 && column < SIDE; row -= 2, column += 2) put(row, column)
    for (row += 1, column += 3; row < SIDE && column >= 0; row += 2, column -= 2) put(row, column)
  }
  // Four modules stay free in the last corner, and get a fixed pattern.
  return (row: number, column: number) => dark.get(row * SIDE + column) ?? row === column
}

/** The rows of modules, true for dark, with the finder's edges and a light margin. */
export function datamatrix(text: string) {
  const data = dataWords(text)
  const isDark = place([...data, ...checkWords(data)])
  const last = SIDE + 1
  function at(row: number, column: number) {
    if (Math.min(row, column) < 0 || Math.max(row, column) > last) return false
    if (column === 0 || row === last) return true
    if (row === 0) return column % 2 === 0
    return column === last ? row % 2 === 1 : isDark(row - 1, column - 1)
  }
  return range(SIDE + 4).map((row) => range(SIDE + 4).map((column) => at(row - 1, column - 1)))
}
