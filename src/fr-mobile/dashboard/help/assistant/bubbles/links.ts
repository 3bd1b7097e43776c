export interface Piece {
  text: string
  isLink: boolean
}

/** It begins no sooner than a word does, and ends before the punctuation of its sentence. */
const ADDRESS = /(?<![\wÀ-ÿ])(https?:\/\/[^\s\]]+[^\s\],.;!?)])/g

/** Only web addresses open: the answers are written by a machine, and the questions by anybody. */
export const splitAtLinks = (text: string): Piece[] =>
  text
    .split(ADDRESS)
    .map((piece, index) => ({ text: piece, isLink: index % 2 === 1 }))
    .filter((piece) => piece.text)
